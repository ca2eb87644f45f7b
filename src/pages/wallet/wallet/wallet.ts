import { Component, OnInit, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonFooter } from '@ionic/angular/ion-footer';
import add from 'icons/add.svg';
import ellipsisVertical from 'icons/ellipsis-vertical.svg';
import remove from 'icons/remove.svg';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { KvPriceComponent } from '../../../components/qirana/kv-price/kv-price';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaContentLoaderComponent } from '../../../components/qirana/content-loader/content-loader';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { isVerified } from '../../../models/people/lender-checks';
import type { Wallet } from '../../../models/wallet/wallet';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { InvestorService } from '../../../providers/people/investor-service';
import { UserService } from '../../../providers/people/user-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { StatementService } from '../../../providers/wallet/statement-service';
import { type Period, wholeMonth } from '../../../models/base/period';
import { PeriodBarComponent } from '../../../components/qirana/period-bar/period-bar';
import { Movements } from '../movements';
import { StatementDaysComponent } from '../statement-days/statement-days';

@Component({
  selector: 'page-wallet',
  imports: [
    BandComponent,
    IonButton,
    IonCard,
    IonFooter,
    KvPriceComponent,
    PageHeaderComponent,
    PagedContentComponent,
    PeriodBarComponent,
    QiranaContentLoaderComponent,
    QiranaIconComponent,
    StatementDaysComponent,
    TranslatePipe,
  ],
  providers: [StatementService],
  templateUrl: './wallet.html',
  styleUrl: './wallet.css',
})
export default class WalletPage implements OnInit {
  private readonly investorService = inject(InvestorService);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);

  protected readonly period = signal(wholeMonth());
  protected readonly movements = new Movements((page = 1) => ({
    ...this.period(),
    page,
    statement_type: 'available',
    limit: 50,
  }));
  protected readonly wallet = toSignal(this.myStorage.walletChanged$);
  /** Each brings the balance, and the first also where money is paid into. */
  private readonly holdings = [() => this.userService.findMe(true), () => this.investorService.walletSummary()].map(
    (fetch) => new LoadedRecord<unknown>(fetch, { held: () => this.wallet()?.balance.amount }),
  );
  protected readonly isLost = computed(() => this.holdings.some((holding) => holding.failed()));
  private readonly user = toSignal(this.myStorage.userChanged$);
  /** What money is paid into; there once its owner is verified. */
  protected readonly account = computed(() =>
    isVerified(this.user()?.investor) ? this.wallet()?.wallet_bank_account : null,
  );

  constructor() {
    addIcons({ add, ellipsisVertical, remove });
  }

  ngOnInit(): void {
    this.movements.follow();
    this.refreshWallet();
  }

  protected refreshPage(): void {
    this.period.set(wholeMonth());
    this.refreshWallet();
  }

  protected prepareStatements(period: Period): void {
    this.period.set(period);
    this.movements.load();
  }

  protected withdraw(): void {
    void this.navCtrl.push(Page.WithDraw);
  }

  protected topUp(wallet: Wallet): void {
    void this.navCtrl.push(Page.TopUpForm, { payment: { ...wallet.wallet_bank_account, wallet } });
  }

  private refreshWallet(): void {
    for (const holding of this.holdings) this.run(holding.load());
  }
}
