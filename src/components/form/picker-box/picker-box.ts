/*
 * Draws a button that looks like a field, with the text or else the placeholder, and an icon at
 * its end. It has no click handler and no output: the click bubbles to the owner, and a disabled
 * button gives none.
 */
import { Component, inject, input } from '@angular/core';
import chevronDown from 'icons/chevron-down.svg';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';
import { FieldDirective } from '../field-directive';
import { FormItemComponent } from '../form-item/form-item';

/** The face of an input whose value is picked in a modal, which its owner opens on a click. */
@Component({
  selector: 'app-picker-box',
  imports: [FieldDirective, QiranaIconComponent],
  template: `
    <button
      appField
      type="button"
      class="input-box"
      aria-haspopup="dialog"
      [attr.aria-labelledby]="item && item.labelId + ' ' + item.inputId"
      [disabled]="disabled()"
    >
      @if (text(); as text) {
        <span class="text">{{ text }}</span>
      } @else {
        <span class="text hint">{{ placeholder() }}</span>
      }
      <qirana-icon [name]="icon()" />
    </button>
  `,
  styles: `
    .text {
      flex: 1;
      padding: 10px 0;
      overflow-wrap: anywhere;
    }
    .hint {
      color: var(--ion-placeholder-color);
    }
  `,
})
export class PickerBoxComponent {
  /**
   * Within a form item the button is named by the item's label and its own text together; without
   * one, by its text alone.
   */
  protected readonly item = inject(FormItemComponent, { optional: true });

  /**
   * An empty text counts as none, so the placeholder is shown.
   */
  readonly text = input<string | null>();
  readonly placeholder = input('');
  /**
   * The constructor registers only the default icon.
   */
  readonly icon = input('chevron-down');
  readonly disabled = input(false);

  constructor() {
    addIcons({ chevronDown });
  }
}
