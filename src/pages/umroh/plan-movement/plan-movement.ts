import { Component, computed, input } from '@angular/core';
import arrowDown from 'icons/arrow-down.svg';
import arrowUp from 'icons/arrow-up.svg';
import calendarOutline from 'icons/calendar-outline.svg';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { UmrohWalletStatement } from '../../../models/umroh/umroh-wallet-statement';

const INTO = 10;

/** Money that went into a savings plan or came out of it. */
@Component({
  selector: 'plan-movement',
  imports: [LocalizedDatePipe, MoneyPipe, QiranaIconComponent],
  template: `
    @let movement = statement();
    <div><qirana-icon [name]="isIn() ? 'arrow-down' : 'arrow-up'" /></div>
    <span>
      <b>{{ movement.description }}</b>
      <small
        ><qirana-icon name="calendar-outline" /> {{ movement.created_at | localizedDate: 'dd-MM-yyyy' : 'id' }}</small
      >
    </span>
    <b class="amount">{{ movement.amount.amount | money: '1.0-0' : (movement.amount.currency ?? '') + ' ' }}</b>
  `,
  styles: `
    :host {
      --way-tint: var(--ion-color-secondary-tint);
      --way-text: var(--ion-color-secondary-text);
      display: flex;
      align-items: center;
      gap: var(--space-3);
      min-height: 64px;
      padding: var(--space-2) 0;
      box-sizing: border-box;
      border-bottom: 1px solid var(--ion-border-color);
      line-height: 1.35;
    }
    :host(.out) {
      --way-tint: var(--ion-color-danger-tint);
      --way-text: var(--ion-color-danger-text);
    }
    div {
      display: grid;
      flex: none;
      place-items: center;
      width: 36px;
      height: 36px;
      border-radius: 50%;
      background: var(--way-tint);
      color: var(--way-text);
      font-size: 1.125rem;
    }
    span {
      flex: 1;
      min-width: 0;
      font-size: var(--text-sm);
      overflow-wrap: anywhere;
    }
    small {
      display: flex;
      align-items: center;
      gap: 4px;
      color: var(--ion-color-light-dark);
      font-size: var(--text-xs);
    }
    .amount {
      color: var(--way-text);
    }
  `,
  host: { '[class.out]': '!isIn()' },
})
export class PlanMovementComponent {
  readonly statement = input.required<UmrohWalletStatement>();

  protected readonly isIn = computed(() => this.statement().code === INTO);

  constructor() {
    addIcons({ arrowDown, arrowUp, calendarOutline });
  }
}
