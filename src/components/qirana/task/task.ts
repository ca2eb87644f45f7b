/*
 * Renders one wide button from its inputs, with the projected content as the small text under the
 * heading. A click anywhere on it, icon and text included, emits chosen; where that leads is up to
 * whoever listens. An owner can recolour the icon and the small text through --task-icon and
 * --task-text, which fall back to theme colours.
 */
import { Component, input, output } from '@angular/core';
import { QiranaIconComponent } from '../icon/icon';

/** A row that leads to something which waits for the user: icon, heading, and under it what stands inside the element. */
@Component({
  selector: 'qirana-task',
  imports: [QiranaIconComponent],
  template: `
    <button type="button" [class.arrow]="arrow()" (click)="chosen.emit()">
      <qirana-icon [name]="icon()" />
      <span>
        <b>{{ heading() }}</b>
        <small><ng-content /></small>
      </span>
    </button>
  `,
  styles: `
    :host {
      display: block;
      border-bottom: 1px solid var(--ion-border-color);
    }
    button {
      display: flex;
      align-items: center;
      gap: var(--space-3);
      width: 100%;
      min-height: 68px;
      padding: var(--space-3) 0;
      border: 0;
      font: inherit;
      text-align: start;
    }
    qirana-icon {
      flex: none;
      box-sizing: border-box;
      color: var(--task-icon, var(--ion-color-primary-text));
      font-size: 1.5rem;
    }
    span {
      flex: 1;
      min-width: 0;
      line-height: 1.4;
      overflow-wrap: anywhere;
    }
    small {
      display: block;
      color: var(--task-text, var(--ion-color-light-dark));
    }
  `,
})
export class TaskComponent {
  readonly icon = input.required<string>();
  readonly heading = input.required<string>();
  /**
   * On unless the owner passes false. It sets the class arrow on the button and nothing else, so
   * the row can be pressed either way.
   */
  readonly arrow = input(true);
  readonly chosen = output();
}
