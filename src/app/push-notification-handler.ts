/*
 * Takes each push from the client, parses its payload and decides by its action what happens. An
 * action listed in `ALERTS` leads to pages: their steps are loaded at once, then opened directly
 * if the app was in the background, or after the user agrees to an alert if it was in front. Other
 * actions only show an alert, and a verified account also changes the stored user. A prepared
 * opening is dropped if loading fails or the person has changed in the meantime.
 */
import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, firstValueFrom, map, of } from 'rxjs';
import { ENV } from '../environment/env';
import type { AlertOptions } from '../models/base/alert-options';
import { Campaign } from '../models/campaigns/campaign';
import { InvestorStatus } from '../models/people/investor-status';
import { UserStatus } from '../models/people/user-status';
import { PushClient, type PushData } from '../platform/push-client';
import { MyConfirmationAlert } from '../providers/feedback/my-confirmation-alert';
import { MyLoading } from '../providers/feedback/my-loading';
import { TranslateProvider } from '../providers/feedback/translate-provider';
import { PortfolioService } from '../providers/funding/portfolio-service';
import { ModalRegistry } from '../providers/navigation/modal-registry';
import { Page } from '../providers/navigation/page';
import type { Step } from '../providers/navigation/page-params';
import { RootNav } from '../providers/navigation/root-nav';
import { InvestorService } from '../providers/people/investor-service';
import { UserService } from '../providers/people/user-service';
import { MyStorage } from '../providers/storage/my-storage';

/** Which of them there are depends on the action. */
interface PushPayload {
  title?: string;
  message?: string;
  /**
   * Carries the text of a promotion, where the other actions use `message`.
   */
  content?: string;
  image?: string;
  order_id?: number;
  loan_id?: number;
  portfolio_id?: number;
  total_campaign?: number;
  applicant_financing_id?: number;
}

/** The actions that lead somewhere. While the app is in front, an alert asks first. */
const ALERTS = new Map<string, Partial<AlertOptions>>([
  ['order', { image: 'assets/images/icon/new-investment.svg', confirmText: 'Lihat Pesanan' }],
  ['wallet', { image: 'assets/images/wallet.png', confirmText: 'View Wallet' }],
  ['loan', { image: 'assets/images/icon/investment.svg', confirmText: 'View New Loan' }],
  ['portfolio', { image: 'assets/images/wallet.png', confirmText: 'View My Funding' }],
  ['new_campaign', { image: 'assets/images/icon/new-investment.svg', confirmText: 'View Funding' }],
  ['dropship_order', { image: 'assets/images/dropship/what-is-reseller.png', confirmText: 'Lihat Pesanan' }],
  ['umroh_financial_planner', { image: 'assets/images/umroh/tabungan-umrah.png', confirmText: 'Lihat Perencanaan' }],
  [
    'umroh_applicant_financing',
    {
      image: 'assets/images/hajj/pembiayaan-haji.png',
      confirmText: 'Lihat Pembiayaan',
      secondButton: true,
      anotherText: 'Tambah Pembiayaan',
    },
  ],
]);

/**
 * Opening one of these also refreshes the wallet. They are compared with the action given to
 * `open`, so a call without an action refreshes nothing.
 */
const CHANGES_WALLET = ['wallet', 'loan', 'portfolio', 'new_campaign'];

