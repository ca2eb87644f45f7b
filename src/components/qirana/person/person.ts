import { Component, input } from '@angular/core';
import { QiranaImageComponent } from '../image/image';

/** The row of a person: the picture, the name, and under it what stands inside the element; at the end what has `end`. */
@Component({
  selector: 'qirana-person',
  imports: [QiranaImageComponent],
  template: `
    <qirana-image class="face" [path]="picture()" [title]="name()" [showingUser]="true" />
    <span>
      <b>{{ name() }}</b>
      <small><ng-content /></small>
    </span>
    <ng-content select="[end]" />
  `,
  styles: `
    :host {
      display: flex;
      flex: 1;
      flex-wrap: wrap; /* where the text is large */
      align-items: center;
      justify-content: flex-end;
      gap: 0 var(--space-3);
      min-width: 0;
      padding: var(--space-2) 0;
      text-align: start;
    }
    span {
      flex: 1 1 min(6.5rem, 100% - var(--face, 40px) - var(--space-3)); /* never below the picture */
      min-width: 0;
      overflow-wrap: anywhere;
      line-height: 1.35;
    }
    small {
      display: block;
      color: var(--ion-color-light-dark);
    }
  `,
})
export class PersonComponent {
  readonly name = input<string | null>();
  readonly picture = input<string | null>();
}
