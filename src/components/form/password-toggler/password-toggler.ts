import { Component, output, signal } from '@angular/core';
import eye from 'icons/eye.svg';
import eyeOff from 'icons/eye-off.svg';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';

/** Stands at the end of a password field, whose owner shows or hides the password. */
@Component({
  selector: 'qirana-password-toggler',
  imports: [QiranaIconComponent],
  template: `
    <button type="button" aria-label="Tampilkan password" [attr.aria-pressed]="toggled()" (click)="togglePassword()">
      <qirana-icon [name]="toggled() ? 'eye-off' : 'eye'" />
    </button>
  `,
  styleUrl: './password-toggler.css',
})
export class QiranaPasswordTogglerComponent {
  // eslint-disable-next-line @angular-eslint/no-output-on-prefix -- `toggled` is taken
  readonly onToggled = output<boolean>();
  protected readonly toggled = signal(false);

  constructor() {
    addIcons({ eye, eyeOff });
  }

  protected togglePassword(): void {
    this.toggled.update((shown) => !shown);
    this.onToggled.emit(this.toggled());
  }
}
