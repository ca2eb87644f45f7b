/*
 * Signs a user in and then leads on to where the sign-in was asked for. A valid form goes to the
 * auth service, and its answer starts `leave`, which picks the destination from the page's inputs
 * and loads the cart afterwards. The ways to a forgotten password and to registration start here
 * as well.
 */
import { Component, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import type { SignInPayload } from '../../../providers/navigation/page-params';
import { AuthService, type Credentials } from '../../../providers/people/auth-service';
import { SignInReturn } from '../../../providers/people/sign-in-return';
import { AuthSheetComponent } from '../auth-sheet/auth-sheet';
import { LoginFormComponent, LoginFormRules } from './login-form';

@Component({
  selector: 'page-login',
  imports: [AuthSheetComponent, IonButton, LoginFormComponent, PageHeaderComponent, TranslatePipe],
  templateUrl: './login.html',
  styles: `
    .sign-up {
      margin-top: var(--space-5);
    }
  `,
})
export default class LoginPage {
  private readonly authService = inject(AuthService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly signInReturn = inject(SignInReturn);
  private readonly subscriber = inject(SubscriberProvider);

  /**
   * Handed on unchanged to SignInReturn after the sign-in, unless the page stands in for a tab.
   */
  readonly payload = input<SignInPayload>();
  /** A tab that showed the guest wall in its place; another one is chosen after the sign-in. */
  readonly tabable = input<boolean>();
  /**
   * Read only if `tabable` is true, as the tab to go to.
   */
  readonly tabIndex = input<number>();

  protected readonly form = createForm(new LoginFormRules());
  protected readonly readyForSubmit = signal(false);

  /**
   * Pushing the registration page also counts as leaving, though this page may stay alive beneath
   * it.
   */
  ionViewDidLeave(): void {
    this.subscriber.flush(this);
  }

  /**
   * The status is checked here because a submit can carry a form that is not valid. A refused
   * login that ends in an error does not reach `leave`, so the page stays.
   */
  protected onLogin({ data, status }: FormPayload<Credentials>): void {
    if (status !== 'VALID') return;
    this.run(this.authService.login(data).pipe(tap(() => void this.leave())));
  }

  /**
   * Opened as a modal, which fits the way the reset page closes itself with `dismiss`; the
   * registration below is pushed on the stack instead.
   */
  protected onForgotPass(): void {
    void this.modalCtrl.open(Page.ForgotPass);
  }

  protected onSignup(): void {
    void this.navCtrl.push(Page.Register);
  }

  /**
   * The cart is loaded after the navigation has finished, and not at all if that rejects. The
   * promise is not part of the stream given to `run`, so destroying this page during the
   * navigation does not stop the last step.
   */
  private async leave(): Promise<void> {
    if (this.tabable()) await this.navCtrl.toTab(this.tabIndex());
    else await this.signInReturn.fromLogin(this.navCtrl, this.payload());
    this.signInReturn.loadCart();
  }
}
