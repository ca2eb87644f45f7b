import { Component, booleanAttribute, computed, input, model, signal } from '@angular/core';
import calendarOutline from 'icons/calendar-outline.svg';
import { DateSheetComponent } from '../../../components/form/date-sheet/date-sheet';
import { formatDate } from '../../../components/pipes/format-date';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { DateHelper } from '../../../models/base/date-helper';

/** The month in which a journey begins: a text such as "2027-03", or an empty one for any. */
@Component({
  selector: 'departure-month',
  imports: [DateSheetComponent, QiranaIconComponent],
  template: `
    <button type="button" class="search-row arrow" aria-haspopup="dialog" (click)="picking.set(true)">
      <qirana-icon name="calendar-outline" />
      <span>
        <small>Waktu Keberangkatan</small>
        <b>{{ text() || 'Kapan Saja' }}</b>
      </span>
    </button>
    <app-date-sheet
      months
      [clearable]="clearable()"
      [(open)]="picking"
      [day]="month() || first"
      [min]="first"
      [max]="last"
      (picked)="month.set($event)"
    />
  `,
  styleUrl: '../search-row.css',
})
export class DepartureMonthComponent {
  readonly month = model('');
  readonly clearable = input(false, { transform: booleanAttribute });

  protected readonly picking = signal(false);
  protected readonly text = computed(() => {
    const month = this.month();
    return month && formatDate(new Date(`${month}-01T00:00`), 'MMMM yyyy', 'id');
  });
  protected readonly first = DateHelper.toISODateString(new Date()).slice(0, 7);
  protected readonly last = `${new Date().getFullYear() + 10}-12-31`;

  constructor() {
    addIcons({ calendarOutline });
  }
}
