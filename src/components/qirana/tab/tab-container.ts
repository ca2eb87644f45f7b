/*
 * Hides or shows projected content by a class on the host. Hidden content is still created and
 * keeps its state.
 */
import { Component, signal } from '@angular/core';

/** What one tab shows; `qirana-tab` says when. */
@Component({
  selector: 'qirana-tab-container',
  template: '<ng-content />',
  styles: `
    :host {
      display: none;
    }
    :host(.active) {
      display: block;
      animation: appear 0.2s;
    }
    @keyframes appear {
      from {
        opacity: 0;
      }
    }
  `,
  host: { '[class.active]': 'active()' },
})
export class QiranaTabContainerComponent {
  /**
   * A writable signal, not an input: it is set on the instance, not bound in a template.
   */
  readonly active = signal(false);
}
