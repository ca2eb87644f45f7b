/*
 * Draws an eye button that keeps its own shown-or-hidden state and passes each new state to the
 * parent. A click flips the signal, which swaps the icon and `aria-pressed`, and then emits the
 * result. The field itself isn't touched here: the owner has to react to `onToggled`.
 */
import { ChangeDetectionStrategy, Component, output, signal } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addIcons } from 'ionicons';
import { eye, eyeOff } from 'ionicons/icons';

/** Stands at the end of a password field, whose owner shows or hides the password. */
@Component({
  selector: 'qirana-password-toggler',
  imports: [IonIcon],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <button type="button" aria-label="Tampilkan password" [attr.aria-pressed]="toggled()" (click)="togglePassword()">
      <ion-icon [name]="toggled() ? 'eye-off' : 'eye'" aria-hidden="true" />
    </button>
  `,
  styleUrl: './qirana-password-toggler.css',
})
export class QiranaPasswordTogglerComponent {
  // eslint-disable-next-line @angular-eslint/no-output-on-prefix -- `toggled` is taken
  readonly onToggled = output<boolean>();
  /**
   * Starts as hidden and can't be set from outside, so the owner's field should start hidden too.
   */
  protected readonly toggled = signal(false);

  constructor() {
    addIcons({ eye, eyeOff });
  }

  protected togglePassword(): void {
    this.toggled.update((shown) => !shown);
    // Read after the update, so the owner gets the new state: the first click emits true, the
    // second false.
    this.onToggled.emit(this.toggled());
  }
}
