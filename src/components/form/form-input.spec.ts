/*
 * Checks how the inputs translate between what the form holds and what the user sees. Four of them
 * sit in one form, where values are written in, typed and reset; the code input is tried by itself
 * through its output. Changes are made by setting a field's value and sending the event that the
 * input listens to.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { MyStorage } from '../../providers/storage/my-storage';
import { DateInputComponent } from './date-input/date-input';
import { GenderInputComponent } from './gender-input/gender-input';
import { IdentityInputComponent } from './identity-input/identity-input';
import { TaxInputComponent } from './tax-input/tax-input';
import { VerificationInputComponent } from './verification-input/verification-input';

@Component({
  imports: [DateInputComponent, GenderInputComponent, IdentityInputComponent, ReactiveFormsModule, TaxInputComponent],
  template: `
    <form [formGroup]="form">
      <app-identity-input formControlName="identity" />
      <app-tax-input formControlName="tax" />
      <app-date-input formControlName="day" />
      <app-gender-input formControlName="gender" />
    </form>
  `,
})
class Person {
  readonly form = new FormGroup({
    identity: new FormControl('3201010101900001'),
    tax: new FormControl('123456789012345'),
    day: new FormControl('1990-03-05 08:00:00'),
    gender: new FormControl(0),
  });
}

beforeEach(() => TestBed.inject(MyStorage).ready());

function setUp() {
  const fixture = TestBed.createComponent(Person);
  const { form } = fixture.componentInstance;
  const find = (selector: string) => (fixture.nativeElement as HTMLElement).querySelector(selector)!;
  const type = (selector: string, value: string) => {
    const field = find(`${selector} input`) as HTMLInputElement;
    field.value = value;
    field.dispatchEvent(new Event('input'));
  };
  const shown = async () => {
    await fixture.whenStable();
    // The cast is only for reading `value`: the last of the three is an `ion-select`, whose value
    // is a number or null.
    const fields = ['app-identity-input input', 'app-tax-input input', 'ion-select'].map(find) as HTMLInputElement[];
    return [...fields.map(({ value }) => value), find('app-date-input button').textContent.trim()];
  };
  return { form, find, type, shown };
}

it('shows values in their shape and leaves those of the form alone', async () => {
  const { form, shown } = setUp();
  const before = form.value;
  // The digits are only grouped, the day loses its time, and gender 0 must come through as 0 and
  // not be taken for an empty value.
  expect(await shown()).toEqual(['32 01 01 010190 0001', '12.345.678.9-012.345', 0, '05-Maret-1990']);
  // Writing into the inputs must not report back: the identity keeps its bare digits, the day
  // keeps "08:00:00", and the form stays pristine.
  expect([form.value, form.dirty]).toEqual([before, false]);
  form.reset();
  expect(await shown()).toEqual(['', '', null, '']);
});

it('hands on bare digits and the number of the gender', async () => {
  const { form, find, type, shown } = setUp();
  // Renders the form first, since the fields to type into don't exist before that.
  await shown();
  type('app-identity-input', '31 74 05 410585 0002');
  type('app-tax-input', '98.765.432.1-098.765');
  const select = find('ion-select');
  // No option is really tapped; the event carries the chosen number in its `detail`, where the
  // input reads it.
  select.dispatchEvent(new CustomEvent('ionChange', { detail: { value: 1 } }));
  expect(form.value).toMatchObject({ identity: '3174054105850002', tax: '987654321098765', gender: 1 });
});

it('keeps the first digits of a code', async () => {
  const fixture = TestBed.createComponent(VerificationInputComponent);
  const codes: string[] = [];
  fixture.componentInstance.valueChange.subscribe((code) => codes.push(code));
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  const field = element.querySelector('input')!;
  const boxes = () => [...element.querySelectorAll('.digit')].map((box) => box.textContent.trim()).join('|');
  // The cases run in turn on the same field. Letters in front are skipped, and the digits end at
  // the next letter: "12a34" gives "12", not "1234". Boxes without a digit stay empty.
  for (const [typed, kept, shown] of [
    ['12', '12', '1|2||||'],
    ['12a34', '12', '1|2||||'],
    ['ab123456', '123456', '1|2|3|4|5|6'],
    ['x', '', '|||||'],
  ]) {
    field.value = typed!;
    field.dispatchEvent(new Event('input'));
    await fixture.whenStable();
    expect([field.value, codes.at(-1), boxes()]).toEqual([kept, kept, shown]);
  }
  // Four texts were typed and four codes told, so the second "12" is reported although it equals
  // the first.
  expect(codes).toHaveLength(4);
});
