import { NgComponentOutlet } from '@angular/common';
import { AfterViewInit, Component, Injector, OnInit, Type, inject, signal, viewChild } from '@angular/core';
import { IonApp } from '@ionic/angular/ion-app';
import { retry } from 'rxjs';
import { DeployConfig } from '../environment/deploy-config';
import { clearCache } from '../platform/personal-data';
import { hideSplashScreen, setUpPhone, startAnalytics } from '../platform/phone';
import { isNative } from '../platform/platform';
import { CampaignService } from '../providers/campaigns/campaign-service';
import { fetchToasts } from '../providers/feedback/my-notification';
import { CartService } from '../providers/funding/cart-service';
import { AddressBar } from '../providers/navigation/address-bar';
import { ModalRegistry, fetchModals } from '../providers/navigation/modal-registry';
import { Page } from '../providers/navigation/page';
import { PageLoader } from '../providers/navigation/page-loader';
import { RootNav } from '../providers/navigation/root-nav';
import { SessionEnd } from '../providers/navigation/session-end';
import { Stack } from '../providers/navigation/stack';
import { whenIdle } from '../providers/navigation/when-idle';
import { TopNotificatorProvider } from '../providers/people/top-notificator-provider';
import { UserModalHandlerProvider } from '../providers/people/user-modal-handler-provider';
import { CommonService } from '../providers/reference/common-service';
import { MyStorage } from '../providers/storage/my-storage';
import { WalletService } from '../providers/wallet/wallet-service';
import { BackButton } from './back-button';

@Component({
  selector: 'app-root',
  imports: [IonApp, NgComponentOutlet, Stack],
  template: `
    <ng-container [ngComponentOutlet]="standingMessages()" />
    <ion-app>
      <ion-nav stack id="ion-view-container-root" swipe-gesture="false" />
      <ng-container [ngComponentOutlet]="overlays()" />
    </ion-app>
  `,
})
export class MyApp implements OnInit, AfterViewInit {
  private readonly addressBar = inject(AddressBar);
  private readonly backButton = inject(BackButton);
  private readonly campaignService = inject(CampaignService);
  private readonly cartService = inject(CartService);
  private readonly commonService = inject(CommonService);
  private readonly injector = inject(Injector);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly pageLoader = inject(PageLoader);
  private readonly rootNav = inject(RootNav);
  private readonly sessionEnd = inject(SessionEnd);
  private readonly topNotificator = inject(TopNotificatorProvider);
  private readonly userModalHandler = inject(UserModalHandlerProvider);
  private readonly walletService = inject(WalletService);
  private readonly stack = viewChild.required(Stack);

  protected readonly overlays = signal<Type<unknown> | null>(null);
  protected readonly standingMessages = signal<Type<unknown> | null>(null);

  constructor() {
    this.topNotificator.open();
  }

  ngOnInit(): void {
    this.loadHoldings();
    this.campaignService.prospectAvailableSummary().subscribe({ error: () => undefined });
    this.commonService
      .checkMinimumApiVersion(DeployConfig.appVersion)
      .pipe(retry(2))
      .subscribe({
        next: (supported) =>
          supported === false && void this.modalCtrl.open(Page.MinimumVersionModal, undefined, { canDismiss: false }),
        error: () => undefined,
      });
    this.userModalHandler.initialize();
    this.myStorage.userGone$.subscribe(() => void clearCache());
    if (isNative) void setUpPhone();
  }

  ngAfterViewInit(): void {
    this.rootNav.navCtrl = this.stack().navCtrl;
    this.backButton.listen();
    this.sessionEnd.follow();
    void this.setInitialPage().then(() => {
      void hideSplashScreen();
      whenIdle(() => {
        // a push that has opened the app comes at once, and may be shown by an overlay
        void this.showOverlays().finally(() => this.listenToPushes());
        this.recallWrites();
        if (isNative) void startAnalytics();
        this.prepareForLostLine();
      });
    });
  }

  /** What a lender who is still signed in has. */
  private loadHoldings(): void {
    const { token, user } = this.myStorage;
    if (!token || !user?.investor) return;
    this.walletService.followPortfolios(user.investor).subscribe();
    this.cartService.refreshCart().subscribe({ error: () => undefined });
  }

  private setInitialPage(): Promise<boolean> {
    const seen = this.myStorage.hasSeenGettingStarted === 'seen';
    const asked = this.addressBar.asked();
    // The slides can still be in the address when the app is loaded anew right after them.
    const next = asked && asked !== Page.GettingStarted ? asked : Page.Tab;
    return this.rootNav.navCtrl.setPages([seen ? next : Page.GettingStarted], { animated: false });
  }

  private async showOverlays(): Promise<void> {
    const [{ OverlaysComponent }, { StandingMessagesComponent }] = await Promise.all([
      import('./overlays'),
      import('./standing-messages/standing-messages'),
    ]);
    this.overlays.set(OverlaysComponent);
    this.standingMessages.set(StandingMessagesComponent);
  }

  /** Now, and when somebody has signed in again. */
  private recallWrites(): void {
    this.myStorage.userId$.subscribe((id) => {
      if (id && this.myStorage.keptWrites?.length) {
        void import('./kept-writes').then(({ KeptWrites }) => this.injector.get(KeptWrites).recall());
      }
    });
  }

  private async listenToPushes(): Promise<void> {
    const { PushNotificationHandler } = await import('./push-notification-handler');
    await this.injector.get(PushNotificationHandler).init();
  }

  /** What tells that the line is lost can't come over it any more. */
  private prepareForLostLine(): void {
    this.pageLoader.preload(Page.ConnectionError, Page.ServiceUnavailable);
    Promise.all([fetchModals(), fetchToasts()]).catch(() => undefined); // they are fetched again when they are needed
  }
}
