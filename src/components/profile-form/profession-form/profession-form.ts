/*
 * Shows the questions about a user's work and income, and changes them to suit the profession
 * chosen. The profession input reports a Profession; its two flags go into signals, which the
 * template reads to show or hide the employer and sector fields, and into the validators of the
 * matching controls. What is on the screen and what is required thus come from the same flags and
 * have to change together. The answers themselves live in the form group that comes in through
 * form().
 */
import { Component, booleanAttribute, input, signal } from '@angular/core';
import { type FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import type { Profession } from '../../../models/reference/list-entry';
import { FinancialSourceInputComponent } from '../../form/financial-source-input/financial-source-input';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { IncomeInputComponent } from '../../form/income-input/income-input';
import { JobSectorInputComponent } from '../../form/job-sector-input/job-sector-input';
import { ProfessionInputComponent } from '../../form/profession-input/profession-input';
import { TextInputComponent } from '../../form/text-input/text-input';
import { TranslatePipe } from '../../pipes/translate-pipe';
import type { JobForm } from './profession-form-rules';

/** The profession decides what else is asked. */
@Component({
  selector: 'app-profession-form',
  imports: [
    FinancialSourceInputComponent,
    FormItemComponent,
    FormRulesDirective,
    IncomeInputComponent,
    JobSectorInputComponent,
    ProfessionInputComponent,
    ReactiveFormsModule,
    TextInputComponent,
    TranslatePipe,
  ],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" [disabled]="disabled()" (ngSubmit)="onSubmit()">
      <app-form-item [label]="'common.profile.profession' | translate">
        <app-profession-input formControlName="profession" (changed)="onProfessionChanged($event)" />
      </app-form-item>
      @if (isSector()) {
        <app-form-item [label]="'common.profile.job-sector' | translate">
          <app-job-sector-input formControlName="job_sector" />
        </app-form-item>
      }
      @if (isInstitution()) {
        <app-form-item label="Nama Perusahaan/Instansi">
          <app-text-input formControlName="company_name" autocomplete="organization" />
        </app-form-item>
        <app-form-item [label]="'common.profile.address' | translate">
          <app-text-input formControlName="company_address" type="textarea" />
        </app-form-item>
      }
      <app-form-item [label]="'common.profile.income' | translate">
        <app-income-input formControlName="income" />
      </app-form-item>
      <app-form-item [label]="'common.profile.financial-source' | translate">
        <app-financial-source-input formControlName="financial_source" />
      </app-form-item>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class ProfessionFormComponent extends FormBase<JobForm> {
  /**
   * With booleanAttribute a bare `disabled` attribute counts as true and the string "false" as
   * false.
   */
  readonly disabled = input(false, { transform: booleanAttribute });

  /** Until a profession is known the employer may be told, and need not. */
  protected readonly isInstitution = signal(true);
  protected readonly isSector = signal(false);

  /**
   * With institution false and sector true, for example, the two company fields vanish and are
   * emptied, while the job sector appears and becomes required. Going from one institution to
   * another keeps the employer already typed.
   */
  onProfessionChanged({ institution, sector }: Profession): void {
    const { company_name, company_address, job_sector } = this.form().formGroup.controls;
    this.isInstitution.set(institution);
    this.isSector.set(sector);
    this.ask(company_name, institution);
    this.ask(company_address, institution);
    this.ask(job_sector, sector);
  }

  /** A hidden field still counts, so it must be empty and free. */
  private ask(control: FormControl, isAsked: boolean): void {
    // What was typed is lost here: returning to a profession that asks for it shows an empty
    // field. The reset also makes the control pristine and untouched.
    if (!isAsked) control.reset('');
    // This replaces whatever synchronous validators the control had, so a further rule given to
    // one of these controls elsewhere would be dropped here.
    control.setValidators(isAsked ? Validators.required : null);
    // Changing validators doesn't check the value again. Without this call a field just hidden
    // could keep the whole form invalid with its old `required` error.
    control.updateValueAndValidity();
  }
}
