/*
 * Edits a bank account and asks for a relationship only when the account is another person's. No
 * separate flag records that: isOtherAccount is worked out from the relationship's value and from
 * whether the control is required. The tick box shows this result, and a click on it goes through
 * changeOtherAccount, which alters the control and so leads back to a new result.
 */
import { Component, booleanAttribute, computed, input } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { BankInputComponent } from '../../form/bank-input/bank-input';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { RelationshipInputComponent } from '../../form/relationship-input/relationship-input';
import { TextInputComponent } from '../../form/text-input/text-input';
import { TranslatePipe } from '../../pipes/translate-pipe';
import type { AccountForm } from './update-account-form-rules';

@Component({
  selector: 'app-update-account-form',
  imports: [
    BankInputComponent,
    FormItemComponent,
    FormRulesDirective,
    ReactiveFormsModule,
    RelationshipInputComponent,
    TextInputComponent,
    TranslatePipe,
  ],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules" [disabled]="disabled()" (ngSubmit)="onSubmit()">
      <app-form-item [label]="'common.account.name' | translate">
        <app-text-input formControlName="account_name" autocomplete="name" />
      </app-form-item>
      <app-form-item [label]="'common.account.number' | translate">
        <app-text-input formControlName="account_number" type="tel" />
      </app-form-item>
      <app-form-item [label]="'common.profile.bank.name' | translate">
        <app-bank-input #bank formControlName="bank" (click)="bank.showAlert()" />
      </app-form-item>
      <app-form-item [label]="'common.profile.branch' | translate">
        <app-text-input formControlName="bank_branch" />
      </app-form-item>
      <label class="tick">
        <input
          #other
          type="checkbox"
          [checked]="isOtherAccount()"
          [disabled]="disabled()"
          (change)="changeOtherAccount(other.checked)"
        />
        {{ 'update-account-form.heir-checkbox' | translate }}
      </label>
      @if (isOtherAccount()) {
        <app-form-item [label]="'common.profile.relationship' | translate">
          <app-relationship-input formControlName="relationship" />
        </app-form-item>
      }
      <p class="text-small color-warning">{{ 'update-account-form.disclaimer' | translate }}</p>
      <button type="submit" hidden></button>
    </form>
  `,
})
export class UpdateAccountFormComponent extends FormBase<AccountForm> {
  readonly disabled = input(false, { transform: booleanAttribute });

  /**
   * A stored relationship of 2 ticks the box at once, though nothing made it required. With '' or
   * null the box is ticked only while the `required` validator is there.
   */
  protected readonly isOtherAccount = computed(() => {
    // Validators aren't signals, so adding one doesn't make this run again; reading value() is
    // what brings it up to date after a change to the control.
    const { relationship } = this.value();
    // An array counts as an answer only from two entries on.
    const isKnown = Array.isArray(relationship) ? relationship.length > 1 : !!relationship;
    // hasValidator compares by reference, so it finds exactly the Validators.required that
    // changeOtherAccount sets.
    return isKnown || this.form().formGroup.controls.relationship.hasValidator(Validators.required);
  });

  /** Whoever says that the account is another's must say whose; a stored account needn't. */
  changeOtherAccount(isOther: boolean): void {
    const { relationship } = this.form().formGroup.controls;
    // This must come before setValue, which checks the value against the new validators and
    // announces the change on which isOtherAccount depends.
    relationship.setValidators(isOther ? Validators.required : null);
    // Ticking sets the same value again just for that check and announcement. Unticking writes
    // null, since a relationship left behind would tick the box again and be kept in the form.
    relationship.setValue(isOther ? relationship.value : null);
  }
}
