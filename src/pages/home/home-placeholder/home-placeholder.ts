import { Component, input, output } from '@angular/core';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';

/** Stands where a section of the home page is still loading, with its heading and its tiles, or didn't come. */
@Component({
  selector: 'home-placeholder',
  imports: [LoadFailureComponent],
  template: `
    @if (failed()) {
      <qirana-load-failure brief [what]="what()" (retry)="retry.emit()" />
    } @else {
      <div class="placeholder" [style.height.px]="height()"><i></i><i></i><i></i><i></i></div>
    }
  `,
  styles: `
    .placeholder {
      display: grid;
      grid-template: 14px 1fr / repeat(3, 1fr);
      gap: var(--space-3);
      box-sizing: border-box;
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
})
export class HomePlaceholderComponent {
  readonly what = input.required<string>();
  /** That of the section, so that those below stay where they are. */
  readonly height = input.required<number>();
  readonly failed = input(false);
  readonly retry = output();
}
