/*
 * Keeps the password in one signal, which the form sets through `writeValue` and typing sets
 * through `changed`. Only typing is reported back to the form. The toggler switches the `type` of
 * the same element, so the text stays as it is when it is shown or hidden.
 */
import { Component, input, signal } from '@angular/core';
import { FieldDirective } from '../field-directive';
import { FormInput } from '../form-input';
import { QiranaPasswordTogglerComponent } from '../password-toggler/password-toggler';

/** A password that can be shown. An icon inside the element stands before it. */
@Component({
  selector: 'app-password-input',
  imports: [FieldDirective, QiranaPasswordTogglerComponent],
  template: `
    <div class="input-box" [class.disabled]="isDisabled()">
      <ng-content />
      <input
        #field
        appField
        autocapitalize="none"
        spellcheck="false"
        [type]="isSeen() ? 'text' : 'password'"
        [value]="password()"
        [placeholder]="placeholder()"
        [attr.aria-label]="item && !item.label() ? placeholder() || null : null"
        [autocomplete]="autocomplete()"
        [disabled]="isDisabled()"
        (input)="changed(field.value)"
      />
      <qirana-password-toggler (onToggled)="isSeen.set($event)" />
    </div>
  `,
})
export class PasswordInputComponent extends FormInput<string> {
  /**
   * Also names the field for screen readers when it stands in an item whose label is empty.
   */
  readonly placeholder = input('');
  /**
   * A form that asks for an existing password has to set `current-password`, or browsers may offer
   * to make up a new one.
   */
  readonly autocomplete = input<'current-password' | 'new-password'>('new-password');

  protected readonly password = signal('');
  protected readonly isSeen = signal(false);

  /**
   * A reset of the form writes null, which is shown as an empty field.
   */
  writeValue(password: string | null): void {
    this.password.set(password ?? '');
  }

  protected changed(password: string): void {
    this.password.set(password);
    this.report(password);
  }
}
