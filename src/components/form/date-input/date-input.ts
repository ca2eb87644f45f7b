/*
 * Holds one day in a signal that is filled from two sides: the form writes a text, which is parsed
 * and cut down to its day, and the user picks a day, which is also reported to the form. The text
 * on show is derived from that signal.
 */
import { Component, computed, input, signal } from '@angular/core';
import calendarOutline from 'icons/calendar-outline.svg';
import { DateHelper } from '../../../models/base/date-helper';
import { formatDate } from '../../pipes/format-date';
import { addIcons } from '../../qirana/icon/icon';
import { DateSheetComponent } from '../date-sheet/date-sheet';
import { FormInput } from '../form-input';
import { PickerBoxComponent } from '../picker-box/picker-box';

/** A day, which the form holds as a text such as "1990-03-05". */
@Component({
  selector: 'app-date-input',
  imports: [DateSheetComponent, PickerBoxComponent],
  templateUrl: './date-input.html',
})
export class DateInputComponent extends FormInput<string> {
  readonly placeholder = input('');

  protected readonly value = signal<string | undefined>(undefined);
  protected readonly text = computed(() => {
    const day = this.value();
    // `T00:00` without an offset means local midnight. A bare "1990-03-05" would be read as UTC
    // and fall on the 4th west of Greenwich.
    return day && formatDate(new Date(`${day}T00:00`), 'dd-MMMM-yyyy', 'id');
  });
  protected readonly picking = signal(false);
  /** Where the wheel begins: most days that people are asked for are those of a birth. */
  protected readonly usual = '1990-01-01';

  constructor() {
    super();
    addIcons({ calendarOutline });
  }

  writeValue(value: string | null): void {
    const date = DateHelper.iosDate(value);
    // An invalid date turns into NaN and is kept as no day. Nothing is reported here, so the form
    // keeps its own text, time included.
    this.value.set(date && !isNaN(+date) ? DateHelper.toISODateString(date) : undefined);
  }

  protected onInputChange(day: string): void {
    this.value.set(day);
    this.report(day);
  }
}
