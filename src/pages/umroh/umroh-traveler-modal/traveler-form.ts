/*
 * Draws the boxes for one traveler and ties them to the form group that comes in through `form()`.
 * The group, the current value and the submit handling come from `FormBase`; this class adds the
 * passport number alone. That number is a two-way model owned by the parent and not a control of
 * the group, so the parent has to bind it and has to check it by itself.
 */
import { Component, model } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { DateInputComponent } from '../../../components/form/date-input/date-input';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { MobileInputComponent } from '../../../components/form/mobile-input/mobile-input';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import type { TravelerForm } from './traveler-form-rules';
import { TravelerTitleInputComponent } from './traveler-title-input';

/**
 * The passport box exists while `have_passport` is ticked and writes each input straight to the
 * model. The group's status therefore stays VALID with an empty number, although the box already
 * shows its error, which appears at once and doesn't wait for a first touch. Unticking removes the
 * box but not the number, so ticking again brings it back. The hidden submit button is there for
 * the Enter key: a browser needs one to submit a form with several fields.
 */
@Component({
  selector: 'app-umroh-traveler-form',
  imports: [
    DateInputComponent,
    FormItemComponent,
    FormRulesDirective,
    MobileInputComponent,
    ReactiveFormsModule,
    TextInputComponent,
    TranslatePipe,
    TravelerTitleInputComponent,
  ],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" (ngSubmit)="onSubmit()">
      <app-form-item [label]="'common.profile.title' | translate">
        <traveler-title-input formControlName="title" />
      </app-form-item>
      <app-form-item [label]="'common.profile.name' | translate">
        <app-text-input formControlName="name" autocomplete="name" />
      </app-form-item>
      <app-form-item [label]="'common.profile.mobile' | translate">
        <app-mobile-input formControlName="mobile" />
      </app-form-item>
      <app-form-item [label]="'common.profile.email' | translate">
        <app-text-input formControlName="email" type="email" autocomplete="email" />
      </app-form-item>
      <app-form-item [label]="'common.profile.bod' | translate">
        <app-date-input formControlName="bod" />
      </app-form-item>
      <label class="tick">
        <input type="checkbox" formControlName="have_passport" />
        Sudah memiliki paspor
      </label>
      @if (value().have_passport) {
        <div class="form-group-item" [class.has-error]="!passportNumber()">
          <label for="passport">Nomor Paspor</label>
          <div class="input-box">
            <input
              #passport
              id="passport"
              maxlength="8"
              autocomplete="off"
              autocapitalize="characters"
              aria-describedby="passport-error"
              [value]="passportNumber()"
              (input)="passportNumber.set(passport.value)"
            />
          </div>
          <small id="passport-error" class="text-danger">
            {{ passportNumber() ? '' : 'Nomor paspor tidak boleh kosong' }}
          </small>
        </div>
      }
      <button type="submit" hidden></button>
    </form>
  `,
  host: { style: 'display: block' },
})
export class UmrohTravelerFormComponent extends FormBase<TravelerForm> {
  /** Stays when the box is unticked. */
  readonly passportNumber = model.required<string>();
}
