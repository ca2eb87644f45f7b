import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import arrowForward from 'icons/arrow-forward.svg';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { Money } from '../../../models/base/money';
import type { WalletBankAccount } from '../../../models/wallet/wallet-accounts';
import { isAndroid } from '../../../platform/platform';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { UserService } from '../../../providers/people/user-service';
import { WalletService } from '../../../providers/wallet/wallet-service';

/** In rupiah, for a transfer from another bank. The bank takes it; the app only tells. */
const FEE = 6500;

/** The accounts through which a lender fills the wallet. */
@Component({
  selector: 'page-top-up',
  imports: [
    IonContent,
    LoadFailureComponent,
    MoneyPipe,
    PageHeaderComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    TranslatePipe,
  ],
  templateUrl: './top-up.html',
  styleUrls: ['../../../components/qirana/choice-cards/choice-cards.css', './top-up.css'],
})
export default class TopUpPage implements OnInit {
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);
  private readonly walletService = inject(WalletService);

  protected readonly isAndroid = isAndroid;
  protected readonly payments = new LoadedRecord(() =>
    this.userService.ofLender(({ id }) => this.walletService.getWalletBankAccounts(id), []),
  );

  constructor() {
    addIcons({ arrowForward });
  }

  ngOnInit(): void {
    this.load();
  }

  protected load(): void {
    this.run(this.payments.load());
  }

  protected logoOf({ bank_account_type: type }: WalletBankAccount): string {
    return type ? `assets/banks/${type.name}.png` : 'assets/images/wallet.png';
  }

  protected feeOf({ wallet }: WalletBankAccount): Money {
    return new Money(FEE, wallet.balance.currency);
  }

  protected topup(payment: WalletBankAccount): void {
    void this.navCtrl.push(Page.TopUpForm, { payment });
  }
}
