import { Component, computed, input } from '@angular/core';
import type { HoursAndMinutes } from '../../../providers/lists/countdown';

/** "2 h 15 m", or "25 m" in the last hour. */
@Component({
  selector: 'qirana-time-left',
  template: `
    @for (part of parts(); track part.unit) {
      <span [class.text-bold]="part.count">{{ part.count }}</span>
      @if (part.unit === part.word) {
        {{ part.unit }}
      } @else {
        &ngsp;<span aria-hidden="true">{{ part.unit }}</span
        >&ngsp;<span class="for-readers">{{ part.word }}</span>
      }
    }
  `,
})
export class TimeLeftComponent {
  /** Nothing reads as no hours and no minutes. */
  readonly left = input<HoursAndMinutes | null>();
  /** What hours and minutes are called. */
  readonly units = input<readonly [string, string]>(['h', 'm']);

  protected readonly parts = computed(() => {
    const { hours, minutes } = this.left() ?? { hours: 0, minutes: 0 };
    const [hour, minute] = this.units();
    const parts = [
      { count: hours, unit: hour, word: 'jam' },
      { count: minutes, unit: minute, word: 'menit' },
    ];
    return this.left() && !hours ? parts.slice(1) : parts;
  });
}
