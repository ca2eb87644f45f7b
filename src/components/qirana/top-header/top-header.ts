/*
 * Turns shared state into signals for the bar: the user, the number of campaigns in the cart,
 * waiting notices, and an opacity worked out from the scroll position. Its actions lead away by
 * two routes: NavController pushes and pops pages, while ModalRegistry opens the cart and the
 * menu. The longest path is the scanner's, where a code is read, looked up as a campaign and
 * pushed as a detail page.
 */
import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import cart from 'icons/cart.svg';
import chevronBack from 'icons/chevron-back.svg';
import ellipsisHorizontal from 'icons/ellipsis-horizontal.svg';
import ellipsisVertical from 'icons/ellipsis-vertical.svg';
import notificationsOutline from 'icons/notifications-outline.svg';
import qrCodeOutline from 'icons/qr-code-outline.svg';
import { map } from 'rxjs';
import { ENV } from '../../../environment/env';
import { Campaign } from '../../../models/campaigns/campaign';
import { isAndroid, isIos } from '../../../platform/platform';
import { scanCode } from '../../../platform/qr-scanner';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { CartService } from '../../../providers/funding/cart-service';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { CAN_LEAVE, NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { InvestorService } from '../../../providers/people/investor-service';
import { TopNotificatorService } from '../../../providers/people/top-notificator-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { QiranaIconComponent, addIcons } from '../icon/icon';

/** Pixels of scrolling after which the background is opaque. */
const FADE = 235;

/** The bar at the top of the main pages: logo, notices, cart, code scanner and menu. */
@Component({
  selector: 'qirana-top-header',
  imports: [QiranaIconComponent],
  templateUrl: './top-header.html',
  styleUrl: './top-header.css',
})
export class QiranaTopHeaderComponent {
  private readonly investorService = inject(InvestorService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myLoading = inject(MyLoading);
  private readonly navCtrl = inject(NavController);
  /**
   * null where no one provides CAN_LEAVE, instead of an error on creation.
   */
  protected readonly canLeave = inject(CAN_LEAVE, { optional: true });
  /**
   * Has to stand above waiting, which reads show$ from it while the fields are being initialised.
   */
  protected readonly topNotificator = inject(TopNotificatorService);

  /** Told to readers only: the bar shows the logo. */
  readonly title = input<string>();
  readonly hideQr = input(false);
  readonly hideOptions = input(false);
  readonly nativeClass = input<string | string[]>('');
  /** The bar is clear at first; its background comes as the page scrolls. */
  readonly customHeaderBg = input(false);
  /**
   * Pixels, passed in by the owner: the header doesn't listen for scrolling itself.
   */
  readonly scrollTop = input(0);

  /**
   * Like the two signals below, undefined until its stream has emitted. That is a different state
   * from null, which the storage sets when there is no user.
   */
  protected readonly user = toSignal(inject(MyStorage).userChanged$);
  protected readonly cartTotal = toSignal(inject(CartService).cartSummary$.pipe(map((cart) => cart.campaignsCounter)));
  protected readonly waiting = toSignal(this.topNotificator.show$);
  /**
   * Scrolled by 47 pixels this is 47 / 235 = 0.2, and from 235 on it stays 1. The lower bound
   * catches negative positions, as when a page is pulled beyond its top.
   */
  protected readonly opacity = computed(() => Math.min(Math.max(this.scrollTop() / FADE, 0), 1));
  /**
   * Follows the habit of each platform; anywhere else there is no icon name at all.
   */
  protected readonly moreIcon = isAndroid ? 'ellipsis-vertical' : isIos ? 'ellipsis-horizontal' : undefined;

  constructor() {
    addIcons({ cart, chevronBack, ellipsisHorizontal, ellipsisVertical, notificationsOutline, qrCodeOutline });
  }

  /**
   * Reads a code and opens its campaign. The promise resolves when the scan is over and the lookup
   * has been started, so a caller can't take it as a sign that the page is open.
   */
  async openQR(): Promise<void> {
    // While the scanner is open, a press of the back button must not also move the app behind it.
    // Listening on the window in the capture phase stops the event before it reaches handlers
    // further in. Removal needs this same function and the same capture flag, or the listener
    // would stay.
    const stay = (event: Event) => event.stopPropagation();
    addEventListener('backbutton', stay, { capture: true });
    const code = await scanCode();
    // The press that closed the scanner may still be on its way.
    setTimeout(() => removeEventListener('backbutton', stay, { capture: true }), 50);
    // A scan that gave no code, or an empty one, ends here without a request.
    if (!code) return;
    this.myLoading.wrap(this.investorService.showCampaignById(code)).subscribe({
      // An empty answer opens nothing. A found one is made a Campaign first, since that is what
      // the detail page is handed.
      next: (campaign) => campaign && this.showCampaign(new Campaign(campaign)),
      error: () => undefined, // the service has told the user
    });
  }

  protected goBack(): void {
    void this.navCtrl.pop();
  }

  openCart(): void {
    void this.modalCtrl.open(Page.Cart);
  }

  openMoreModal(): void {
    void this.modalCtrl.open(Page.QiranaTopHeaderModal, undefined, {
      cssClass: 'full-modal',
      enterAnimation: 'modal-top-down',
      leaveAnimation: 'modal-fade-out',
    });
  }

  private showCampaign(campaign: Campaign): void {
    void this.navCtrl.push(Page.CatalogDetail, { campaign, maxRating: ENV.PARTNER_MIN_RATING });
  }
}
