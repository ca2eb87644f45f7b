/*
 * Signs up a new account and then goes to the home tab. The button in the footer lies outside the
 * form, so it calls submit() on the form component, whose `submitted` event brings the data back
 * to the page. From there the request goes straight to registration, or first through a check of
 * the referral code. The page owns the form, and the form's events keep the button's state up to
 * date.
 */
import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { catchError, mergeMap, tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { InvestorService, type Registration } from '../../../providers/people/investor-service';
import { ReferralService } from '../../../providers/people/referral-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { RegisterFormComponent, RegisterFormRules } from './register-form';

@Component({
  selector: 'page-register',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, RegisterFormComponent, TranslatePipe],
  template: `
    <qirana-page-header [logo]="true" />
    <ion-content class="ion-padding">
      <h1>{{ 'menu.Register' | translate }}</h1>
      <p class="text-muted">Lengkapi informasi mengenai akun dan kontak yang bisa dihubungi.</p>
      <app-register-form
        #registerForm
        [form]="form"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="submit($event)"
      />
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button color="secondary" expand="block" [disabled]="!readyForSubmit()" (click)="registerForm.submit()">
          {{ 'common.button.submit' | translate }}
        </ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class RegisterPage {
  private readonly investorService = inject(InvestorService);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly referralService = inject(ReferralService);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);

  protected readonly form = createForm(new RegisterFormRules());
  /**
   * False until the form first reports VALID, so the button starts disabled.
   */
  protected readonly readyForSubmit = signal(false);

  /**
   * Bound to leaving the view, which in Ionic can happen while the page stays alive beneath
   * another one.
   */
  ionViewDidLeave(): void {
    this.subscriber.flush(this);
  }

  protected submit({ data, status }: FormPayload<Registration>): void {
    // The disabled button isn't the only way to submit a form, so the status is checked again
    // here.
    if (status !== 'VALID') return;
    const { client } = this.myStorage;
    // `client_id` is left out altogether when no client is stored, rather than sent empty. The
    // copy keeps the form's own data unchanged.
    const body = client ? { ...data, client_id: client } : data;
    // The field starts as '', which is falsy, so a form without a code skips the check.
    const signUp = data.referral_code ? this.registerInvited(body) : this.investorService.register(body);
    // The account is signed in by now, so the home tab is its first page.
    this.run(signUp.pipe(tap(() => void this.navCtrl.toTab())));
  }

  /** Nobody is registered with a code that the service refuses. */
  private registerInvited(body: Registration) {
    // One wrap spans both requests, so they count as a single piece of loading. `catchError`
    // stands before `mergeMap` and therefore handles only a failed check; an error from register()
    // passes it by and goes to the subscriber.
    return this.myLoading.wrap(
      this.referralService.checkReferralCode(body.referral_code).pipe(
        catchError(this.notificator.errorHandlerToast({ field: 'message' })),
        mergeMap(() => this.investorService.register(body)),
      ),
    );
  }
}
