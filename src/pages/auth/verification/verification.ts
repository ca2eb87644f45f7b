/*
 * Takes an activation code and has the user service activate the account with it, or sends a new
 * code on request. The page closes in two ways: after a successful activation, still signed in, or
 * by giving up, which signs the user out first.
 */
import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import close from 'icons/close.svg';
import mailOpenOutline from 'icons/mail-open-outline.svg';
import { tap } from 'rxjs';
import { VerificationInputComponent } from '../../../components/form/verification-input/verification-input';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { AuthService } from '../../../providers/people/auth-service';
import { UserService } from '../../../providers/people/user-service';

/** Opened for everybody whose account isn't active: the code from the e-mail, or signed out again. */
@Component({
  selector: 'page-verification',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    QiranaIconComponent,
    IonToolbar,
    PageHeaderComponent,
    TranslatePipe,
    VerificationInputComponent,
  ],
  templateUrl: './verification.html',
  styleUrl: './verification.css',
})
export default class VerificationPage {
  private readonly authService = inject(AuthService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);

  /**
   * Holds what has been entered so far; submit() reads it at the moment of the call.
   */
  protected readonly code = signal('');

  /**
   * The icons are registered by name before the template is drawn and asks for them.
   */
  constructor() {
    addIcons({ close, mailOpenOutline });
  }

  protected submit(): void {
    // Closing hangs on the answer: if the service refuses the code, `tap` isn't reached and the
    // page stays open for another try.
    const activation = this.userService.activateUser(this.code());
    this.run(activation.pipe(tap(() => void this.navCtrl.dismiss())));
  }

  /**
   * Leaves the page open and the entered code as it is.
   */
  protected resendCode(): void {
    this.run(this.userService.createUserActivation());
  }

  protected dismiss(): void {
    // Comes before closing, so that whoever opened the page finds the user signed out already.
    this.authService.logout();
    void this.navCtrl.dismiss();
  }
}
