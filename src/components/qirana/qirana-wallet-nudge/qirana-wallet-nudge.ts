/*
 * Draws one button with the balance and hands the wallet back to the parent when it is tapped.
 * While the wallet is null or undefined nothing is drawn, so the output can't fire without one.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { chevronForward } from 'ionicons/icons';
import type { Wallet } from '../../../models/wallet';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';

/** The wallet's balance, right under the pay-later card. */
@Component({
  selector: 'qirana-wallet-nudge',
  imports: [IonIcon, ShortNumberPipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    @if (wallet(); as wallet) {
      <button type="button" class="card" (click)="detailClicked.emit(wallet)">
        Saldo RDL
        <span class="balance">
          <b class="amount">{{ wallet.balance.amount | shortNumber: wallet.balance.currency }}</b>
          <ion-icon name="chevron-forward" aria-hidden="true" />
        </span>
      </button>
    }
  `,
  styleUrls: ['../qirana-wallet-card/account-card.css', './qirana-wallet-nudge.css'],
})
export class QiranaWalletNudgeComponent {
  readonly wallet = input<Wallet | null>();
  readonly detailClicked = output<Wallet>();

  constructor() {
    // The key is in camel case, the template asks for `chevron-forward`: ionicons registers such a
    // key under its kebab-case name too.
    addIcons({ chevronForward });
  }
}
