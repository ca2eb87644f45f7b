import type { AbstractControl, ValidatorFn } from '@angular/forms';

/** Validators that look at another field of the same form. Each serves one control. */
export const FormValidators = {
  /** The same value as in the other field, whichever of the two is changed last. */
  matchValidator(name: string): ValidatorFn {
    let other: AbstractControl | null = null;
    return (control) => {
      if (!control.parent) return null;
      if (!other) {
        other = control.parent.get(name);
        if (!other) throw new Error('matchValidator(): other control is not found in parent group');
        other.valueChanges.subscribe(() => control.updateValueAndValidity());
      }
      return control.value === other.value ? null : { match: true };
    };
  },
};
