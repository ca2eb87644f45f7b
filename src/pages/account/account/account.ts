/*
 * Brings together the banner, the wallet and the menu of the signed-in person and does the work
 * they ask for. User and wallet are read from `MyStorage` as signals, so the page follows what is
 * stored there and not the results of its own requests. Account and balance load when the page is
 * created, the portfolio summary on each entry, and a refresh repeats both. Without a sign-in none
 * of these requests is made.
 */
import { Component, OnInit, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import type { ScrollCustomEvent } from '@ionic/core/components';
import { mergeMap } from 'rxjs';
import { BandComponent } from '../../../components/qirana/band/band';
import { QiranaTopHeaderComponent } from '../../../components/qirana/top-header/top-header';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import type { Wallet } from '../../../models/wallet/wallet';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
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
    QiranaTopHeaderComponent,
    RefresherComponent,
  ],
  templateUrl: './account.html',
  styles: `
    :host {
      background: var(--band-top);
    }
  `,
})
export default class AccountPage implements OnInit {
  private readonly authService = inject(AuthService);
  private readonly investorService = inject(InvestorService);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);
  private readonly walletService = inject(WalletService);

  protected readonly page = Page;
  /** It brings the wallet too. */
  protected readonly account = new LoadedRecord(() => this.userService.findMe(true), {
    // `wallet` is assigned further down, so it can be read only after construction; the function
    // puts that off.
    held: () => this.wallet().balance.amount,
  });
  private readonly balance = new LoadedRecord(() => this.investorService.walletSummary(), {
    held: () => this.wallet().balance.amount,
  });
  /**
   * Undefined until the storage first emits, unlike `wallet`.
   */
  protected readonly user = toSignal(this.myStorage.userChanged$);
  /**
   * `requireSync` keeps undefined out of the type, but throws if the observable has no value ready
   * on subscription.
   */
  protected readonly wallet = toSignal(this.myStorage.walletChanged$, { requireSync: true });
  protected readonly scrollTop = signal(0);

  ngOnInit(): void {
    this.myLoading.spare(() => this.load());
  }

  /**
   * Ionic calls this on every entry, also on a return to a page it kept alive, when `ngOnInit`
   * doesn't run again.
   */
  ionViewWillEnter(): void {
    this.bindSummary();
  }

  /**
   * A refresh doesn't leave the page, so `ionViewWillEnter` won't run and the summary has to be
   * asked for here.
   */
  protected refreshPage(): void {
    this.load();
    this.bindSummary();
  }

  protected load(): void {
    if (!this.isSignedIn()) return;
    // The two loads don't wait for each other, and each keeps its own outcome.
    this.run(this.account.load());
    this.run(this.balance.load());
  }

  /** Other tabs show it. */
  protected bindSummary(): void {
    const { investor } = this.userService.user;
    // A signed-in person may have no investor, and then there are no portfolios to follow.
    if (investor && this.isSignedIn()) this.run(this.walletService.followPortfolios(investor));
  }

  protected onPictureTaken(picture: Blob): void {
    // `mergeMap` asks for the user only after the upload has answered, so that the new picture is
    // included. If the upload fails, the second request isn't made.
    this.run(this.userService.updateUserProfile(picture).pipe(mergeMap(() => this.userService.userMe())));
  }

  /**
   * `N` ties the parameters to the page, so the wrong ones for a page don't compile.
   */
  protected openPage<N extends PageName>(page: N, params?: ParamsOf<N>): void {
    void this.navCtrl.push(page, params);
  }

  protected logout(): void {
    this.authService.logout();
    void this.navCtrl.toTab();
  }

  /** What a top-up starts from: the account that it is paid into. */
  protected mapWallet(wallet: Wallet) {
    // Spreading null or undefined adds nothing: without a bank account the result holds just
    // `wallet`.
    return { ...wallet.wallet_bank_account, wallet };
  }

  protected changeScrolled({ detail }: ScrollCustomEvent): void {
    this.scrollTop.set(detail.scrollTop);
  }

  /**
   * Token and user must both be stored; one alone doesn't count as signed in.
   */
  private isSignedIn(): boolean {
    return !!this.myStorage.token && !!this.myStorage.user;
  }
}
