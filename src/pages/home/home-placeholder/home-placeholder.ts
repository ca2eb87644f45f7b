import { ChangeDetectionStrategy, Component } from '@angular/core';

/** Stands where a section of the home page is still loading: its heading and its tiles. */
@Component({
  selector: 'home-placeholder',
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: '<i></i><i></i><i></i><i></i>',
  styles: `
    :host {
      display: grid;
      grid-template: 14px 1fr / repeat(3, 1fr);
      gap: var(--space-3);
      height: 110px;
      margin: 0 var(--space-4) var(--space-8);
      padding: var(--space-3);
    }
    i {
      border-radius: var(--radius-sm);
      background: rgb(255 255 255 / 65%);
    }
    i:first-child {
      grid-column: 1 / -1;
      width: 45%;
    }
  `,
  host: { class: 'placeholder' },
})
export class HomePlaceholderComponent {}
