import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { IdentityInputComponent } from '../../../components/form/identity-input/identity-input';
import { OptionInputComponent, optionsOf } from '../../../components/form/option-input/option-input';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { participantTitles } from '../../../models/hajj/participant-title';
import { EditForm } from '../edit-form/edit-form';
import { regionsOf } from '../region-cascade/region-cascade';
import { RegionFieldsComponent } from '../region-fields/region-fields';
import type { ParticipantForm } from './participant-form-rules';

/** Who goes on the pilgrimage. */
@Component({
  selector: 'app-hajj-edit-participant-data-form',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    IdentityInputComponent,
    OptionInputComponent,
    ReactiveFormsModule,
    RegionFieldsComponent,
    TextInputComponent,
  ],
  template: `
    <form
      class="starred"
      [formGroup]="form().formGroup"
      [rules]="form().rules"
      [disabled]="disabled()"
      (ngSubmit)="onSubmit()"
    >
      <div class="form-row short-first">
        <app-form-item label="Sapaan"><app-option-input formControlName="title" [data]="titles" /></app-form-item>
        <app-form-item label="Nama"><app-text-input formControlName="name" /></app-form-item>
      </div>
      <app-form-item label="No. KTP"><app-identity-input formControlName="identity_number" /></app-form-item>
      <app-form-item label="Alamat"><app-text-input type="textarea" formControlName="address" /></app-form-item>
      <hajj-region-fields [cascade]="cascade" [contact]="hajjFinancing()?.financing">
        <app-form-item label="RT"><app-text-input type="number" formControlName="rt" /></app-form-item>
        <app-form-item label="RW"><app-text-input type="number" formControlName="rw" /></app-form-item>
      </hajj-region-fields>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class HajjEditParticipantDataFormComponent extends EditForm<ParticipantForm> {
  protected readonly titles = optionsOf(participantTitles);
  readonly cascade = this.createCascade({ control: (level) => this.form().formGroup.controls[level] });

  protected start(financing: ApplicantFinancing): void {
    const postalCode = financing.participant_postal_code;
    if (!postalCode) return;
    this.form().formGroup.reset({
      title: financing.participant_title,
      name: financing.participant_name,
      identity_number: financing.participant_identity_number,
      address: financing.participant_address,
      rt: financing.participant_rt,
      rw: financing.participant_rw,
    });
    this.cascade.hold({ ...regionsOf(postalCode.village), postal_code: postalCode });
    this.cascade.check('city');
    this.cascade.check('sub_district');
    this.cascade.check('village');
  }
}
