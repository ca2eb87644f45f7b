import { Component, OnInit, computed, inject, input, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { textOf, unFormat } from '../../../components/form/amount-input/amount-text';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import type { FinancialPlanner } from '../../../models/umroh/financial-planner';
import { MyConfirmationAlert } from '../../../providers/feedback/my-confirmation-alert';
import { NavController } from '../../../providers/navigation/nav-controller';
import { MyStorage } from '../../../providers/storage/my-storage';
import { DepositSummaryComponent } from '../deposit-summary/deposit-summary';
import { UmrohDepositFormComponent } from './deposit-form';
import { type DepositForm, DepositFormRules } from './deposit-form-rules';

/** Puts money from the lender's fund account into the savings plan. */
@Component({
  selector: 'app-umroh-deposit-detail-page',
  imports: [
    BandComponent,
    DepositSummaryComponent,
    IonButton,
    IonCard,
    IonCardContent,
    IonContent,
    IonFooter,
    IonToolbar,
    MoneyPipe,
    PageHeaderComponent,
    QiranaPanelComponent,
    UmrohDepositFormComponent,
  ],
  templateUrl: './umroh-deposit-detail.html',
  styleUrl: './umroh-deposit-detail.css',
})
export default class UmrohDepositDetailPage implements OnInit {
  private readonly alertCtrl = inject(MyConfirmationAlert);
  private readonly myStorage = inject(MyStorage);
  protected readonly navCtrl = inject(NavController);
  protected readonly depositForm = viewChild(UmrohDepositFormComponent);

  readonly finance = input<FinancialPlanner>();

  protected readonly plan = computed(() => this.finance() ?? this.myStorage.financialPlanner);
  protected readonly form = createForm(new DepositFormRules());
  /** What was last submitted, without points. */
  protected readonly depositNominal = signal('');
  protected readonly confirming = signal(false);

  ngOnInit(): void {
    this.form.formGroup.setValue({ amount: textOf(this.plan()?.deposit_amount) });
  }

  protected onDeposit({ data, status }: FormPayload<DepositForm>): void {
    this.depositNominal.set(unFormat(data.amount));
    if (status !== 'VALID') return;
    // as long as the balance isn't known the service decides
    const balance = this.myStorage.wallet.balance.amount ?? Infinity;
    if (Number(balance) >= Number(this.depositNominal())) this.confirming.set(true);
    else this.warn();
  }

  private warn(): void {
    this.alertCtrl.create({
      title: 'Saldo RDL Tidak Cukup',
      message: 'Silakan melakukan pengisian ulang saldo RDL kamu.',
      image: 'assets/images/no-money.png',
      confirmText: 'Ya',
    });
  }
}
