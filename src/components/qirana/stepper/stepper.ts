/*
 * Shows a number and asks the parent for one more or one less. It keeps no count of its own: a tap
 * emits the wanted number, and the display changes when the parent passes that back through
 * `count`. The buttons switch themselves off at the bounds, so the parent gets no request from
 * there.
 */
import { Component, input, output } from '@angular/core';
import add from 'icons/add.svg';
import remove from 'icons/remove.svg';
import { QiranaIconComponent, addIcons } from '../icon/icon';

/** How many: a number between minus and plus. */
@Component({
  selector: 'qirana-stepper',
  imports: [QiranaIconComponent],
  template: `
    <button
      type="button"
      [attr.aria-label]="'Kurangi ' + of()"
      [disabled]="count() <= least()"
      (click)="changed.emit(count() - 1)"
    >
      <qirana-icon name="remove" />
    </button>
    <b class="amount" role="status">{{ count() }}</b>
    <button
      type="button"
      [attr.aria-label]="'Tambah ' + of()"
      [disabled]="count() === most()"
      (click)="changed.emit(count() + 1)"
    >
      <qirana-icon name="add" />
    </button>
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      border: 1px solid var(--ion-border-color);
      border-radius: var(--radius-md);
    }
    b {
      min-width: 2ch;
      font-size: var(--text-md);
      text-align: center;
    }
    button {
      display: grid;
      place-items: center;
      width: 44px;
      height: 44px;
      padding: 0;
      color: var(--ion-color-primary-text);
      font-size: 1.25rem;
    }
    button:disabled {
      color: var(--ion-color-blur-dark);
    }
  `,
  host: { role: 'group' },
})
export class StepperComponent {
  readonly count = input.required<number>();
  /** What is counted, for readers. */
  readonly of = input.required<string>();
  /**
   * Minus is off at this number and below it, so by default a count of 1 can't be lowered to 0.
   */
  readonly least = input(1);
  /**
   * Left undefined there is no upper bound, since no count equals undefined and plus stays on.
   */
  readonly most = input<number>();
  /** Asks for another number. */
  readonly changed = output<number>();

  constructor() {
    // The keys are the names by which the template asks for the icons.
    addIcons({ add, remove });
  }
}
