import { Component, inject, input, output } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import arrowDown from 'icons/arrow-down.svg';
import arrowForward from 'icons/arrow-forward.svg';
import arrowUp from 'icons/arrow-up.svg';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { Enumerator } from '../../../models/base/enumerator';
import type { Statement } from '../../../models/wallet/statement';
import { StatementStatus, StatementStatusRowColors } from '../../../models/wallet/statement-status';
import type { PagedList } from '../../../providers/lists/paged-list';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';
import type { StatementDayGroup } from '../../../providers/wallet/statement-service';
import { type Period, toDay } from '../../../models/base/period';

/** The movements of a wallet under their days; what stands inside the element shows when there are none. */
@Component({
  selector: 'statement-days',
  imports: [
    IonBadge,
    IonItemDivider,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    MoneyPipe,
    QiranaIconComponent,
    TranslatePipe,
  ],
  templateUrl: './statement-days.html',
  styleUrl: './statement-days.css',
})
export class StatementDaysComponent {
  private readonly modalCtrl = inject(ModalRegistry);

  readonly list = input.required<PagedList<StatementDayGroup>>();
  /** What the list covers. */
  readonly period = input.required<Period>();
  /** Each movement is a card with its status in words, else a row whose ground tells it. */
  readonly cards = input(false);
  readonly retry = output();

  protected readonly boxes = [1, 2, 3, 4, 5];
  protected readonly toDay = toDay;
  protected readonly status = StatementStatus;
  protected readonly statusEnumerator = new Enumerator(StatementStatus, StatementStatusRowColors);

  constructor() {
    addIcons({ arrowDown, arrowForward, arrowUp });
  }

  protected isOut({ amount }: Statement): boolean {
    return (amount.amount ?? 0) < 0;
  }

  protected groundOf({ status }: Statement): string {
    const color = this.statusEnumerator.getColor(status);
    return color ? `var(--ion-color-${color}, var(--ion-background-color))` : '';
  }

  protected showHistoryDetail(statement: Statement): void {
    void this.modalCtrl.open(Page.WalletHistoryDetail, { statement });
  }
}
