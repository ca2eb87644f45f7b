/*
 * Shows a dialog described by the options it is given. An answer runs its handler first and then
 * closes the dialog if the options ask for that. Closing passes no result on, so an opener that
 * needs the answer has to supply handlers.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { AlertOptions } from '../../../models/base/alert-options';
import { NavController } from '../../../providers/navigation/nav-controller';
import { DialogDirective } from '../../directives/dialog-directive';
import { KvIconComponent } from '../kv-icon/kv-icon';

/** Asks before something happens. What was answered reaches the opener through the handlers. */
@Component({
  selector: 'page-confirmation-alert',
  imports: [DialogDirective, IonButton, KvIconComponent],
  templateUrl: './confirmation-alert.html',
  styleUrl: './confirmation-alert.css',
})
export default class ConfirmationAlertPage {
  private readonly navCtrl = inject(NavController);

  readonly options = input<Partial<AlertOptions>>();
  protected readonly alert = computed(() => new AlertOptions(this.options()));

  protected answer(handler: () => void): void {
    handler();
    // Reached only when the handler returns: one that throws leaves the dialog open. Without
    // `autoClose` the dialog also stays, until something else dismisses it.
    if (this.alert().autoClose) this.dismiss();
  }

  protected dismiss(): void {
    void this.navCtrl.dismiss();
  }
}
