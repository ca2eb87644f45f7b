/*
 * Shows the balance of a wallet with up to two actions, topping up and details, which leave as
 * events without a value. The wallet input decides the whole state: a spinner stands in until
 * there is a balance, Detail is disabled without a wallet, and Top Up appears only with a wallet
 * bank account.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { addIcons } from 'ionicons';
import { addCircleOutline, ellipsisHorizontal } from 'ionicons/icons';
import type { Wallet } from '../../../models/wallet';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';

@Component({
  selector: 'qirana-wallet-card',
  imports: [IonIcon, IonSpinner, ShortNumberPipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <div class="card" [class]="cardClass()">
      <div>
        <span class="label">Saldo</span>
        @if (wallet()?.balance; as balance) {
          <b class="sum amount">{{ balance.amount | shortNumber: balance.currency }}</b>
        } @else {
          <ion-spinner name="crescent" aria-label="Memuat" />
        }
      </div>
      <div class="actions">
        @if (wallet()?.wallet_bank_account) {
          <button type="button" (click)="topupClicked.emit()">
            <ion-icon name="add-circle-outline" aria-hidden="true" />Top Up
          </button>
        }
        <button type="button" [disabled]="!wallet()" (click)="detailClicked.emit()">
          <ion-icon name="ellipsis-horizontal" aria-hidden="true" />Detail
        </button>
      </div>
    </div>
  `,
  styleUrl: './account-card.css',
})
export class QiranaWalletCardComponent {
  /**
   * A balance of zero still shows as a figure, because the template tests the balance object and
   * not its amount.
   */
  readonly wallet = input<Wallet | null>();
  /**
   * Keys are class names, put on the card beside its fixed class where their value is true.
   */
  readonly cardClass = input<Record<string, boolean>>({});
  readonly detailClicked = output();
  readonly topupClicked = output();

  constructor() {
    // The keys are in camel case while the template asks for add-circle-outline; ionicons derives
    // the hyphenated name from the key, so the two have to correspond.
    addIcons({ addCircleOutline, ellipsisHorizontal });
  }
}
