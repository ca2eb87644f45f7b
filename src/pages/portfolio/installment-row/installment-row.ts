import { Component, input, output } from '@angular/core';
import { ShortNumberPipe } from '../../../components/pipes/short-number-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { QiranaCirclePercentageComponent } from '../../../components/qirana/circle-percentage/circle-percentage';
import type { InstallmentSummary } from '../../../models/funding/installment-summary';
import { ProfitShareComponent } from '../profit-share/profit-share';

/** What falls due in a month or on a day, named by the text inside the element, and how much of it is paid. */
@Component({
  selector: 'installment-row',
  imports: [ProfitShareComponent, QiranaCirclePercentageComponent, ShortNumberPipe, TranslatePipe],
  template: `
    @let due = installment();
    <button type="button" (click)="chosen.emit()">
      <qirana-circle-percentage [percent]="due.getPercentage()" fillBackground="rgba(0, 0, 0, .15)" />
      <span class="due">
        <b><ng-content /></b>
        {{ due.total_installment }} {{ 'portfolio.installment' | translate }} |
        <b class="amount text-primary">{{ due.principal.amount | shortNumber: due.principal.currency }}</b>
      </span>
      <profit-share [installment]="due" />
    </button>
  `,
  styleUrl: './installment-row.css',
})
export class InstallmentRowComponent {
  readonly installment = input.required<InstallmentSummary>();
  readonly chosen = output();
}
