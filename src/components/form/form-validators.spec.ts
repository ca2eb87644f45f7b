/*
 * Tests the validators in two groups: those that compare a control with a sibling found by its
 * name, and those that judge a value by itself. After the tables come the behaviours that depend
 * on time or order: a default bound that stays put, a fresh check when the sibling changes, and an
 * unknown sibling that is told of once.
 */
import { FormControl, FormGroup, type ValidatorFn } from '@angular/forms';
import { FormValidators } from './form-validators';

const {
  arrayMinLengthValidator,
  dateAfterValidator,
  dateBeforeValidator,
  dateMaxValidator,
  dateMinValidator,
  lessWithValidator,
  matchValidator,
  moreWithValidator,
  notMatchValidator,
  requiredIf,
} = FormValidators;

/**
 * A control is validated when it is built, but has no parent then, so no sibling can be found.
 * Building the group doesn't validate its children again, which is why `own` is updated by hand.
 */
function pair(validator: ValidatorFn, value: unknown, other: unknown) {
  const controls = { own: new FormControl(value, validator), other: new FormControl(other) };
  new FormGroup(controls);
  controls.own.updateValueAndValidity();
  return controls;
}

/**
 * Months count from 0 here, so 2 is March and 3 is April.
 */
const [march, april] = [new Date(2026, 2, 5), new Date(2026, 3, 5)];

// A comparison error carries the other field's value, with dates parsed: "2026/03/05" comes back
// as `march`. Equal values pass, and so does a text that is no date. The numbers 10 and 9 fail
// `lessWithValidator`, but "10" and "9" pass, as "1" sorts before "9". For `requiredIf` null is
// missing while an empty text is not.
it.each<[string, (name: string) => ValidatorFn, value: unknown, other: unknown, errors: object | null]>([
  ['a date after', dateAfterValidator, april, march, { dateafter: april }],
  ['a date after', dateBeforeValidator, april, '2026/03/05', { datebefore: march }],
  ['the same date', dateAfterValidator, march, march, null],
  ['no date', dateBeforeValidator, 'besok', march, null],
  ['more', lessWithValidator, 10, 9, { lesswith: 9 }],
  ['texts by their letters', lessWithValidator, '10', '9', null],
  ['less', moreWithValidator, 9, 10, { morewith: 10 }],
  ['as much', moreWithValidator, 9, 9, null],
  ['a text and a number', matchValidator, '1', 1, { match: true }],
  ['the same', notMatchValidator, 'a', 'a', { notMatch: true }],
  ['nothing beside something', requiredIf, null, 'a', { requiredif: true }],
  ['an empty text', requiredIf, '', 'a', null],
  ['nothing beside nothing', requiredIf, null, null, null],
])('compares with another field: %s', (_, validator, value, other, errors) => {
  expect(pair(validator('other'), value, other).own.errors).toEqual(errors);
});

// Bounds are inclusive, as the last day itself passes, and the error carries the bound and not the
// value that broke it.
it.each<[string, ValidatorFn, value: unknown, errors: object | null]>([
  ['too few', arrayMinLengthValidator(2), ['a'], { arrayminlength: 2 }],
  ['enough', arrayMinLengthValidator(2), ['a', 'b'], null],
  ['too late', dateMaxValidator(march), april, { datemax: march }],
  ['on the last day', dateMaxValidator(march), march, null],
  ['too early', dateMinValidator(april), march, { datemin: april }],
  ['empty', dateMinValidator(april), '', { datemin: april }],
  ['a written date', dateMinValidator(april), '2026-03-05', null],
])('judges a field by itself: %s', (_, validator, value, errors) => {
  expect(new FormControl(value, validator).errors).toEqual(errors);
});

it('takes yesterday for a bound that is missing, and keeps it', () => {
  vi.useFakeTimers({ now: april });
  // Registered before the first expectation, so the real clock returns even if one fails.
  onTestFinished(() => void vi.useRealTimers());
  const control = new FormControl(april, dateMaxValidator());
  const errors = { datemax: new Date(2026, 3, 4) };
  expect(control.errors).toEqual(errors);
  vi.setSystemTime(new Date(2026, 3, 20));
  control.updateValueAndValidity();
  // The clock has moved on to the 20th, which would make the 19th the bound and let 5 April pass.
  // The error still names the 4th, so the bound isn't worked out anew for each check.
  expect(control.errors).toEqual(errors);
});

it('looks again when the other field changes, also when both look at each other', () => {
  const controls = {
    pin: new FormControl('1', matchValidator('again')),
    again: new FormControl('1', matchValidator('pin')),
  };
  const form = new FormGroup(controls);
  controls.pin.setValue('12');
  controls.again.setValue('13');
  expect([controls.pin.errors, controls.again.errors, form.valid]).toEqual([{ match: true }, { match: true }, false]);
  // Only `pin` is set, yet the error on `again` must go as well: a change has the other field
  // checked again, without the two calling each other endlessly.
  controls.pin.setValue('13');
  expect([controls.pin.errors, controls.again.errors, form.valid]).toEqual([null, null, true]);
});

it('tells once that the other field is missing', () => {
  // The group below has `other` but no `othr`. Neither building the control nor grouping it
  // throws; the first check inside the group does, and the one after it passes without an error.
  const own = new FormControl(null, requiredIf('othr'));
  new FormGroup({ own, other: new FormControl('a') });
  expect(() => own.updateValueAndValidity()).toThrow('requiredIfValidator(): other control is not found');
  own.updateValueAndValidity();
  expect(own.errors).toBeNull();
});
