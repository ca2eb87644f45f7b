import type { AbstractControl, ValidationErrors, ValidatorFn } from '@angular/forms';

type Field = AbstractControl<unknown>;

/** Dates by their time, texts by their letters, and anything else as the number that it spells. */
const isLess = (one: unknown, other: unknown) => (one as number) < (other as number);

/** An empty value is the beginning of time. */
const toDate = (value: unknown) => new Date((value ?? 0) as string | number | Date);

function yesterday(): Date {
  const date = new Date();
  date.setDate(date.getDate() - 1);
  return date;
}

/** Serves the first field that it is run for. */
function single(check: (value: unknown) => ValidationErrors | null): ValidatorFn {
  let own: Field | undefined;
  return (control) => {
    own ??= control;
    return check(own.value);
  };
}

/** As `single`, beside another field of the same form: it looks again whenever that one changes. */
function paired(
  validator: string,
  name: string,
  check: (value: unknown, other: unknown) => ValidationErrors | null,
): ValidatorFn {
  let own: Field | undefined;
  let other: Field | null = null;
  let isLooking = false; // two fields that look at each other would never come to an end
  return (control) => {
    if (!control.parent) return null;
    if (!own) {
      own = control;
      other = control.parent.get(name);
      if (!other) throw new Error(`${validator}(): other control is not found in parent group`);
      other.valueChanges.subscribe(() => {
        if (isLooking) return;
        isLooking = true;
        control.updateValueAndValidity();
        isLooking = false;
      });
    }
    return other && check(own.value, other.value);
  };
}

/** Validators beside those of the framework. Each one that is made serves one field. */
export const FormValidators = {
  arrayMinLengthValidator: (minimum: number) =>
    single((list) => (((list as unknown[] | null)?.length ?? 0) < minimum ? { arrayminlength: minimum } : null)),

  /** Not later than the other field's date; tells its own. */
  dateAfterValidator: (name: string) =>
    paired('dateAfterValidator', name, (value, other) =>
      isLess(toDate(other), toDate(value)) ? { dateafter: toDate(value) } : null,
    ),

  /** Not later than the other field's date; tells that one. */
  dateBeforeValidator: (name: string) =>
    paired('dateBeforeValidator', name, (value, other) =>
      isLess(toDate(other), toDate(value)) ? { datebefore: toDate(other) } : null,
    ),

  /** Without a bound, that is the day before the form was first checked. */
  dateMaxValidator(latest?: Date | number) {
    let bound = latest;
    return single((value) => (isLess((bound ||= yesterday()), value) ? { datemax: new Date(bound) } : null));
  },

  /** As for `dateMaxValidator`. */
  dateMinValidator(earliest?: Date | number) {
    let bound = earliest;
    return single((value) => (isLess(value, (bound ||= yesterday())) ? { datemin: new Date(bound) } : null));
  },

  /** Not more than the other field. */
  lessWithValidator: (name: string) =>
    paired('lessWithValidator', name, (value, other) => (isLess(other, value) ? { lesswith: other } : null)),

  /** Not less than the other field. */
  moreWithValidator: (name: string) =>
    paired('moreWithValidator', name, (value, other) => (isLess(value, other) ? { morewith: other } : null)),

  /** The same value as in the other field, whichever of the two is changed last. */
  matchValidator: (name: string) =>
    paired('matchValidator', name, (value, other) => (value === other ? null : { match: true })),

  notMatchValidator: (name: string) =>
    paired('notMatchValidator', name, (value, other) => (value === other ? { notMatch: true } : null)),

  /** Needed once the other field holds something. An empty text is a value. */
  requiredIf: (name: string) =>
    paired('requiredIfValidator', name, (value, other) =>
      value == null && other != null ? { requiredif: true } : null,
    ),
};
