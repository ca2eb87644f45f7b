import { Component, booleanAttribute, input, output } from '@angular/core';

/**
 * A region of a page: heading, note, a button that shows all, and the content. What carries `end` stands in place of
 * that button.
 */
@Component({
  selector: 'qirana-section',
  template: `
    @if (heading()) {
      <header>
        <h2>{{ heading() }}</h2>
        @if (showAll(); as label) {
          <button type="button" (click)="all.emit()">{{ label }}</button>
        }
        <ng-content select="[end]" />
        @if (note(); as text) {
          <p>{{ text }}</p>
        }
      </header>
    }
    <div [class.card]="card()"><ng-content /></div>
  `,
  styleUrl: './section.css',
})
export class SectionComponent {
  /** A region that needs none, such as the first of several, has an empty one. */
  readonly heading = input.required<string>();
  readonly note = input<string>();
  readonly showAll = input<string | null>();
  /** The content stands on a white card. */
  readonly card = input(false, { transform: booleanAttribute });
  readonly all = output();
}
