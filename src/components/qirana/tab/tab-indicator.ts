/*
 * Draws one button of a tab row and reports when it is tapped. Whether it looks chosen and is
 * announced as pressed depends on `active`, which the parent has to update after a tap. The colour
 * classes on the host just set variables that the button's styles read.
 */
import { Component, input, output } from '@angular/core';
import { isStill } from '../../../platform/platform';

/** One tab of a row. */
@Component({
  selector: 'qirana-tab-indicator',
  template: `
    <button #button type="button" [attr.aria-pressed]="active()" (click)="choose(button)"><ng-content /></button>
  `,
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
    :host(.blank) {
      --tab: #fff;
      --others: #fff;
    }
    button {
      width: 100%;
      min-height: 44px;
      padding: 2px var(--space-2) 0;
      border-bottom: 2px solid transparent;
      color: var(--others, var(--ion-color-light-dark));
      font-size: 0.875rem;
      font-weight: 600;
      white-space: nowrap;
    }
    button:focus-visible {
      outline-offset: -2px; /* the row cuts off what lies outside */
    }
    :host(.active) button {
      border-color: var(--tab);
      color: var(--tab);
    }
  `,
  host: { '[class.active]': 'active()' },
})
export class QiranaTabIndicatorComponent {
  readonly active = input(false);
  readonly clicked = output();

  /** A row can be longer than the screen: the tabs on either side come into sight. */
  protected choose(button: HTMLElement): void {
    // Centring the tab reveals its neighbours, while 'nearest' keeps the page from moving up or
    // down if the row is fully in sight.
    button.scrollIntoView({ block: 'nearest', inline: 'center', behavior: isStill ? 'instant' : 'smooth' });
    // Sent for the active tab too, so a parent may get the same choice twice.
    this.clicked.emit();
  }
}
