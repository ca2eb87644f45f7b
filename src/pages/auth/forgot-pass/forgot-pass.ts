/*
 * Resets a forgotten password in two steps that share one page and one e-mail address. Both forms
 * are created here and outlive a change of step, so the address typed in step 0 can still be read
 * when a code is resent and when the new password is sent. Each request goes through `run`, and
 * what follows it happens only when the service emits a value.
 */
import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { UserService } from '../../../providers/people/user-service';
import { AuthSheetComponent } from '../auth-sheet/auth-sheet';
import { type Email, ForgotPassEmailFormComponent, ForgotPassEmailFormRules } from './forgot-pass-email-form';
import { ForgotPassFormComponent, ForgotPassFormRules, type PasswordReset } from './forgot-pass-form';

/** Step 0 has a code sent to an e-mail address, step 1 sets a new password with it. */
@Component({
  selector: 'page-forgot-pass',
  imports: [
    AuthSheetComponent,
    ForgotPassEmailFormComponent,
    ForgotPassFormComponent,
    IonButton,
    PageHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './forgot-pass.html',
})
export default class ForgotPassPage {
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);

  /**
   * Moves to 1 after a code has been requested with success, and back to 0 through `back`.
   */
  protected readonly viewIndex = signal<0 | 1>(0);
  protected readonly emailForm = createForm(new ForgotPassEmailFormRules());
  protected readonly form = createForm(new ForgotPassFormRules());
  protected readonly emailReadyForSubmit = signal(false);
  protected readonly readyForSubmit = signal(false);

  protected onSendEmail({ status }: FormPayload<Email>): void {
    if (status === 'VALID') this.sendCode(() => this.viewIndex.set(1));
  }

  /**
   * A new code makes the old entry useless, so the whole second form is emptied once the request
   * has succeeded. If it fails, the typed values stay.
   */
  protected resendCode(): void {
    this.sendCode(() => this.form.formGroup.reset({ code: '', password: '', conf_password: '' }));
  }

  /**
   * The confirmation has done its work in the form and is left out of the request. The address is
   * read from the first form at this moment.
   */
  protected onSubmit({ data: { code, password }, status }: FormPayload<PasswordReset>): void {
    if (status !== 'VALID') return;
    const reset = this.userService.resetUserPassword(code, password, this.email);
    this.run(reset.pipe(tap(() => void this.navCtrl.dismiss())));
  }

  protected back(): void {
    this.viewIndex.set(0);
  }

  /**
   * Read anew on each use, so there is no copy that could differ from the e-mail form.
   */
  private get email(): string {
    return this.emailForm.formGroup.controls.email.value;
  }

  /**
   * `then` runs on an emitted value, not on an error, so a failed request neither changes the step
   * nor clears the form.
   */
  private sendCode(then: () => void): void {
    this.run(this.userService.createResetPassword(this.email).pipe(tap(then)));
  }
}
