/*
 * Draws a list row from its inputs alone and loads nothing itself. The heading decides which of
 * two branches is rendered: with one, a button that holds a picture or an icon, the heading and
 * whatever the parent projects below it; without one, plain bars that can't be tapped. The output
 * carries no value, so the parent has to know by itself which record a row stands for.
 */
import { Component, input, output } from '@angular/core';
import { QiranaIconComponent } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';

/** A row that opens one of the reseller's records; without a heading a placeholder of the same size. */
@Component({
  selector: 'dropship-record-row',
  imports: [QiranaIconComponent, QiranaImageComponent],
  template: `
    @if (heading() !== undefined) {
      <button type="button" (click)="chosen.emit()">
        @if (picture(); as path) {
          <qirana-image class="face" [path]="path" />
        } @else {
          <i><qirana-icon [name]="icon()" /></i>
        }
        <span>
          <b>{{ heading() }}</b>
          <ng-content />
        </span>
      </button>
    } @else {
      <div>
        <i class="placeholder"></i>
        <span>
          <span class="placeholder" style="width: 45%"></span>
          <span class="placeholder" style="width: 80%"></span>
        </span>
      </div>
    }
  `,
  styles: `
    :host {
      display: block;
    }
    :host(:not(:first-child)) {
      border-top: 1px solid var(--ion-border-color);
    }
    button,
    div {
      display: flex;
      align-items: center;
      gap: var(--space-3);
      box-sizing: border-box;
      width: 100%;
      min-height: 68px;
      padding: var(--space-3) var(--space-4);
      font: inherit;
      text-align: start;
    }
    button > span,
    div > span {
      flex: 1;
      min-width: 0;
      line-height: 1.4;
      overflow-wrap: anywhere;
    }
    b {
      display: block;
    }
    i {
      flex: none;
      display: grid;
      place-items: center;
      width: 40px;
      height: 40px;
      border-radius: 50%;
      background: var(--ion-color-primary-tint);
      color: var(--ion-color-primary-text);
      font-size: 1.25rem;
    }
    span.placeholder {
      display: block;
      height: 14px;
      margin: var(--space-1) 0;
      border-radius: var(--radius-sm);
    }
  `,
})
export class RecordRowComponent {
  /**
   * Undefined means not known yet. An empty text isn't undefined, so it gives a button with an
   * empty heading.
   */
  readonly heading = input<string>();
  /**
   * Drawn while the picture is undefined, null or an empty text, as the template tests the picture
   * for truth.
   */
  readonly icon = input('');
  /** In place of the icon. */
  readonly picture = input<string | null>();
  /**
   * Emitted by the button alone, so a placeholder can't be chosen.
   */
  readonly chosen = output();
}
