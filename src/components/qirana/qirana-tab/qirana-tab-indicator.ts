/*
 * Wraps projected content in a button that works as a tab. It holds no state: a tap only emits,
 * and the tab looks chosen once the parent sets active.
 */
import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

/** One tab of a row. */
@Component({
  selector: 'qirana-tab-indicator',
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: '<button type="button" [attr.aria-pressed]="active()" (click)="clicked.emit()"><ng-content /></button>',
  styles: `
    :host {
      --tab: var(--ion-text-color);
      flex: 1 0 auto;
    }
    :host(.primary) {
      --tab: var(--ion-color-primary-text);
    }
    :host(.secondary) {
      --tab: var(--ion-color-secondary-text);
    }
    button {
      width: 100%;
      min-height: 44px;
      padding: 2px var(--space-2) 0;
      border-bottom: 2px solid transparent;
      background: none;
      color: var(--ion-color-light-dark);
      font-size: 0.875rem;
      font-weight: 600;
      white-space: nowrap;
    }
    :host(.active) button {
      border-color: var(--tab);
      color: var(--tab);
    }
  `,
  host: { '[class.active]': 'active()' },
})
export class QiranaTabIndicatorComponent {
  /**
   * Drives both aria-pressed on the button and the active class on the host, which colours text
   * and underline from the --tab variable. A primary or secondary class on the element changes
   * that colour.
   */
  readonly active = input(false);
  readonly clicked = output();
}
