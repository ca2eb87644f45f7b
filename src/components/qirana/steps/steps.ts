import { Component, ElementRef, afterRenderEffect, inject, input } from '@angular/core';

/** The steps of a page, below its bar, and which of them is in sight. */
@Component({
  selector: 'qirana-steps',
  template: `
    <ol>
      @for (label of labels(); track label) {
        <li tabindex="-1" [attr.aria-current]="step() === $index + 1 ? 'step' : null">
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

  constructor() {
    const { nativeElement } = inject<ElementRef<HTMLElement>>(ElementRef);
    let shown = 0;
    afterRenderEffect(() => {
      // what led to the next step has gone with the former one
      if (shown && shown !== this.step()) nativeElement.querySelector<HTMLElement>('[aria-current]')?.focus();
      shown = this.step();
    });
  }
}
