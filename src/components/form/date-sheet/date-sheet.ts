import { Component, booleanAttribute, input, model, output } from '@angular/core';
import { IonDatetime } from '@ionic/angular/ion-datetime';
import { IonModal } from '@ionic/angular/ion-modal';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { TappedOptionDirective } from './tapped-option-directive';

/** The date wheel. Days are texts such as "1990-03-05", which no time zone shifts, and months such as "1990-03". */
@Component({
  selector: 'app-date-sheet',
  imports: [IonDatetime, IonModal, TappedOptionDirective, TranslatePipe],
  template: `
    <ion-modal
      class="date-sheet"
      aria-label="Pilih tanggal"
      [isOpen]="open()"
      (didPresent)="nameWheels($event)"
      (didDismiss)="open.set(false)"
    >
      <ng-template>
        <ion-datetime
          appTappedOption
          locale="id-ID"
          [presentation]="months() ? 'month-year' : 'date'"
          [min]="min()"
          [max]="max()"
          clearText="Hapus"
          [showClearButton]="clearable()"
          [preferWheel]="true"
          [showDefaultButtons]="true"
          [cancelText]="'common.button.cancel' | translate"
          [doneText]="'common.button.choose' | translate"
          [value]="day()"
          (ionChange)="pick($event.detail.value)"
        />
      </ng-template>
    </ion-modal>
  `,
})
export class DateSheetComponent {
  readonly open = model(false);
  /** Where the wheel begins. */
  readonly day = input<string>();
  /** A whole month is picked. */
  readonly months = input(false, { transform: booleanAttribute });
  readonly min = input<string>();
  readonly max = input<string>();
  /** Nothing can be picked too, which is told as an empty text. */
  readonly clearable = input(false, { transform: booleanAttribute });
  readonly picked = output<string>();

  /** Ionic's own names are English. */
  protected nameWheels({ target }: Event): void {
    const root = (target as Element).querySelector('ion-datetime')?.shadowRoot;
    for (const [kind, name] of Object.entries({ day: 'Tanggal', month: 'Bulan', year: 'Tahun' })) {
      root?.querySelector(`.${kind}-column`)?.setAttribute('aria-label', name);
    }
  }

  protected pick(value: IonDatetime['value']): void {
    this.picked.emit(typeof value === 'string' ? value.slice(0, this.months() ? 7 : 10) : '');
    if (!value) this.open.set(false);
  }
}
