/*
 * Shows the balance of a wallet, or else a failure with a retry, or else a placeholder. Because
 * the balance is checked first, one that is known stays on screen even when `failed` is set. The
 * component loads nothing: it reports taps through its outputs and the parent does the work.
 */
import { Component, computed, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import add from 'icons/add.svg';
import { KvPriceComponent } from '../../../components/qirana/kv-price/kv-price';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { Investor } from '../../../models/people/investor';
import { isVerified } from '../../../models/people/lender-checks';
import type { Wallet } from '../../../models/wallet/wallet';

/** The balance, and the account that money is paid into once its owner is verified. */
@Component({
  selector: 'account-wallet',
  imports: [IonButton, IonCard, KvPriceComponent, LoadFailureComponent, QiranaIconComponent],
  template: `
    <ion-card>
      @if (wallet().balance.amount !== undefined) {
        <button type="button" (click)="opened.emit()">
          <small class="arrow">
            Saldo {{ canTopUp() ? 'Rek' : '' }} <b>{{ wallet().wallet_bank_account?.account_number }}</b>
          </small>
          <kv-price [symbol]="wallet().balance.currency" [value]="wallet().balance.amount" [parsed]="true" />
        </button>
      } @else if (failed()) {
        <qirana-load-failure brief what="Saldo" (retry)="retry.emit()" />
      } @else {
        <div class="placeholder"></div>
      }
      @if (canTopUp()) {
        <ion-button size="small" color="light" (click)="topUp.emit()">
          <qirana-icon slot="start" name="add" class="color-primary" /><span class="color-primary">Topup</span>
        </ion-button>
      }
    </ion-card>
  `,
  styleUrl: './account-wallet.css',
})
export class AccountWalletComponent {
  /**
   * The template compares the amount with `undefined`, so a balance of 0 counts as known and is
   * shown.
   */
  readonly wallet = input.required<Wallet>();
  readonly investor = input<Investor | null>();
  /** No balance is known, and none will come by itself. */
  readonly failed = input(false);
  readonly retry = output();
  readonly opened = output();
  /**
   * Its button stands beside the balance button, not inside it, so a tap on it doesn't emit
   * `opened` as well.
   */
  readonly topUp = output();

  /**
   * Needs both the bank account and a verified lender. It also adds 'Rek' to the label, while the
   * account number shows as soon as there is one.
   */
  protected readonly canTopUp = computed(() => !!this.wallet().wallet_bank_account && isVerified(this.investor()));

  constructor() {
    addIcons({ add });
  }
}
