/*
 * Shows an installment's expected profit in short form. The template compares the two amounts and
 * writes the second, behind an icon, only when they differ.
 */
import { Component, input } from '@angular/core';
import codeWorking from 'icons/code-working.svg';
import { ShortNumberPipe } from '../../../components/pipes/short-number-pipe';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import type { Installment } from '../../../models/funding/installment';

/** The profit that is expected of an installment: one amount, or from the lowest to the highest. */
@Component({
  selector: 'profit-share',
  imports: [QiranaIconComponent, ShortNumberPipe],
  template: `
    @let min = installment().min_profit;
    @let max = installment().max_profit;
    <b class="amount">{{ min.amount | shortNumber: min.currency }}</b>
    @if (min.amount !== max.amount) {
      <b class="amount"><qirana-icon name="code-working" /> {{ max.amount | shortNumber: max.currency }}</b>
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      justify-content: end;
      gap: 0 var(--space-1);
      color: var(--ion-color-secondary-text);
      font-size: var(--text-sm);
    }
    qirana-icon {
      vertical-align: -2px;
    }
  `,
})
export class ProfitShareComponent {
  /**
   * 50000 and 50000 give one figure, 50000 and 80000 give two. The amounts alone decide this; the
   * currencies are not compared.
   */
  readonly installment = input.required<Installment>();

  constructor() {
    // Registered as codeWorking but named code-working in the template, so a change to one needs
    // the other changed too.
    addIcons({ codeWorking });
  }
}
