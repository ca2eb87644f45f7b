/*
 * Lists the three stages of checkout as a numbered list and marks the current one for screen
 * readers.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';

/** Where the lender is on the way to the order. */
@Component({
  selector: 'checkout-steps',
  imports: [TranslatePipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <ol>
      @for (label of labels; track label) {
        <li [attr.aria-current]="step() === $index + 1 ? 'step' : null">
          <b>{{ $index + 1 }}</b> {{ label | translate }}
        </li>
      }
    </ol>
  `,
  styleUrl: './checkout-steps.css',
})
export class CheckoutStepsComponent {
  /**
   * Counts from 1, as the template compares it with $index + 1: 2 marks 'order.pay', and 0 or 4
   * marks none.
   */
  readonly step = input.required<number>();

  /**
   * Translation keys in the order the stages are passed; the position of a key is its number.
   */
  protected readonly labels = ['order.contract', 'order.pay', 'order.summary'];
}
