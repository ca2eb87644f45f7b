/*
 * Asks for a referral code and has the service check it before the page closes. The form reports
 * its status to enable the button in the footer, and that button submits the form through its
 * template reference. An accepted code is returned as the result of the dismissal, while going on
 * without one dismisses with no result. The caller can tell the two apart by that value.
 */
import { Component, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { catchError, tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { ReferralService } from '../../../providers/people/referral-service';
import { type ReferralCode, ReferralFormComponent, ReferralFormRules } from './referral-form';

/** Gives back a code that the service accepted, or nothing. */
@Component({
  selector: 'page-referral-auth',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, ReferralFormComponent],
  template: `
    <qirana-page-header title="Kode Referral" leave="none" />
    <ion-content class="ion-padding">
      <app-referral-form
        #referralForm
        [form]="form"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="handleSubmit($event)"
      />
      <ion-button fill="clear" expand="block" (click)="dismiss()">Lanjutkan Tanpa Kode Referral</ion-button>
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button color="secondary" expand="block" [disabled]="!readyForSubmit()" (click)="referralForm.submit()">
          Lanjutkan
        </ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class ReferralAuthPage {
  private readonly myLoading = inject(MyLoading);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly referralService = inject(ReferralService);
  private readonly run = runUntilDestroyed(this);

  protected readonly form = createForm(new ReferralFormRules());
  /**
   * False at first, since the required code starts empty.
   */
  protected readonly readyForSubmit = signal(false);

  /**
   * The order of the operators matters. An error from the check goes to the toast handler first,
   * and `tap` sees only what comes out of it. Any value emitted by that handler would count as an
   * accepted code and close the page with it. The object passed to `dismiss` is the form's value,
   * such as { referral_code: 'ABC' }.
   */
  protected handleSubmit({ data, status }: FormPayload<ReferralCode>): void {
    if (status !== 'VALID') return;
    const check = this.referralService.checkReferralCode(data.referral_code).pipe(
      catchError(this.notificator.errorHandlerToast({ field: 'message' })),
      tap(() => void this.navCtrl.dismiss(data)),
    );
    // The loading wrapper goes around the finished chain, so the error handling and the dismissal
    // lie inside it.
    this.run(this.myLoading.wrap(check));
  }

  /**
   * Skips the check and ignores what was typed, so an invalid or half-typed code does not hold the
   * user back.
   */
  protected dismiss(): void {
    void this.navCtrl.dismiss();
  }
}
