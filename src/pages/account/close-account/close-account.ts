/*
 * Collects a reason, has it confirmed and sends the request to close the account. The page's
 * button only raises the panel; 'Ya' there submits the form, whose `submitted` event brings the
 * data to `onSubmit`. After a successful request the page goes back to the one before it.
 */
import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { UserService } from '../../../providers/people/user-service';
import { CloseAccountFormComponent, CloseAccountFormRules, type ClosingRequest } from './close-account-form';

/** Asks for the account to be closed; until the platform has done so the lender stays signed in. */
@Component({
  selector: 'page-close-account',
  imports: [CloseAccountFormComponent, FormPageComponent, IonButton, QiranaPanelComponent, TranslatePipe],
  template: `
    <qirana-form-page
      title="Tutup Akun"
      [button]="'common.button.submit' | translate"
      [ready]="readyForSubmit()"
      (send)="confirmationRaised.set(true)"
    >
      <app-close-account-form
        #fields
        [form]="form"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="onSubmit($event)"
      />
    </qirana-form-page>
    <qirana-panel
      [show]="confirmationRaised()"
      [contentable]="true"
      [hideControl]="true"
      (onClose)="confirmationRaised.set(false)"
    >
      <div class="text-center">
        <h2>Konfirmasi</h2>
        <p>Apakah Anda yakin ingin memproses penutupan akun Anda?</p>
      </div>
      <div class="form-row">
        <ion-button color="secondary" expand="block" (click)="fields.submit()">Ya</ion-button>
        <ion-button color="light" expand="block" (click)="confirmationRaised.set(false)">Tidak</ion-button>
      </div>
    </qirana-panel>
  `,
})
export default class CloseAccountPage {
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);

  protected readonly form = createForm(new CloseAccountFormRules());
  /**
   * Follows the form's status with each change, and starts false because the reason is empty at
   * first.
   */
  protected readonly readyForSubmit = signal(false);
  /**
   * Raised by `send`; lowered by 'Tidak', by closing the panel or by a valid submission.
   */
  protected readonly confirmationRaised = signal(false);

  protected onSubmit({ data, status }: FormPayload<ClosingRequest>): void {
    // Any other status sends nothing and leaves the panel as it is.
    if (status !== 'VALID') return;
    // Lowered before the request starts, so 'Ya' isn't on offer while it runs.
    this.confirmationRaised.set(false);
    // `tap` runs when the request emits a value. An error skips it, so the lender stays on the
    // page.
    this.run(this.userService.closeAccount(data).pipe(tap(() => void this.navCtrl.pop())));
  }
}
