/*
 * Writes the number of days that a campaign has left, or the wording for today when that number is
 * 0.
 */
import { Component, input } from '@angular/core';
import { TranslatePipe } from '../../pipes/translate-pipe';

/** How long a campaign still takes funds. */
@Component({
  selector: 'qirana-days-left',
  imports: [TranslatePipe],
  template: `{{ days() ? ('common.days-left' | translate: { day: days() }) : ('common.today' | translate) }}`,
  styles: `
    :host {
      color: var(--ion-color-danger-text);
      white-space: nowrap;
    }
  `,
})
export class QiranaDaysLeftComponent {
  /**
   * Only 0 selects the wording for today.
   */
  readonly days = input.required<number>();
}
