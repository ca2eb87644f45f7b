/*
 * Takes a paylater account from its parent and declares an output that carries an account back
 * when its details are wanted. The one value worked out here is the limit, which follows the card
 * input.
 */
import { Component, computed, input, output } from '@angular/core';
import ellipsisHorizontal from 'icons/ellipsis-horizontal.svg';
import informationCircle from 'icons/information-circle.svg';
import informationCircleOutline from 'icons/information-circle-outline.svg';
import { CurrencyCode, Money } from '../../../models/base/money';
import type { PaylaterAccount } from '../../../models/paylater/paylater-account';
import { MoneyPipe } from '../../pipes/money-pipe';
import { QiranaIconComponent, addIcons } from '../icon/icon';
import { ZervLoaderComponent } from '../zerv-loader-component/zerv-loader-component';

@Component({
  selector: 'qirana-paylater-card',
  imports: [QiranaIconComponent, MoneyPipe, ZervLoaderComponent],
  templateUrl: './paylater-card.html',
  styleUrls: ['../wallet-card/account-card.css', './paylater-card.css'],
})
export class QiranaPaylaterCardComponent {
  readonly card = input<PaylaterAccount | null>();
  readonly loading = input(false);
  readonly cardClass = input<Record<string, boolean>>({});
  readonly detailClicked = output<PaylaterAccount>();

  /**
   * Without a card the amount is undefined but still goes into a Money, so the template gets an
   * object and not null. The currency is fixed to IDR and not read from the account.
   */
  protected readonly limit = computed(() => new Money(this.card()?.limit_amount, CurrencyCode.IDR));

  constructor() {
    // Done in the constructor, so the icons are registered before the template is first rendered.
    addIcons({ ellipsisHorizontal, informationCircle, informationCircleOutline });
  }
}
