/*
 * Holds the state behind a page that shows the customer's savings plan or a form for making one.
 * The plan isn't taken from the result of a load: `financialPlanner` follows the storage, skips a
 * null plan there and turns null when `userGone$` emits. On opening, `search` asks the service if
 * the storage has no plan yet. A submitted form passes three checks in `onSubmit` before `create`
 * sends it, and a plan that was made swaps this page for a fresh one.
 */
import { Component, OnInit, inject, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import informationCircleOutline from 'icons/information-circle-outline.svg';
import { filter, map, merge, tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';
import { toPlanForm } from '../saving-form/plan-form';
import { UmrohSavingFormComponent } from '../saving-form/saving-form';
import { type SavingForm, SavingFormRules } from '../saving-form/saving-form-rules';
import { UmrohSavingDetailPage } from '../umroh-saving-detail/umroh-saving-detail';

/** The customer's savings plan, or the form that makes one. */
@Component({
  selector: 'app-umroh-saving-page',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    PageHeaderComponent,
    QiranaIconComponent,
    RefresherComponent,
    UmrohSavingDetailPage,
    UmrohSavingFormComponent,
  ],
  templateUrl: './umroh-saving.html',
  styleUrl: './umroh-saving.css',
})
export default class UmrohSavingPage implements OnInit {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly umrohService = inject(UmrohService);
  /**
   * Both queries give undefined while their component isn't in the view, so whoever reads them has
   * to allow for that.
   */
  protected readonly savingDetail = viewChild(UmrohSavingDetailPage);
  protected readonly savingForm = viewChild(UmrohSavingFormComponent);

  /** A plan that is cancelled stays until a fresh page takes the place of this one. */
  protected readonly financialPlanner = toSignal(
    merge(
      this.myStorage.financialPlannerChanged$.pipe(filter((plan) => plan !== null)),
      this.myStorage.userGone$.pipe(map(() => null)),
    ),
  );
  protected readonly form = createForm(new SavingFormRules());
  protected readonly readyForSubmit = signal(false);
  /** The new plan shows on a fresh page. */
  protected readonly creating = signal(false);
  /** Who may have a plan isn't offered a new one. The plan itself is read from the storage. */
  protected readonly loaded = new LoadedRecord(() => this.umrohService.loadFinancialPlanner());

  constructor() {
    addIcons({ informationCircleOutline });
  }

  ngOnInit(): void {
    // Without a token there is no customer to ask for, and a plan that is already stored makes the
    // request needless.
    if (this.myStorage.token && !this.myStorage.financialPlanner) this.search();
  }

  protected search(): void {
    this.run(this.loaded.load());
  }

  protected showInformation(): void {
    void this.modalCtrl.open(Page.Umroh.UmrohInformationPlannerModal);
  }

  protected onSubmit({ data, status }: FormPayload<SavingForm>): void {
    // The order of the checks decides what the customer sees: without a token the login modal
    // opens, even over an invalid form. An invalid form from somebody with a token does nothing
    // here.
    if (!this.myStorage.token) {
      void this.modalCtrl.open(Page.Umroh.UmrohNotLoginModal, {
        payload: { page: Page.Umroh.UmrohSaving },
        header: 'Perencanaan Haji',
        title: 'membuat perencanaan haji',
      });
    } else if (status === 'VALID') {
      // A gap anywhere on this path, from the user down to the bank account, leads to the wallet
      // modal instead of a request.
      if (this.myStorage.user?.investor?.wallet?.wallet_bank_account) this.create(data);
      else void this.modalCtrl.open(Page.Umroh.UmrohDontHaveWalletModal);
    }
  }

  private create(form: SavingForm): void {
    // Set before the request starts and put back on an error only, so that the form can be used
    // again. After success it stays true, since the fresh page brings its own signal.
    this.creating.set(true);
    // `deposit_unit` stands after the spread, so 'month' wins over a unit that `toPlanForm` might
    // give.
    const plan = this.umrohService.createFinancialPlanner({ ...toPlanForm(form), deposit_unit: 'month' });
    // The page swaps to itself: a new instance starts with an empty form and `creating` at false.
    // Leaving out the animation keeps the change from looking like a step to another page.
    const restart = () => void this.navCtrl.swap(Page.Umroh.UmrohSaving, undefined, { animated: false });
    this.run(plan.pipe(tap({ next: restart, error: () => this.creating.set(false) })));
  }
}
