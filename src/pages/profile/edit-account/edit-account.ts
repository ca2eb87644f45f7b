/*
 * Edits the bank account kept with the user. Each user from the stream fills the form, and the
 * investor taken from the same stream decides two locks, one for the fields and one for saving, so
 * the fields may be open while the button is shut. The button submits the form component, whose
 * event goes to the inherited submit.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Observable, map, tap } from 'rxjs';
import { StoredForm } from '../../../components/form/stored-form';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { UpdateAccountFormComponent } from '../../../components/profile-form/update-account-form/update-account-form';
import {
  type AccountForm,
  UpdateAccountFormRules,
  storedAccount,
} from '../../../components/profile-form/update-account-form/update-account-form-rules';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { isIdentityFixed, isProfileLocked } from '../../../models/people/lender-checks';
import { UserService } from '../../../providers/people/user-service';
import { ProfilePage } from '../profile-page';

/** The bank account that withdrawals are paid to. */
@Component({
  selector: 'page-edit-account',
  imports: [FormPageComponent, TranslatePipe, UpdateAccountFormComponent],
  template: `
    <qirana-form-page
      [title]="'update-account.title' | translate"
      [button]="'common.button.submit' | translate"
      [ready]="readyForSubmit() && !isLocked()"
      (send)="fields.submit()"
    >
      <app-update-account-form
        #fields
        [form]="stored.definition"
        [disabled]="disabled()"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="submit($event)"
      />
    </qirana-form-page>
  `,
})
export default class EditAccountPage extends ProfilePage<AccountForm> {
  private readonly userService = inject(UserService);

  protected readonly stored = new StoredForm(new UpdateAccountFormRules());
  /**
   * Undefined before the first user comes. As a signal it lets both locks follow later changes of
   * the investor.
   */
  private readonly investor = toSignal(this.user$.pipe(map(({ investor }) => investor)));
  /**
   * Closes the fields only; the button asks isLocked().
   */
  protected readonly disabled = computed(() => isProfileLocked(this.investor()));

  constructor() {
    super();
    // A later user fills the form again: fields that were typed in keep their text, and the others
    // take the new values, as locks.spec.ts checks.
    this.run(this.user$.pipe(tap((user) => this.stored.fill(storedAccount(user)))));
  }

  /** Stricter than the fields' lock. */
  protected isLocked(): boolean {
    // An unverified but registered lender can type yet not save. The method reads a signal, so the
    // template that calls it follows changes.
    return isIdentityFixed(this.investor());
  }

  protected save(account: AccountForm): Observable<unknown> {
    // The account lies on the user, beside the investor and not in it, so this goes to the user
    // service.
    return this.userService.updateBankAccount(account);
  }
}
