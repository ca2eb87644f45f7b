/*
 * Edits the heir of the current user. The user stream fills the form, the form component reports
 * whether it is valid, and submitted values reach save through the inherited submit. With no lock,
 * validity alone opens the button.
 */
import { Component } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { StoredForm } from '../../../components/form/stored-form';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { ProfilePage } from '../profile-page';
import { type HeirForm, HeirFormComponent, HeirFormRules, storedHeir } from './heir-form';

/** Who inherits the account. It can change whatever the reviewers have said. */
@Component({
  selector: 'page-heir',
  imports: [FormPageComponent, HeirFormComponent, TranslatePipe],
  template: `
    <qirana-form-page
      [title]="'common.heir' | translate"
      [button]="'common.button.submit' | translate"
      [ready]="readyForSubmit()"
      (send)="fields.submit()"
    >
      <app-heir-form
        #fields
        [form]="stored.definition"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="submit($event)"
      />
    </qirana-form-page>
  `,
})
export default class HeirPage extends ProfilePage<HeirForm> {
  protected readonly stored = new StoredForm(new HeirFormRules());

  constructor() {
    super();
    // Must follow super() and the field initializers, because a user that comes at once needs the
    // form to be there.
    this.run(this.user$.pipe(tap((user) => this.stored.fill(storedHeir(user)))));
  }

  /**
   * Holds for verified and registered lenders too, whose other profile pages are locked.
   */
  protected isLocked(): boolean {
    return false;
  }

  protected save(heir: HeirForm): Observable<unknown> {
    // A call of its own, while the profile and the addresses share update.
    return this.investorService.updateHeir(heir);
  }
}
