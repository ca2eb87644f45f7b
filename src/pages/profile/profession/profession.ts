/*
 * Shows the profession form and saves it as one part of the lender's profile. The stored user
 * fills the form, the form's validity and the lock decide whether the button is ready, and a
 * submitted form goes through the inherited submit, which calls back into isLocked and save and
 * leaves the page after success.
 */
import { Component } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { StoredForm } from '../../../components/form/stored-form';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { ProfessionFormComponent } from '../../../components/profile-form/profession-form/profession-form';
import {
  type JobForm,
  ProfessionFormRules,
  storedJob,
} from '../../../components/profile-form/profession-form/profession-form-rules';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { isProfileLocked } from '../../../models/people/lender-checks';
import { ProfilePage } from '../profile-page';

@Component({
  selector: 'page-profession',
  imports: [FormPageComponent, ProfessionFormComponent, TranslatePipe],
  template: `
    <qirana-form-page
      [title]="'profession.title' | translate"
      [button]="'common.button.submit' | translate"
      [ready]="readyForSubmit() && !isLocked()"
      (send)="fields.submit()"
    >
      <app-profession-form
        #fields
        [form]="stored.definition"
        [disabled]="disabled"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="submit($event)"
      />
    </qirana-form-page>
  `,
})
export default class ProfessionPage extends ProfilePage<JobForm> {
  protected readonly stored = new StoredForm(new ProfessionFormRules());
  /** As it was when the page was opened. */
  protected readonly disabled = isProfileLocked(this.myStorage.user?.investor);

  /**
   * The fields of this class are set once super() returns, so stored exists by the time the first
   * user arrives. Each later change of the stored user fills the form again.
   */
  constructor() {
    super();
    this.run(this.user$.pipe(tap((user) => this.stored.fill(storedJob(user)))));
  }

  /**
   * Fixed for the life of the page, unlike the form's contents, which follow the user.
   */
  protected isLocked(): boolean {
    return this.disabled;
  }

  protected save(job: JobForm): Observable<unknown> {
    return this.investorService.updateJob(job);
  }
}