/** Shows what the push service delivers, and opens the page that it is about. */
@Injectable({ providedIn: 'root' })
export class PushNotificationHandler {
  private readonly alertCtrl = inject(MyConfirmationAlert);
  private readonly investorService = inject(InvestorService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly portfolioService = inject(PortfolioService);
  private readonly pushClient = inject(PushClient);
  private readonly rootNav = inject(RootNav);
  private readonly translateProvider = inject(TranslateProvider);
  private readonly userService = inject(UserService);

  init(): Promise<void> {
    return this.pushClient.start((inFront, data) => this.handler(inFront, data));
  }

  /**
   * The defaults let a push without data or action through as an empty action with an empty
   * payload, which ends in `tell`.
   */
  handler(inFront: boolean, { action: received = '', payload: text }: PushData = {}): void {
    let payload: PushPayload;
    try {
      // `Object` turns a JSON `null` into an empty object, so that the destructuring in `tell` and
      // `textsOf` cannot throw. Missing or empty text is read as `{}`.
      payload = Object(JSON.parse(text || '{}')) as PushPayload;
    } catch {
      // A payload that is not valid JSON drops the whole push, without an alert or a page.
      return;
    }
    // In front, a cancelled portfolio gets the portfolio alert and its page. From the background
    // it keeps its own name, which `ALERTS` does not have, so it goes to `tell`.
    const action = inFront && received === 'cancel_portfolio' ? 'portfolio' : received;
    const alert = ALERTS.get(action);
    if (!alert) {
      this.tell(action, payload);
    } else if (this.concernsUser(action)) {
      // Loading starts before the alert is shown, so the time the user takes to answer is also
      // used for fetching.
      const open = this.prepare(action, payload);
      if (!inFront) return open();
      // The texts of the push are spread over the fixed image and button labels. Only an entry
      // with `secondButton` prepares a second route, so for the others `anotherHandler` is left
      // out altogether.
      this.alertCtrl.create({
        ...alert,
        ...this.textsOf(action, payload),
        handler: open,
        ...(alert.secondButton && { anotherHandler: this.prepare(action, payload, true) }),
      });
    }
  }

  /** For pushes that lead nowhere by themselves. */
  private tell(action: string, { title, message, content, image }: PushPayload): void {
    if (action !== 'account_verified') {
      this.alertCtrl.create({ customized: true, title, message: action === 'promotion' ? content : message, image });
      return;
    }
    const { user } = this.myStorage;
    // The stored user is updated right away, so the app need not wait for the reload that follows
    // only when the user confirms.
    if (user) user.status = UserStatus.ACTIVE;
    if (user?.investor) user.investor.status = InvestorStatus.VERIFIED;
    this.alertCtrl.create({
      title,
      message,
      image: 'assets/images/run-out.png',
      confirmText: 'Deposit',
      // The user is fetched anew first, and the top-up page opens once that has answered.
      handler: () => {
        this.userService.userMe(true).subscribe(() => void this.open([Page.Tab, Page.Account, Page.TopUp]));
      },
    });
  }

  /**
   * A new campaign gets translated texts with its count filled in, and the title and message of
   * its payload are ignored.
   */
  private textsOf(action: string, { title, message, total_campaign }: PushPayload): Partial<AlertOptions> {
    if (action !== 'new_campaign') return { title, message };
    return {
      title: this.translateProvider.instant('notification.new-campaign.title'),
      message: this.translateProvider.instant('notification.new-campaign.description', { total_campaign }),
    };
  }

  /**
   * Decides whether a listed action is followed at all; a push that fails here is dropped
   * silently. For example, `umroh_financial_planner` with a user but no customer gives false,
   * while `order` passes even without a user.
   */
  private concernsUser(action: string): boolean {
    const { user, customer } = this.myStorage;
    if (action === 'portfolio') return !!user?.investor;
    return !action.startsWith('umroh_') || !!(user && customer);
  }

  /** Loads at once what the push is about. What is returned opens it, as soon as it is there. */
  private prepare(action: string, payload: PushPayload, another = false): () => void {
    // Taken when the push arrives and asked again on opening, so pages loaded for one person do
    // not open for the next after a change of account.
    const isSamePerson = this.myStorage.samePerson();
    // `firstValueFrom` subscribes immediately, which is what starts the request. A failed load
    // becomes null, and the returned function then does nothing.
    const steps = firstValueFrom(this.route(action, payload, another).pipe(catchError(() => of(null))));
    return () => void steps.then((found) => (found && isSamePerson() ? this.open(found, action) : undefined));
  }

  /**
   * Gives the stack of pages from the bottom up, with the page the push is about last, so that
   * going back leads through its parents.
   */
  private route(action: string, payload: PushPayload, another: boolean): Observable<Step[]> {
    switch (action) {
      case 'order':
        return of([Page.Tab, Page.Order, { page: Page.OrderDetail, params: { order: payload.order_id } }]);
      case 'wallet':
        return of([Page.Tab, Page.Account, Page.WalletHistory]);
      case 'loan':
        // The catalogue page needs the whole campaign, so it is fetched by its id before there are
        // any steps.
        return this.myLoading.wrap(this.investorService.showCampaignById(payload.loan_id!)).pipe(
          map((found) => {
            const params = { campaign: new Campaign(found), maxRating: ENV.PARTNER_MIN_RATING };
            return [Page.Tab, { page: Page.CatalogDetail, params }];
          }),
        );
      case 'portfolio':
        return this.portfolioService
          .showPortfolio({ id: payload.portfolio_id! })
          .pipe(map((portfolio) => [Page.Tab, Page.Portfolio, { page: Page.PortfolioDetail, params: { portfolio } }]));
      case 'new_campaign':
        return of([Page.Tab, Page.Discover]);
      case 'dropship_order': {
        const { Product, Merchant, Order } = Page.Dropship;
        const detail = { page: Order.OrderDetail, params: { item: payload.order_id } };
        // Anyone whose active type is not `user` gets the merchant profile between the index and
        // the orders: five steps instead of four.
        const shop = this.myStorage.dropshipActiveUserType === 'user' ? [] : [Merchant.Profile];
        return of([Page.Tab, Product.Index, ...shop, Order.OrderIndex, detail]);
      }
      case 'umroh_financial_planner':
        return of([Page.Tab, Page.Umroh.HajjHome, Page.Umroh.UmrohSaving]);
      // Only `umroh_applicant_financing` arrives here, as `handler` lets through no action that
      // `ALERTS` lacks. Its second button leads to the start of a new submission, its first to the
      // one named in the payload.
      default: {
        const { HajjHome, HajjSubmissionList, HajjBeforeCreateSubmission, HajjSubmissionDetail } = Page.Umroh;
        if (another) return of([Page.Tab, HajjHome, HajjSubmissionList, HajjBeforeCreateSubmission]);
        const params = { submission: { id: payload.applicant_financing_id! } };
        return of([Page.Tab, HajjHome, { page: HajjSubmissionDetail, params }]);
      }
    }
  }

  private async open(steps: Step[], action = ''): Promise<void> {
    // Modals are closed first, or they would still cover the new pages. The wallet is refreshed
    // only after the pages have been set.
    this.modalCtrl.popToRoot();
    await this.rootNav.navCtrl.setPages(steps);
    if (CHANGES_WALLET.includes(action)) this.investorService.refreshWallet();
  }
}
