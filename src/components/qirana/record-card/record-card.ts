import { Component, input, output } from '@angular/core';
import { LocalizedDatePipe } from '../../pipes/localized-date-pipe';

/** One order or application in a list: number and day at its head, what stands inside, what carries `foot` below a line. */
@Component({
  selector: 'qirana-record-card',
  imports: [LocalizedDatePipe],
  template: `
    <button type="button" (click)="chosen.emit()">
      <span class="head">
        <span>#{{ code() }}</span>
        <span>{{ created() | localizedDate: 'dd MMMM yyyy' : 'id' }}</span>
      </span>
      <ng-content />
      <span class="foot"><ng-content select="[foot]" /></span>
    </button>
  `,
  styleUrl: './record-card.css',
})
export class RecordCardComponent {
  readonly code = input.required<string>();
  readonly created = input.required<string | Date | null | undefined>();
  readonly chosen = output();
}
