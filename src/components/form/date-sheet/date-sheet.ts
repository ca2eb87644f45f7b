import { ChangeDetectionStrategy, Component, input, model, output } from '@angular/core';
import { IonDatetime } from '@ionic/angular/ion-datetime';
import { IonModal } from '@ionic/angular/ion-modal';
import { TranslatePipe } from '../../pipes/translate-pipe';

/** The date wheel. Days are texts such as "1990-03-05", which no time zone shifts. */
@Component({
  selector: 'app-date-sheet',
  imports: [IonDatetime, IonModal, TranslatePipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <ion-modal class="date-sheet" aria-label="Pilih tanggal" [isOpen]="open()" (didDismiss)="open.set(false)">
      <ng-template>
        <ion-datetime
          presentation="date"
          locale="id-ID"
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
  readonly picked = output<string>();

  protected pick(value: IonDatetime['value']): void {
    if (typeof value === 'string') this.picked.emit(value.slice(0, 10));
  }
}
