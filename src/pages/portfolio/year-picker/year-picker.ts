/*
 * Offers years in an action sheet, the newest first. It stores no choice of its own: it emits the
 * picked year and takes the current one from its input.
 */
import { Component, computed, input, output } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import caretDown from 'icons/caret-down.svg';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';

/**
 * The earliest year on offer.
 */
const FIRST = 2017;

/** The year of a list, and the years to choose from. */
@Component({
  selector: 'year-picker',
  imports: [IonSelect, IonSelectOption, TranslatePipe],
  template: `
    <ion-select
      interface="action-sheet"
      aria-label="Tahun"
      [toggleIcon]="icon"
      [interfaceOptions]="{ header: 'Tahun' }"
      [cancelText]="'common.button.cancel' | translate"
      [value]="year()"
      (ionChange)="picked.emit($event.detail.value)"
    >
      @for (year of years(); track year) {
        <ion-select-option [value]="year">{{ year }}</ion-select-option>
      }
    </ion-select>
  `,
  styles: `
    :host {
      align-self: center;
      margin: -12px 0;
    }
    ion-select {
      min-height: 44px;
      color: var(--ion-color-primary-text);
      font-size: var(--text-md);
      font-weight: 700;
    }
    ion-select::part(icon) {
      width: 14px;
      height: 14px;
      color: inherit;
    }
  `,
})
export class YearPickerComponent {
  readonly year = input.required<number>();
  readonly picked = output<number>();

  /**
   * The SVG text itself as a data URL, so the select needs no icon registered by name.
   */
  protected readonly icon = `data:image/svg+xml;utf8,${caretDown}`;
  protected readonly years = computed(() => {
    // Starts at next year, or at the given year if that is later, so the latter has an option too.
    // The date is no signal: it is read again only when the input changes.
    const latest = Math.max(new Date().getFullYear() + 1, this.year());
    // With 2026 as the latest there are 2026 - 2017 + 1 = 10 entries; the + 1 keeps the earliest
    // year in.
    return Array.from({ length: latest - FIRST + 1 }, (_, i) => latest - i);
  });
}
