import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Observable, map, tap } from 'rxjs';
import { createForm } from '../../../components/form/form-base';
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
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <qirana-form-page
      [title]="'update-account.title' | translate"
      [button]="'common.button.submit' | translate"
      [ready]="readyForSubmit() && !fixed()"
      (send)="fields.submit()"
    >
      <app-update-account-form
        #fields
        [form]="form"
        [disabled]="disabled()"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="submit($event)"
      />
    </qirana-form-page>
  `,
})
export default class EditAccountPage extends ProfilePage<AccountForm> {
  private readonly userService = inject(UserService);

  protected readonly form = createForm(new UpdateAccountFormRules());
  private readonly investor = toSignal(this.user$.pipe(map(({ investor }) => investor)));
  protected readonly disabled = computed(() => isProfileLocked(this.investor()));
  /** Stricter than the fields' lock. */
  protected readonly fixed = computed(() => isIdentityFixed(this.investor()));

  constructor() {
    super();
    this.run(this.user$.pipe(tap((user) => this.form.formGroup.reset(storedAccount(user)))));
  }

  protected save(account: AccountForm): Observable<unknown> {
    return this.userService.updateBankAccount(account);
  }
}
