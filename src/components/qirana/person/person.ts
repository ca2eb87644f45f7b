import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { QiranaImageComponent } from '../image/image';

/** The row of a person: the picture, the name, and under it what stands inside the element; at the end what has `end`. */
@Component({
  selector: 'qirana-person',
  imports: [QiranaImageComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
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
      align-items: center;
      gap: var(--space-3);
      min-width: 0;
      padding: var(--space-2) 0;
      text-align: start;
    }
    span {
      flex: 1;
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
