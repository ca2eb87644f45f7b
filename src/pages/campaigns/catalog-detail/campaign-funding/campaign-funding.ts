/*
 * Leads from a number of units to a campaign in the cart. invest() checks what the lender still
 * lacks and either sends them there or opens the summary, which is loaded for the chosen units.
 * investAfterSummary() then adds the campaign with pledge and anonymity, and opens the cart panel
 * on success. The unit signal is shared by the summary and the cart item, so a change of units has
 * to go through choose(), which drops the old summary.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { filter, tap } from 'rxjs';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { NoticeComponent } from '../../../../components/qirana/notice/notice';
import { QiranaPanelComponent } from '../../../../components/qirana/panel/panel';
import { UnverifiedNoticeComponent } from '../../../../components/qirana/unverified-notice/unverified-notice';
import type { Campaign } from '../../../../models/campaigns/campaign';
import { CampaignableType } from '../../../../models/campaigns/campaignable-type';
import { DigisignStatus } from '../../../../models/people/digisign-status';
import { hasProvenProfile, hasSigned, isVerified } from '../../../../models/people/lender-checks';
import { CampaignService } from '../../../../providers/campaigns/campaign-service';
import { MyNotification } from '../../../../providers/feedback/my-notification';
import { CartService } from '../../../../providers/funding/cart-service';
import { LoadedRecord } from '../../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../../providers/navigation/modal-registry';
import { NavController } from '../../../../providers/navigation/nav-controller';
import { Page } from '../../../../providers/navigation/page';
import { PageLoader } from '../../../../providers/navigation/page-loader';
import { MyStorage } from '../../../../providers/storage/my-storage';
import { FundingFooterComponent } from '../funding-footer/funding-footer';
import { FundingSummaryComponent } from '../funding-summary/funding-summary';
import { fewer, more } from './units';

/** The way into the cart: units, what is asked of the lender, and the summary. */
@Component({
  selector: 'campaign-funding',
  imports: [
    FundingFooterComponent,
    FundingSummaryComponent,
    IonButton,
    IonFooter,
    NoticeComponent,
    QiranaPanelComponent,
    TranslatePipe,
    UnverifiedNoticeComponent,
  ],
  templateUrl: './campaign-funding.html',
  styleUrl: './campaign-funding.css',
})
export class CampaignFundingComponent {
  private readonly campaignService = inject(CampaignService);
  private readonly cartService = inject(CartService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly pageLoader = inject(PageLoader);
  private readonly run = runUntilDestroyed(this);

  readonly campaign = input.required<Campaign>();

  protected readonly CampaignableType = CampaignableType;
  /**
   * Undefined until the storage has told of a user. It serves the template's state; invest() reads
   * the storage directly, at the moment of the click.
   */
  private readonly user = toSignal(this.myStorage.userChanged$);
  /**
   * Starts at one unit, and is the quantity that ends up in the cart.
   */
  protected readonly unit = signal(1);
  /**
   * Null as long as the user hasn't written one.
   */
  protected readonly pledge = signal<string | null>(null);
  protected readonly anonymous = signal(false);
  /** Of the chosen units. */
  protected readonly summary = new LoadedRecord(
    () => this.campaignService.campaignSummaries(this.campaign(), this.unit()),
    { aside: true },
  );
  /** Who isn't registered yet finds nothing behind the bell. */
  protected readonly hasDocuments = computed(() => {
    // A missing user, lender or status makes this false, just like an unregistered one.
    const status = this.user()?.investor?.digisign_status;
    return !!status && status !== DigisignStatus.UNREGISTERED;
  });
  /**
   * One signal for each panel, so that several can be open at once: the cart panel opens while the
   * summary still is.
   */
  protected readonly panels = {
    summary: signal(false),
    cart: signal(false),
    unverified: signal(false),
    digisign: signal(false),
  };

  protected subInvestment(): void {
    this.choose(fewer(this.unit()));
  }

  protected addInvestment(): void {
    // The campaign goes along because the upper limit depends on it.
    this.choose(more(this.unit(), this.campaign()));
  }

  /**
   * The summary belongs to the old number of units. Without forgetting it, the prices of 1 unit
   * could still stand there after a change to 2.
   */
  private choose(unit: number): void {
    this.unit.set(unit);
    this.summary.forget();
  }

  /**
   * The order matters: each step relies on those before it, and the first thing that is missing
   * decides. A lender with an unproven profile who isn't verified either is asked for the profile
   * first.
   */
  protected invest(): void {
    const { token, user } = this.myStorage;
    const payload = this.campaign();
    const lender = user?.investor;
    if (!token) {
      // The campaign goes along as payload, so it isn't lost on the way through the login.
      void this.navCtrl.swap(Page.BeforeLogin, { payload, full: true });
    } else if (!user) {
      void this.navCtrl.push(Page.BeforeLogin); // loads the account, and comes back
    } else if (!lender?.id) {
      // Signed in, but without a lender's account there is nobody to fund in the name of.
      this.notificator.showToast({ message: 'Akun kamu belum terdaftar sebagai pendana', cssClass: 'toast-error' });
    } else if (payload.campaignable_type === CampaignableType.WAQF) {
      // Has to stand before the three checks below: a waqf asks for a lender's account, but for no
      // profile, verification or signature.
      this.bindCampaignSummary();
    } else if (!hasProvenProfile(lender)) {
      void this.modalCtrl.open(Page.RegisterCompletionModal);
    } else if (!isVerified(lender)) {
      this.panels.unverified.set(true);
    } else if (!hasSigned(lender)) {
      this.panels.digisign.set(true);
    } else {
      this.bindCampaignSummary();
    }
  }

  /**
   * The panel opens before the answer is there, so the click has an effect at once. The pages that
   * come next are fetched meanwhile, to be ready when the user goes on.
   */
  private bindCampaignSummary(): void {
    this.panels.summary.set(true);
    this.run(this.summary.load());
    this.pageLoader.preload(Page.Cart, Page.CartPayment);
  }

  protected async showPledgeModal(): Promise<void> {
    // The present text is passed in, so the user edits it rather than starting anew.
    const params = { key: 'order-summary.pledge-input', input: this.pledge() };
    const data = await this.modalCtrl.open(Page.DescriptionInputModal, params);
    // Leaving the modal without a result keeps the old pledge. An emptied text still arrives
    // inside an object, so it does replace it.
    if (data) this.pledge.set(data.input);
  }

  protected investAfterSummary(): void {
    if (!this.myStorage.token) return this.invest(); // signed out since the summary opened
    // Everything is read at the time of the click, so changes made while the summary was open
    // count.
    const item = {
      quantity: this.unit(),
      campaign: this.campaign(),
      pledge: this.pledge(),
      anonymous: this.anonymous(),
      client_id: this.myStorage.client,
    };
    // An answer of false opens nothing: the summary stays, and the user can try again. The cart
    // panel appears only after a true.
    const added = this.cartService.addCampaign(item).pipe(
      filter((isAdded) => isAdded),
      tap(() => this.panels.cart.set(true)),
    );
    this.run(added);
  }

  /** The summary closes once the cart covers it: else the campaign would show for a moment. */
  protected async openCart(): Promise<void> {
    // Waits until the cart is presented; if creating or presenting it fails, the panels stay open.
    await (await this.modalCtrl.create(Page.Cart)).present();
    this.leaveSummary();
  }

  /**
   * Closes both, since the cart panel is opened on top of the summary. Units, pledge and anonymity
   * are kept for the next time.
   */
  protected leaveSummary(): void {
    this.panels.cart.set(false);
    this.panels.summary.set(false);
  }
}
