/*
 * Tells a buyer how much is refunded and where it goes, and offers the one step that fits. A
 * single computed value, the lender's wallet account, decides both the text and the button: with
 * an account the number is shown and accountOpened can be emitted, without one formOpened. The
 * component loads and changes nothing itself; user and amount come in as inputs, and the parent
 * acts on the outputs.
 */
import { Component, computed, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import eye from 'icons/eye.svg';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { Money } from '../../../../models/base/money';
import type { DropshipUser } from '../../../../models/dropship/dropship-user';

/** Money comes back: into the fund account of the buyer, or to an account that is still to be named. */
@Component({
  selector: 'refund-notice',
  imports: [IonButton, MoneyPipe, QiranaIconComponent, SectionComponent],
  template: `
    <qirana-section card heading="">
      <p class="text-small color-warning"><b>Pesanan kamu saat ini akan direfund sejumlah di bawah ini.</b></p>
      @if (account(); as account) {
        <p class="text-small">
          Untuk proses refund akan ditransfer ke RDL (Rekening Dana Lender) kamu secara otomatis dengan nomor rekening
          <b>{{ account.account_number }}</b>, silahkan cek kembali saldo dan mutasi RDL kamu.
        </p>
      } @else {
        <p class="text-small">
          Untuk saat ini kamu belum memiliki akun RDL (Rekning Dana Lender), silahkan mengisi form di bawah ini untuk
          melengkapi nomor rekening yang akan ditransfer sesuai dengan jumlah nominal refund.
        </p>
      }
      <small class="text-muted">
        * Jumlah uang yang direfund akan ditransfer pada saat barang sudah diterima atau proses transaksi sudah selesai.
      </small>
      <dl class="facts">
        <div>
          <dt>Jumlah Refund</dt>
          <dd class="amount">{{ refund() | money }}</dd>
        </div>
      </dl>
      @if (account()) {
        <ion-button expand="block" color="secondary" (click)="accountOpened.emit()">
          <qirana-icon slot="start" name="eye" /> Lihat Mutasi RDL
        </ion-button>
      } @else {
        <ion-button expand="block" color="secondary" (click)="formOpened.emit()">Isi Kelengkapan Data</ion-button>
      }
    </qirana-section>
  `,
  styles: `
    p {
      margin: var(--space-3) 0;
    }
    ion-button {
      margin-block: var(--space-2) var(--space-3);
    }
  `,
})
export class RefundNoticeComponent {
  /**
   * Required, because account reads it without a check; Angular throws if it is read before it has
   * been set.
   */
  readonly user = input.required<DropshipUser>();
  readonly refund = input<Money | null>();
  /**
   * Only one of the two buttons is rendered at a time, so a click emits either this or formOpened.
   */
  readonly accountOpened = output();
  readonly formOpened = output();

  /**
   * Any missing link in the chain, be it no lender, no wallet or no account, gives undefined and
   * thus the form button. This is the wallet's account, not the bank_account of the user from
   * which the refund panel fills its form.
   */
  protected readonly account = computed(() => this.user().qirana_user?.investor?.wallet?.wallet_bank_account);

  constructor() {
    addIcons({ eye });
  }
}
