import { Component, input } from '@angular/core';

/** The steps of a page, below its bar, and which of them is in sight. */
@Component({
  selector: 'qirana-steps',
  template: `
    <ol>
      @for (label of labels(); track label) {
        <li [attr.aria-current]="step() === $index + 1 ? 'step' : null">
          <b>{{ $index + 1 }}</b> {{ label }}
        </li>
      }
    </ol>
  `,
  styleUrl: './steps.css',
})
export class StepsComponent {
  readonly labels = input.required<readonly string[]>();
  /** The first one is 1. */
  readonly step = input.required<number>();
}
