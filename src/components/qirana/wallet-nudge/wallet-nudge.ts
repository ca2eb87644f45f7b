/*
 * Shows the wallet's balance as one wide button and hands the wallet to the owner when it is
 * pressed. Without a wallet it renders nothing, not even a placeholder. It shares its card styles
 * with the wallet card, so a change to those shows in both.
 */
import { Component, input, output } from '@angular/core';
import chevronForward from 'icons/chevron-forward.svg';
import type { Wallet } from '../../../models/wallet/wallet';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';
import { QiranaIconComponent, addIcons } from '../icon/icon';

/** The wallet's balance, right under the pay-later card. */
@Component({
  selector: 'qirana-wallet-nudge',
  imports: [QiranaIconComponent, ShortNumberPipe],
  template: `
    @if (wallet(); as wallet) {
      <button type="button" class="card" (click)="detailClicked.emit(wallet)">
        Saldo RDL
        <span class="balance">
          <b class="amount">{{ wallet.balance.amount | shortNumber: wallet.balance.currency }}</b>
          <qirana-icon name="chevron-forward" />
        </span>
      </button>
    }
  `,
  styleUrls: ['../wallet-card/account-card.css', './wallet-nudge.css'],
})
export class QiranaWalletNudgeComponent {
  readonly wallet = input<Wallet | null>();
  readonly detailClicked = output<Wallet>();

  constructor() {
    addIcons({ chevronForward });
  }
}
