import { ChangeDetectionStrategy, Component } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { createForm } from '../../../components/form/form-base';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { ProfilePage } from '../profile-page';
import { type HeirForm, HeirFormComponent, HeirFormRules, storedHeir } from './heir-form';

/** Who inherits the account. It can change whatever the reviewers have said. */
@Component({
  selector: 'page-heir',
  imports: [FormPageComponent, HeirFormComponent, TranslatePipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: `
    <qirana-form-page
      [title]="'common.heir' | translate"
      [button]="'common.button.submit' | translate"
      [ready]="readyForSubmit()"
      (send)="fields.submit()"
    >
      <app-heir-form
        #fields
        [form]="form"
        (valueChanges)="readyForSubmit.set($event.status === 'VALID')"
        (submitted)="submit($event)"
      />
    </qirana-form-page>
  `,
})
export default class HeirPage extends ProfilePage<HeirForm> {
  protected readonly form = createForm(new HeirFormRules());

  constructor() {
    super();
    this.run(this.user$.pipe(tap((user) => this.form.formGroup.reset(storedHeir(user)))));
  }

  protected save(heir: HeirForm): Observable<unknown> {
    return this.investorService.updateHeir(heir);
  }
}
