/*
 * Lets a signed-in lender replace the password and then goes back to the page before. The form
 * component reports its status on each change, which switches the page's button on or off, and the
 * button in turn calls `submit()` on the form. The submitted value comes back through `onSubmit`,
 * which passes it to the service and pops the page once the service has answered.
 */
import { Component, inject, signal } from '@angular/core';
import { tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { InvestorService } from '../../../providers/people/investor-service';
import { ChangePassFormComponent, ChangePassFormRules, type ConfirmedPasswordChange } from './change-pass-form';

@Component({
  selector: 'page-change-pass',
  imports: [ChangePassFormComponent, FormPageComponent, TranslatePipe],
  template: `
    <qirana-form-page
      [title]="'change-pass.title' | translate"
      [button]="'change-pass.submit' | translate"
      [ready]="readyForSubmit()"
      (send)="changePassForm.submit()"
    >
      <app-change-pass-form
        #changePassForm
        [form]="form"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="onSubmit($event)"
      />
    </qirana-form-page>
  `,
})
export default class ChangePassPage {
  private readonly investorService = inject(InvestorService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);

  protected readonly form = createForm(new ChangePassFormRules());
  /**
   * Starts as false because the three required fields start empty.
   */
  protected readonly readyForSubmit = signal(false);

  /**
   * Ionic can keep a page alive when another one is pushed over it, so leaving is handled here and
   * not left to the destruction of the page.
   */
  ionViewDidLeave(): void {
    this.subscriber.flush(this);
  }

  /**
   * Enter in the form gets here without the page's button, so the status is checked again. The pop
   * hangs on an emitted value: a change that ends in an error leaves the page open with what was
   * typed.
   */
  protected onSubmit({ data, status }: FormPayload<ConfirmedPasswordChange>): void {
    if (status !== 'VALID') return;
    const change = this.investorService.changePassword(data);
    this.run(change.pipe(tap(() => void this.navCtrl.pop())));
  }
}
