/*
 * Shows the balance of a wallet with buttons for topping up and for details, and leaves both
 * actions to the owner through outputs. Until a balance is there, a turning ring takes its place.
 * The wallet also decides about the buttons: Top Up appears once it has a bank account, and Detail
 * stays disabled while there is no wallet.
 */
import { Component, input, output } from '@angular/core';
import addCircleOutline from 'icons/add-circle-outline.svg';
import ellipsisHorizontal from 'icons/ellipsis-horizontal.svg';
import type { Wallet } from '../../../models/wallet/wallet';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';
import { QiranaIconComponent, addIcons } from '../icon/icon';
import { ZervLoaderComponent } from '../zerv-loader-component/zerv-loader-component';

@Component({
  selector: 'qirana-wallet-card',
  imports: [QiranaIconComponent, ShortNumberPipe, ZervLoaderComponent],
  template: `
    <div class="card" [class]="cardClass()">
      <div>
        <span class="label">Saldo</span>
        @if (wallet()?.balance; as balance) {
          <b class="sum amount">{{ balance.amount | shortNumber: balance.currency }}</b>
        } @else {
          <zerv-loader-component type="ball-clip-rotate" size="sm" />
        }
      </div>
      <div class="actions">
        @if (wallet()?.wallet_bank_account) {
          <button type="button" (click)="topupClicked.emit()"><qirana-icon name="add-circle-outline" />Top Up</button>
        }
        <button type="button" [disabled]="!wallet()" (click)="detailClicked.emit()">
          <qirana-icon name="ellipsis-horizontal" />Detail
        </button>
      </div>
    </div>
  `,
  styleUrl: './account-card.css',
})
export class QiranaWalletCardComponent {
  /**
   * The template tests the balance object, not its amount, so a balance of 0 is shown as a number
   * and doesn't leave the ring turning.
   */
  readonly wallet = input<Wallet | null>();
  /**
   * Class names with a switch for each: those set to true are added beside card.
   */
  readonly cardClass = input<Record<string, boolean>>({});
  readonly detailClicked = output();
  readonly topupClicked = output();

  constructor() {
    // Registered here under camel-case keys; the template asks for them with dashes, as in
    // add-circle-outline.
    addIcons({ addCircleOutline, ellipsisHorizontal });
  }
}
