/*
 * Shows a labelled sum beside a button and reports taps on that button to the parent. While
 * `counting` is set, a placeholder takes the place of the sum and the button is off, so nobody
 * goes on with an amount that is about to change. The element around the sum stays in the page
 * meanwhile; as a status region it lets screen readers announce the new amount. Sum and button
 * share a line as long as they fit, and the projected content takes a full line below.
 */
import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import type { Money } from '../../../models/base/money';
import { MoneyPipe } from '../../pipes/money-pipe';

/** The foot of a cart: what it comes to, the button that leads on, and below them what stands inside the element. */
@Component({
  selector: 'qirana-sum-bar',
  imports: [IonButton, IonFooter, MoneyPipe],
  template: `
    <ion-footer>
      <div>
        <span>
          {{ label() }}
          <b class="amount" role="status">
            @if (counting()) {
              <span class="placeholder"></span>
            } @else {
              {{ sum() | money }}
            }
          </b>
        </span>
        <ion-button [disabled]="counting()" (click)="chosen.emit()">{{ button() }}</ion-button>
        <p><ng-content /></p>
      </div>
    </ion-footer>
  `,
  styles: `
    :host {
      display: contents;
    }
    div {
      display: flex;
      flex-wrap: wrap; /* enlarged text */
      align-items: center;
      gap: var(--space-2) var(--space-3);
      padding: var(--space-3) var(--space-4) calc(var(--space-3) + var(--ion-safe-area-bottom, 0px));
      background: var(--ion-background-color);
      box-shadow: var(--shadow-lg);
    }
    div > span {
      flex: 99 0 0;
      min-width: min-content;
      display: grid;
      font-size: var(--text-xs);
      text-transform: uppercase;
    }
    span b {
      text-transform: none;
      font-size: var(--text-lg);
    }
    .placeholder {
      display: inline-block;
      width: 6em;
      height: 1em;
      vertical-align: middle;
    }
    ion-button {
      flex: 1 0 auto;
      margin: 0;
      text-transform: uppercase;
    }
    p {
      flex: 1 0 100%;
      margin: 0;
      padding-top: var(--space-2);
      border-top: 1px solid var(--ion-border-color);
      font-size: var(--text-sm);
    }
  `,
})
export class SumBarComponent {
  readonly label = input.required<string>();
  /**
   * Whether the placeholder shows depends on `counting` alone; a sum left undefined goes to the
   * money pipe as it is.
   */
  readonly sum = input<Money>();
  /** The sum isn't known just now. */
  readonly counting = input(false);
  /**
   * The words on the button, already in the user's language, as they are shown untranslated.
   */
  readonly button = input.required<string>();
  /**
   * Where the button leads is up to the parent; nothing here navigates.
   */
  readonly chosen = output();
}
