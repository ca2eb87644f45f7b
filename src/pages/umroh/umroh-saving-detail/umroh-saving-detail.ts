/*
 * Shows a savings plan with its progress and latest statements, and opens the forms that change
 * it. The plan comes in as an input, and balance, target and percentage are derived from it. A
 * form that hands back a plan makes the page forget and reload its records. Once there is no plan
 * left, the page gives way to a fresh savings page.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, OnInit, computed, inject, input } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import createOutline from 'icons/create-outline.svg';
import trashOutline from 'icons/trash-outline.svg';
import { map, skip, tap } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { MonthNamePipe } from '../../../components/pipes/month-name-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { QiranaCirclePercentageComponent } from '../../../components/qirana/circle-percentage/circle-percentage';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { FinancialPlanner } from '../../../models/umroh/financial-planner';
import { Question } from '../../../providers/feedback/question';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { type ModalOptions, ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../../providers/navigation/page';
import type { ParamsOf } from '../../../providers/navigation/page-params';
import { Writes } from '../../../providers/network/writes';
import { UserService } from '../../../providers/people/user-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';
import { countMonth } from '../months-left';
import { PlanMovementComponent } from '../plan-movement/plan-movement';

/** How far the customer's savings plan is, and everything that can be done with it. Stands within the savings page. */
@Component({
  selector: 'app-umroh-saving-detail-page',
  imports: [
    BandComponent,
    IonButton,
    IonCard,
    IonCardContent,
    LoadFailureComponent,
    MoneyPipe,
    MonthNamePipe,
    NgTemplateOutlet,
    PlanMovementComponent,
    QiranaCirclePercentageComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    SectionComponent,
  ],
  templateUrl: './umroh-saving-detail.html',
  styleUrl: './umroh-saving-detail.css',
})
export class UmrohSavingDetailPage implements OnInit {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly question = inject(Question);
  protected readonly run = runUntilDestroyed(this);
  private readonly umrohService = inject(UmrohService);
  private readonly userService = inject(UserService);
  private readonly writes = inject(Writes);

  /**
   * The derived figures below read this lazily, after Angular has set it; reading a required input
   * sooner throws.
   */
  readonly financialPlanner = input.required<FinancialPlanner>();

  /** The plan itself is read from the storage. */
  protected readonly loaded = new LoadedRecord(
    () => this.umrohService.loadFinancialPlanner().pipe(tap((plan) => plan ?? this.restart())),
    { held: this.financialPlanner },
  );
  /**
   * The wallet in the storage goes first, and the input fills in when nothing is stored. Just the
   * first page of five is fetched here; the full list has its own modal.
   */
  protected readonly statements = new LoadedRecord(() => {
    const { wallet_id } = this.myStorage.financialPlanner ?? this.financialPlanner();
    return this.umrohService
      .listStatementsByWallet(wallet_id, true, { limit: 5, page: 1 })
      .pipe(map(({ data }) => data));
  });
  /** The figures of before aren't shown as those of now. */
  protected readonly isAwaited = computed(() => this.loaded.loading() && !this.loaded.value());
  /** Of the target, and no more than all of it. */
  protected readonly percentage = computed(() =>
    this.isBalanceCompleted() ? 100 : (this.balance() / this.target()) * 100,
  );
  /**
   * Reaching the target exactly is enough. A balance of 250 against 1000 shows 25 percent, and
   * 1200 shows 100. A target of 0 counts as reached, which also keeps the percentage from dividing
   * by zero.
   */
  protected readonly isBalanceCompleted = computed(() => this.balance() >= this.target());
  /**
   * A plan without a wallet, or a wallet without an amount, counts as 0.
   */
  private readonly balance = computed(() => Number(this.financialPlanner().wallet?.balance_amount ?? 0));
  private readonly target = computed(() => Number(this.financialPlanner().target_amount));
  /**
   * Held as a field so that the template can call it.
   */
  protected readonly countMonth = countMonth;

  constructor() {
    addIcons({ createOutline, trashOutline });
    // a renewal may break off, or end after its form was left
    toObservable(computed(() => this.financialPlanner().wallet_id))
      .pipe(skip(1), takeUntilDestroyed())
      .subscribe(() => {
        // The wallet that the page starts with is passed over by skip(1), as ngOnInit loads its
        // statements. A plan that comes anew with the same wallet doesn't get here either, because
        // a computed signal stays quiet when its value is equal. What does arrive is another
        // wallet, whose statements must not mix with the old ones.
        this.statements.forget();
        this.run(this.statements.load());
      });
  }

  ngOnInit(): void {
    // Waits for ngOnInit because the loads read the required input.
    this.bindItems();
    // Each reload is a run of its own inside the tap, so one that fails doesn't end the listening.
    this.run(this.writes.found$.pipe(tap(() => this.run(this.statements.load())))); // it may be a deposit
  }

  bindItems(): void {
    // Three independent runs, so one failure doesn't hold back the others. The statements go out
    // with the wallet known now; should the plan arrive with another, the subscription in the
    // constructor loads them again.
    for (const request of [this.statements.load(), this.loaded.load(), this.userService.userMe(true)])
      this.run(request);
  }

  protected onDeposit(): void {
    void this.change(Page.Umroh.UmrohDepositDetail, { finance: this.financialPlanner() });
  }

  protected showEdit(): void {
    void this.change(Page.Umroh.UmrohEditPlannerModal);
  }

  protected newFinancialPlanner(): void {
    void this.change(Page.Umroh.UmrohNewFinancialPlannerModal, undefined, { cssClass: 'umroh-new-financial' });
  }

  protected showStatementDetail(): void {
    // Opened directly and not through change, so closing it neither reloads nor restarts the page.
    void this.modalCtrl.open(Page.Umroh.UmrohStatementListModal, { finance: this.financialPlanner() });
  }

  protected searchPackage(): void {
    void this.navCtrl.push(Page.Umroh.UmrohPackage);
  }

  protected showConfirm(): void {
    void this.question.ask({
      title: 'Konfirmasi',
      message: 'Seluruh saldo perencanaan kamu akan dipindahkan ke rekening RDL secara otomatis',
      no: 'Tidak',
      yes: 'Ya',
      // Nothing is cancelled before the customer has said yes.
      onYes: () => this.onCancel(),
    });
  }

  private onCancel(): void {
    const cancellation = this.umrohService.cancelFinancialPlanner(this.financialPlanner().id);
    // Restarts only after the cancellation has succeeded; if it fails, the plan stays on the
    // screen.
    this.run(cancellation.pipe(tap(() => this.restart())));
  }

  /** A fresh savings page finds out whether there is a plan; without one it begins with its form. */
  private restart(): void {
    // Swaps the page instead of pushing one, so back doesn't lead to a plan that has ended.
    void this.navCtrl.swap(Page.Umroh.UmrohSaving, undefined, { animated: false });
  }

  /** Opens what hands back a plan once it has changed something. */
  private async change<N extends PageName>(page: N, params?: ParamsOf<N>, options?: ModalOptions): Promise<void> {
    // The page name settles which parameters are accepted. If nothing comes back while a plan is
    // still stored, the form was merely closed, and the page stays as it is without a request.
    const data = await this.modalCtrl.open(page, params, options);
    if (data) {
      // Both are emptied before bindItems, so the old figures don't stand there as the new ones
      // while the answers are on their way.
      this.loaded.forget();
      this.statements.forget();
      this.bindItems();
    } else if (!this.myStorage.financialPlanner) {
      this.restart(); // a renewal that broke off has ended the former plan
    }
  }
}
