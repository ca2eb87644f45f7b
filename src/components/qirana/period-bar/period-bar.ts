/*
 * Shows both ends of a period as buttons and lets one date sheet change either of them. A tap
 * records which end is meant and opens the sheet; the day picked there leaves as a new period
 * through the changed output. No period is kept here, so the dates shown move only once the parent
 * passes the new one back in.
 */
import { Component, input, output, signal } from '@angular/core';
import remove from 'icons/remove.svg';
import { DateSheetComponent } from '../../form/date-sheet/date-sheet';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../icon/icon';
import { type Period, toDay, toStamp } from '../../../models/base/period';

/** At the foot of a list of movements: the days that it covers. */
@Component({
  selector: 'period-bar',
  imports: [DateSheetComponent, QiranaIconComponent, TranslatePipe],
  template: `
    <button type="button" aria-haspopup="dialog" (click)="choose('start_date')">
      <small>{{ 'history.start' | translate }}</small>
      <span class="amount">{{ show(period().start_date) }}</span>
    </button>
    <qirana-icon name="remove" />
    <button type="button" aria-haspopup="dialog" (click)="choose('end_date')">
      <small>{{ 'history.end' | translate }}</small>
      <span class="amount">{{ show(period().end_date) }}</span>
    </button>
    <app-date-sheet [(open)]="choosing" [day]="toDay(period()[chosen()])" (picked)="change($event)" />
  `,
  styleUrl: './period-bar.css',
})
export class PeriodBarComponent {
  readonly period = input.required<Period>();
  readonly changed = output<Period>();

  /**
   * Read twice: for the day that the sheet starts from, and for the field that a picked day
   * replaces.
   */
  protected readonly chosen = signal<keyof Period>('start_date');
  protected readonly choosing = signal(false);
  protected readonly toDay = toDay;

  constructor() {
    addIcons({ remove });
  }

  protected show(stamp: string): string {
    // Reverses the parts of the day: if toDay gives 2024-03-09, the button reads 09/03/2024.
    return toDay(stamp).split('-').reverse().join('/');
  }

  protected choose(end: keyof Period): void {
    this.chosen.set(end);
    this.choosing.set(true);
  }

  protected change(day: string): void {
    // Copies the period and leaves the input untouched; the computed key comes last, so it
    // overwrites the chosen end and keeps the other.
    this.changed.emit({ ...this.period(), [this.chosen()]: toStamp(day) });
  }
}
