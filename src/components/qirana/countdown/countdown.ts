/*
 * Draws a strip with a label, the time left and a clock icon. It does no counting itself: the
 * parent hands in the time, which goes on to the time-left element. Only `null` hides that
 * element; while the input is undefined it is still drawn.
 */
import { Component, input } from '@angular/core';
import time from 'icons/time-outline.svg';
import type { HoursAndMinutes } from '../../../providers/lists/countdown';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../icon/icon';
import { TimeLeftComponent } from '../time-left/time-left';

/** The strip below a page's bar that says how long the lender has to pay. */
@Component({
  selector: 'qirana-countdown',
  imports: [QiranaIconComponent, TimeLeftComponent, TranslatePipe],
  template: `
    {{ 'common.cart.timer' | translate }}
    @if (left() !== null) {
      <qirana-time-left class="amount" [left]="left()" />
    }
    <qirana-icon name="time" />
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      justify-content: center;
      gap: 0 6px;
      padding: var(--space-2) var(--space-4);
      background: var(--ion-color-yellow-light);
      font-size: var(--text-sm);
      text-align: center;
    }
    qirana-icon {
      font-size: 1.125rem;
    }
  `,
})
export class CountdownComponent {
  /** `null` leaves it out. */
  readonly left = input<HoursAndMinutes | null>();

  constructor() {
    // Has to run before the icon is drawn. The icon looks its drawing up when its name is set and
    // doesn't notice one that is added later, so it would stay blank.
    addIcons({ time });
  }
}
