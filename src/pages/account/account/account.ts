import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import type { ScrollCustomEvent } from '@ionic/core/components';
import { type Observable, finalize, forkJoin, mergeMap, of } from 'rxjs';
import { BandComponent } from '../../../components/qirana/band/band';
import { QiranaTopHeaderComponent } from '../../../components/qirana/qirana-top-header/qirana-top-header';
import type { Wallet } from '../../../models/wallet/wallet';
import type { Refresher } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../../providers/navigation/page';
import type { ParamsOf } from '../../../providers/navigation/page-params';
import { AuthService } from '../../../providers/people/auth-service';
import { InvestorService } from '../../../providers/people/investor-service';
import { UserService } from '../../../providers/people/user-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { WalletService } from '../../../providers/wallet/wallet-service';
import BeforeLoginPage from '../../before-login/before-login';
import { AccountBannerComponent } from '../account-banner/account-banner';
import { AccountMenuComponent } from '../account-menu/account-menu';
import { AccountWalletComponent } from '../account-wallet/account-wallet';

/** A person's own corner: who they are here, their money, and what they can change. */
@Component({
  selector: 'page-account',
  imports: [
    AccountBannerComponent,
    AccountMenuComponent,
    AccountWalletComponent,
    BandComponent,
    BeforeLoginPage,
    IonContent,
    IonRefresher,
    IonRefresherContent,
    QiranaTopHeaderComponent,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './account.html',
  styles: `
    :host {
      background: var(--band-top);
    }
  `,
})
export default class AccountPage implements OnInit, OnDestroy {
  private readonly authService = inject(AuthService);
  private readonly investorService = inject(InvestorService);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly userService = inject(UserService);
  private readonly walletService = inject(WalletService);

  protected readonly page = Page;
  protected readonly user = toSignal(this.myStorage.userChanged$);
  protected readonly wallet = toSignal(this.myStorage.walletChanged$, { requireSync: true });
  protected readonly scrollTop = signal(0);

  ngOnInit(): void {
    this.refreshPage();
  }

  ionViewWillEnter(): void {
    this.bindSummary();
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected refreshPage(refresher?: Refresher): void {
    const all = () => [this.userService.userMe(true), this.investorService.walletSummary(), this.fetchSummary()];
    this.refresh(all, refresher);
  }

  protected bindSummary(refresher?: Refresher): void {
    this.refresh(() => [this.fetchSummary()], refresher);
  }

  protected onPictureTaken(picture: Blob): void {
    this.run(this.userService.updateUserProfile(picture).pipe(mergeMap(() => this.userService.userMe())));
  }

  protected openPage<N extends PageName>(page: N, params?: ParamsOf<N>): void {
    void this.navCtrl.push(page, params);
  }

  protected logout(): void {
    this.authService.logout();
    void this.navCtrl.toTab();
  }

  /** What a top-up starts from: the account that it is paid into. */
  protected mapWallet(wallet: Wallet) {
    return { ...wallet.wallet_bank_account, wallet };
  }

  protected changeScrolled({ detail }: ScrollCustomEvent): void {
    this.scrollTop.set(detail.scrollTop);
  }

  /** Other tabs show it. */
  private fetchSummary(): Observable<unknown> {
    const { investor } = this.userService.user;
    return investor ? this.walletService.summaryPortfoliosByInvestor(investor) : of(null);
  }

  private refresh(requests: () => Observable<unknown>[], refresher?: Refresher): void {
    const signedIn = this.myStorage.token && this.myStorage.user;
    const complete = finalize(() => void refresher?.complete());
    this.run(forkJoin(signedIn ? requests() : []).pipe(complete));
  }

  private run(request: Observable<unknown>): void {
    this.subscriber.subscribe(this, request);
  }
}
