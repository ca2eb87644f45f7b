import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';

/** A region of the home page: heading, note, a button that shows all, and the content. */
@Component({
  selector: 'home-section',
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <header>
      <h2>{{ heading() }}</h2>
      @if (showAll(); as label) {
        <button type="button" (click)="all.emit()">{{ label }}</button>
      }
      @if (note(); as text) {
        <p>{{ text }}</p>
      }
    </header>
    <ng-content />
  `,
  styleUrl: './home-section.css',
})
export class HomeSectionComponent {
  readonly heading = input.required<string>();
  readonly note = input<string>();
  readonly showAll = input<string | null>();
  readonly all = output();
}
