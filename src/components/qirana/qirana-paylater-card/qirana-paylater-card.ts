/*
 * Presents a paylater account with Ionic's icon and spinner, and declares an output that carries
 * an account when its details are wanted. Its inputs are signals, so a new value refreshes this
 * OnPush component, whereas a field altered inside the same account object goes unnoticed.
 */
import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { addIcons } from 'ionicons';
import { ellipsisHorizontal, informationCircle, informationCircleOutline } from 'ionicons/icons';
import { CurrencyCode, Money } from '../../../models/money';
import type { PaylaterAccount } from '../../../models/paylater-account';
import { MoneyPipe } from '../../pipes/money-pipe';

@Component({
  selector: 'qirana-paylater-card',
  imports: [IonIcon, IonSpinner, MoneyPipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './qirana-paylater-card.html',
  styleUrls: ['../qirana-wallet-card/account-card.css', './qirana-paylater-card.css'],
})
export class QiranaPaylaterCardComponent {
  readonly card = input<PaylaterAccount | null>();
  readonly loading = input(false);
  readonly cardClass = input<Record<string, boolean>>({});
  readonly detailClicked = output<PaylaterAccount>();

  /**
   * Recomputed when another card is passed in. No card gives a Money built from an undefined
   * amount, so the template needs no null check on the limit itself; IDR is set here, not taken
   * from the account.
   */
  protected readonly limit = computed(() => new Money(this.card()?.limit_amount, CurrencyCode.IDR));

  constructor() {
    addIcons({ ellipsisHorizontal, informationCircle, informationCircleOutline });
  }
}
