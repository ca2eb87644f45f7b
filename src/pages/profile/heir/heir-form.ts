/*
 * Defines the heir's form: the rules with their messages, the conversion of a stored user into
 * form values, and the component that draws the fields. A page makes a definition from the rules,
 * fills it with the converted values and hands it to the component, which reports validity and
 * submitted values back.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { MobileInputComponent } from '../../../components/form/mobile-input/mobile-input';
import type { Id } from '../../../components/form/picked-input/picked-input';
import { RelationshipInputComponent } from '../../../components/form/relationship-input/relationship-input';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { lengthMessages } from '../../../components/profile-form/length-messages';
import type { StoredUser } from '../../../models/base/stored-state';

/**
 * The keys are the control names. Types tie the rules and the conversion to them, but the template
 * repeats them as plain strings, so a renamed key must be renamed there by hand.
 */
export interface HeirForm {
  heir_mobile: string;
  heir_name: string;
  heir_address: string;
  relationship: Id;
}

export class HeirFormRules extends FormRules<HeirForm> {
  /**
   * Keyed by control and then by the validator's error. A validator added to a control needs its
   * message here.
   */
  readonly errorMessages: ErrorMessages<HeirForm> = {
    heir_mobile: { required: () => 'Nomor handphone ahli waris tidak boleh kosong', ...lengthMessages },
    heir_name: { required: () => 'Nama ahli waris tidak toleh kosong' },
    heir_address: { required: () => 'Alamat ahli waris tidak boleh kosong' },
    relationship: { required: () => 'Hubungan ahli waris tidak boleh kosong' },
  };

  /**
   * The empty texts are only the start; a page fills in the stored values afterwards.
   */
  getFormControls(): FormControls<HeirForm> {
    // The number needs 8 to 16 characters, and a space counts: 62 81290001122 has 14. The length
    // validators let an empty text pass, so it is required that rejects it.
    return {
      heir_mobile: ['', [Validators.required, Validators.minLength(8), Validators.maxLength(16)]],
      heir_name: ['', Validators.required],
      heir_address: ['', Validators.required],
      relationship: ['', Validators.required],
    };
  }
}

/**
 * A missing investor or a null field becomes an empty text, which the required rule then rejects,
 * so a user without an heir starts with an invalid form. The relationship is stored under
 * relationship_id but is called relationship in the form.
 */
export function storedHeir({ investor }: StoredUser): HeirForm {
  return {
    heir_mobile: investor?.heir_mobile ?? '',
    heir_name: investor?.heir_name ?? '',
    heir_address: investor?.heir_address ?? '',
    relationship: investor?.relationship_id ?? '',
  };
}

/**
 * Only draws the fields; the form and its submit handling come from the base class. The hidden
 * button lets Enter in a one-line field submit the form, because the visible button lies outside
 * it, in the page.
 */
@Component({
  selector: 'app-heir-form',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    MobileInputComponent,
    ReactiveFormsModule,
    RelationshipInputComponent,
    TextInputComponent,
    TranslatePipe,
  ],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <section class="form-section">
        <h2>Informasi</h2>
        <p>Data ahli waris kamu.</p>
        <app-form-item [label]="'common.profile.name' | translate">
          <app-text-input formControlName="heir_name" />
        </app-form-item>
        <app-form-item [label]="'common.profile.relationship' | translate">
          <app-relationship-input formControlName="relationship" />
        </app-form-item>
      </section>
      <section class="form-section">
        <h2>{{ 'common.info.contact' | translate }}</h2>
        <p>Data kontak ahli waris yang bisa dihubungi.</p>
        <app-form-item [label]="'common.profile.mobile' | translate">
          <app-mobile-input formControlName="heir_mobile" />
        </app-form-item>
        <app-form-item [label]="'common.profile.address' | translate">
          <app-text-input formControlName="heir_address" type="textarea" />
        </app-form-item>
      </section>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class HeirFormComponent extends FormBase<HeirForm> {}
