/*
 * Edits the lender's own details. The user stream fills the form, the form component reports
 * whether it is valid, and submitted values go through the inherited submit to save. One lock
 * serves the fields and the button alike; it is read once from storage and not from the stream.
 */
import { Component } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { StoredForm } from '../../../components/form/stored-form';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { UpdateProfileFormComponent } from '../../../components/profile-form/update-profile-form/update-profile-form';
import {
  type ProfileForm,
  UpdateProfileFormRules,
  storedProfile,
} from '../../../components/profile-form/update-profile-form/update-profile-form-rules';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { isProfileLocked } from '../../../models/people/lender-checks';
import { ProfilePage } from '../profile-page';

@Component({
  selector: 'page-edit-profile',
  imports: [FormPageComponent, TranslatePipe, UpdateProfileFormComponent],
  template: `
    <qirana-form-page
      [title]="'edit-profile.title' | translate"
      [button]="'common.button.submit' | translate"
      [ready]="readyForSubmit() && !isLocked()"
      (send)="fields.submit()"
    >
      <app-update-profile-form
        #fields
        [form]="stored.definition"
        [disabled]="disabled"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="submit($event)"
      />
    </qirana-form-page>
  `,
})
export default class EditProfilePage extends ProfilePage<ProfileForm> {
  /**
   * Made in a field initializer, so it exists before the constructor's body subscribes to the
   * stream that fills it.
   */
  protected readonly stored = new StoredForm(new UpdateProfileFormRules());
  /** As it was when the page was opened. */
  protected readonly disabled = isProfileLocked(this.myStorage.user?.investor);

  constructor() {
    super();
    // Runs for each user that comes while the page is open, but leaves the lock alone: a changed
    // status counts only when the page is created again.
    this.run(this.user$.pipe(tap((user) => this.stored.fill(storedProfile(user)))));
  }

  /**
   * A fixed value, so the template and the check before saving agree for as long as the page
   * lives.
   */
  protected isLocked(): boolean {
    return this.disabled;
  }

  protected save(profile: ProfileForm): Observable<unknown> {
    // The same call that the address page makes, with other fields of the investor.
    return this.investorService.update(profile);
  }
}
