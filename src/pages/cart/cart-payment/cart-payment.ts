import { Component, OnInit, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { CountdownComponent } from '../../../components/qirana/countdown/countdown';
import type { FundedItem } from '../../../components/qirana/funding-item/funding-item';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { StepsComponent } from '../../../components/qirana/steps/steps';
import { ENV } from '../../../environment/env';
import { CurrencyCode } from '../../../models/base/money';
import { CampaignableType } from '../../../models/campaigns/campaignable-type';
import type { CartItem } from '../../../models/funding/cart';
import { Payment, PaymentType } from '../../../models/funding/payment';
import { Question } from '../../../providers/feedback/question';
import { DOUBLE_TAP } from '../../../providers/feedback/tap-guard';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { CartService } from '../../../providers/funding/cart-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalHandle } from '../../../providers/navigation/modal-handle';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { RootNav } from '../../../providers/navigation/root-nav';
import { UserService } from '../../../providers/people/user-service';
import { Checkout } from './checkout';
import { ContractStepComponent } from './contract-step/contract-step';
import { PaymentStepComponent } from './payment-step/payment-step';
import { SummaryStepComponent } from './summary-step/summary-step';

const { FINANCING, WAQF } = CampaignableType;

/** Makes an order of the cart in three steps: contracts, way to pay, summary. */
@Component({
  selector: 'page-cart-payment',
  imports: [
    ContractStepComponent,
    CountdownComponent,
    IonContent,
    LoadFailureComponent,
    PageHeaderComponent,
    PaymentStepComponent,
    QiranaErrorCardComponent,
    StepsComponent,
    SummaryStepComponent,
    TranslatePipe,
  ],
  providers: [Checkout],
  templateUrl: './cart-payment.html',
  styles: `
    .step {
      display: contents;
    }
    .placeholder {
      height: 160px;
      margin: var(--space-5) var(--space-4);
    }
  `,
})
export default class CartPaymentPage implements OnInit {
  private readonly modal = inject(ModalHandle, { optional: true });
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly question = inject(Question);
  private readonly rootNav = inject(RootNav);
  private readonly run = runUntilDestroyed(this);
  private readonly translator = inject(TranslateProvider);
  private readonly userService = inject(UserService);
  protected readonly checkout = inject(Checkout);

  protected readonly timer = toSignal(inject(CartService).cartTimer$);
  /** Brings the balance. */
  private readonly account = new LoadedRecord(() => this.userService.findMe(true), {
    held: () => this.checkout.wallet()?.balance.amount,
  });
  /** The second half of a double tap was meant for the step before. */
  protected readonly arriving = signal(false);
  /** The question is on its way, and belongs to the step in sight. */
  private isAsking = false;

  ngOnInit(): void {
    this.checkout.load();
  }

  ionViewWillEnter(): void {
    this.navCtrl.backAction = () => this.back();
  }

  ionViewWillLeave(): void {
    this.navCtrl.backAction = undefined;
  }

  protected async showInvestTc(item: CartItem, confirmed: boolean): Promise<void> {
    const { campaign, qty: unit, pledge, anonymous } = item;
    const isWaqf = campaign.campaignable_type === WAQF;
    const funding = { unit, pledge: (isWaqf && pledge) || null, anonymous: anonymous ? 1 : 0 } as const;
    const agreed = await this.modalCtrl.open(Page.TC.Invest, { campaign, confirmed, funding });
    if (agreed) this.checkout.agree(item);
  }

  protected async handleDisclaimerTcClicked(): Promise<void> {
    const agreed = await this.modalCtrl.open(Page.TC.Disclaimer);
    if (agreed) this.checkout.checkDisclaimerTc.set(true);
  }

  protected handleTc(): void {
    this.loadAccount();
    this.show(2);
  }

  protected retryPayments(): void {
    this.checkout.fetchPayments();
    this.loadAccount();
  }

  /** The wallet may have changed meanwhile; what is offered follows it. */
  private loadAccount(): void {
    if (this.userService.user.investor) this.run(this.account.load());
  }

  protected payFromWallet(): void {
    this.checkout.useBalance.set(true);
    this.handleChoosePayment(
      new Payment({
        id: null,
        name: this.translator.instant('order.balance'),
        type: PaymentType.WALLET,
        fee_amount: 0,
        fee_currency: CurrencyCode.IDR,
        enabled: false,
        biller: null,
      }),
    );
  }

  protected handleChoosePayment(payment: Payment): void {
    this.checkout.payment.set(payment);
    this.checkout.fetchSummary();
    this.show(3);
  }

  protected showDetail({ campaign }: FundedItem): void {
    if (![FINANCING, WAQF].includes(campaign.campaignable_type)) return;
    void this.navCtrl.push(Page.CatalogDetail, { campaign, maxRating: ENV.PARTNER_MIN_RATING });
  }

  protected async handlePurchase(): Promise<void> {
    this.isAsking = true;
    await this.question.ask({
      title: 'Konfirmasi Pembayaran',
      message: 'Kamu yakin untuk melanjutkan ke proses pembayaran?',
      no: 'Batal',
      yes: 'Lanjutkan',
      mustAnswer: true,
      onYes: () => this.checkout.purchase((id) => this.leaveWith(id)),
    });
    this.isAsking = false;
  }

  /** The order takes the place of all that led to it. */
  private leaveWith(id: number): void {
    const order = { page: Page.OrderDetail, params: { order: id } } as const;
    if (!this.modal) return void this.navCtrl.swap(order.page, order.params);
    const { navCtrl } = this.rootNav;
    void this.modalCtrl.uncover(async () => {
      await navCtrl.toTab();
      await navCtrl.push(order.page, order.params, { animated: false });
    });
  }

  protected back(): void {
    const { step, useBalance } = this.checkout;
    if (this.isAsking || this.arriving()) return;
    if (step() === 1) return void this.navCtrl.dismiss();
    if (step() === 3) {
      this.checkout.forgetSummary();
      useBalance.set(false);
    }
    this.show(step() - 1);
  }

  private show(step: number): void {
    this.checkout.step.set(step);
    this.arriving.set(true);
    setTimeout(() => this.arriving.set(false), DOUBLE_TAP);
  }
}
