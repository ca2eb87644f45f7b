/*
 * Collects an e-mail address in a form of one field, lets the referral modal follow, and closes
 * with both results in one object. The caller gets its answer only after the second modal has
 * closed.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';

/** Asks for the e-mail address that a provider didn't tell, then for a referral code. */
@Component({
  selector: 'page-social-login-disclaimer',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    PageHeaderComponent,
    ReactiveFormsModule,
    TextInputComponent,
    TranslatePipe,
  ],
  templateUrl: './social-login-disclaimer.html',
})
export default class SocialLoginDisclaimerPage {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);

  /**
   * With the non-nullable builder a reset returns to '' instead of null, so the address is always
   * a string.
   */
  protected readonly formGroup = inject(NonNullableFormBuilder).group({
    email: ['', [Validators.required, Validators.email]],
  });
  /**
   * `statusChanges` doesn't tell the present status on subscribing. The initial value does:
   * INVALID, as the empty address fails `required`.
   */
  protected readonly status = toSignal(this.formGroup.statusChanges, { initialValue: this.formGroup.status });

  protected async submit(): Promise<void> {
    const data = await this.modalCtrl.open(Page.Auth.Referral);
    // The modal's data is spread last, so its keys win over the two before it. If it closes
    // without data, spreading undefined adds nothing and just `submitted` and `emailValue` remain.
    await this.navCtrl.dismiss({ submitted: true, emailValue: this.formGroup.getRawValue().email, ...data });
  }
}
