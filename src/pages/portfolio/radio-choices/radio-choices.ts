/*
 * Draws a radio button for each option and keeps the picked option's id in a two-way model.
 */
import { Component, input, model } from '@angular/core';

/** One of several values, under a heading. */
@Component({
  selector: 'radio-choices',
  template: `
    <fieldset class="choices">
      <legend>{{ heading() }}</legend>
      @for (option of options(); track option.id) {
        <label>
          {{ option.text }}
          <input type="radio" [name]="heading()" [checked]="option.id === chosen()" (change)="chosen.set(option.id)" />
        </label>
      }
    </fieldset>
  `,
})
export class RadioChoicesComponent<T extends string> {
  /**
   * Also the name that groups the buttons: two instances with one heading in the same form would
   * uncheck each other.
   */
  readonly heading = input.required<string>();
  readonly options = input.required<readonly { id: T; text: string }[]>();
  /**
   * While null or undefined, no button is checked.
   */
  readonly chosen = model<T | null>();
}
