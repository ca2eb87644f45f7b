/*
 * Tests the bank, city and mobile inputs together inside one reactive form. `setUp` serves canned
 * answers and modal results, renders the `Address` host and returns helpers that read and tap the
 * inputs. The tests then write to the form or act as the user, and compare what is shown with what
 * the form holds. Most expectations come after `whenStable` or `waitFor`, because lookups and
 * modals answer later.
 */
import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { type Observable, Subject, firstValueFrom } from 'rxjs';
import { City } from '../../../models/reference/city';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { MasterService } from '../../../providers/reference/master-service';
import { refusal, serve } from '../../../testing/network';
import { BankInputComponent } from '../bank-input/bank-input';
import { CityInputComponent } from '../city-input/city-input';
import { MobileInputComponent } from '../mobile-input/mobile-input';
import type { Picked } from './picked-input';

@Component({
  imports: [BankInputComponent, CityInputComponent, MobileInputComponent, ReactiveFormsModule],
  template: `
    <form [formGroup]="form">
      <app-bank-input #bank formControlName="bank" (click)="bank.showAlert()" />
      <app-city-input
        #city
        formControlName="city"
        [province]="province()"
        (changed)="changed($event)"
        (click)="city.showAlert()"
      />
      <app-mobile-input formControlName="mobile" />
    </form>
  `,
})
class Address {
  readonly province = signal<number | null>(11);
  readonly form = new FormGroup({
    bank: new FormControl<number | null>(null),
    city: new FormControl<number | null>(null),
    mobile: new FormControl(''),
  });
  /**
   * Each entry pairs the city that was told with the form's value at that moment, which reveals
   * the order of the two.
   */
  readonly changes: unknown[] = [];

  changed(city: Picked): void {
    this.changes.push([city, this.form.value.city]);
  }
}

/**
 * Every host renders the mobile input too, so its list of codes needs an answer; it is refused
 * unless a test gives its own.
 */
const BANKS = { 'GET /banks/3': { id: 3, name: 'Bank Mandiri' }, 'GET /phone-codes': refusal('', 500) };

async function setUp(answers: Record<string, unknown> = {}, results: Record<string, unknown> = {}) {
  const { requests } = await serve({ ...BANKS, ...answers }, results);
  const fixture = TestBed.createComponent(Address);
  const address = fixture.componentInstance;
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  // In the order of the template: the bank is at 0 and the city at 1.
  const names = () => [...element.querySelectorAll('app-picker-box')].map((box) => box.textContent.trim());
  const tap = async (input: string) => {
    // The click on the inner button bubbles up to the input, where the host's handler calls
    // `showAlert`.
    element.querySelector<HTMLElement>(`${input} button`)!.click();
    await fixture.whenStable();
  };
  return { requests, address, form: address.form, element, names, tap, settle: () => fixture.whenStable() };
}

it('shows the name of a bank and reports only what was picked', async () => {
  const { requests, form, names, tap } = await setUp({}, { 'bank-search-modal': { id: 5, name: 'Bank BSI' } });
  // The form starts with null, for which no name is looked up.
  expect(requests.filter((request) => request.includes('bank'))).toEqual([]);
  form.patchValue({ bank: 3 });
  await vi.waitFor(() => expect(names()[0]).toBe('Bank Mandiri'));
  // A value from the form is only shown and not reported, so it isn't a change by the user.
  expect(form.dirty).toBe(false);
  await tap('app-bank-input');
  await vi.waitFor(() => expect([names()[0], form.value.bank, form.dirty]).toEqual(['Bank BSI', 5, true]));
});

it('hands a picked city to its form after telling of it, and drops a late answer', async () => {
  const late = new Subject<City>();
  const picked = { id: 1102, name: 'Jakarta Pusat' };
  const { address, form, names, tap, settle } = await setUp({}, { 'city-list-modal': picked });
  // The lookup of 1101 stays open until the test lets `late` answer.
  vi.spyOn(TestBed.inject(MasterService), 'fetchCity').mockReturnValue(late);
  form.patchValue({ city: 1101 });
  await tap('app-city-input');
  await vi.waitFor(() => expect(form.value.city).toBe(1102));
  // The form still held 1101 when the pick was told, since `changed` is emitted before the id is
  // reported.
  expect(address.changes).toEqual([[picked, 1101]]);
  // This answers the lookup of 1101, which the pick has already dropped; otherwise the old name
  // would replace the new one.
  late.next(new City({ id: 1101, name: 'Jakarta Selatan' }));
  await settle();
  expect([names()[1], form.value.city]).toEqual(['Jakarta Pusat', 1102]);

  form.reset();
  // The reset writes null to both. The city, as a region, reports it back and is dirty again,
  // while the bank only shows it.
  expect([form.controls.city.dirty, form.controls.bank.dirty]).toEqual([true, false]);
  await settle();
  expect(names()).toEqual(['', '']);
});

it('offers the cities of the last province, also when that field was emptied', async () => {
  const { address, tap, settle } = await setUp();
  const open = vi.spyOn(TestBed.inject(ModalRegistry), 'open');
  // The emptied province is filtered out, so the picker is still given 11.
  address.province.set(null);
  await settle();
  await tap('app-city-input');
  const [, params] = open.mock.calls[0] as unknown as [string, { province: Observable<number> }];
  expect(await firstValueFrom(params.province)).toBe(11);
  address.form.disable();
  await settle();
  await tap('app-city-input');
  // Still the one call from before: a disabled field opens no picker.
  expect(open).toHaveBeenCalledTimes(1);
});

it('holds a mobile number as one text', async () => {
  // Used up in order: the request at the start fails, and the one after the tap brings Malaysia.
  const codes = [refusal('', 500), [{ id: 2, code: '60', country: { name: 'Malaysia' } }]];
  const { form, element, settle } = await setUp({ 'GET /phone-codes': () => codes.shift() });
  const [code, number] = [element.querySelector('ion-select')!, element.querySelector<HTMLInputElement>('[type=tel]')!];
  const shown = async () => {
    await settle();
    return [code.selectedText, number.value];
  };
  await settle();
  // Keeps the real sheet from opening; the test needs only the list that is loaded for it.
  vi.spyOn(code, 'open').mockResolvedValue(undefined);
  code.click(); // the codes didn't come
  await vi.waitFor(() => expect(code.textContent.trim()).toBe('Malaysia (+60)'));
  // The code is 62 from the start, though the list doesn't have it, and the form stays empty until
  // something is entered.
  expect([...(await shown()), form.value.mobile]).toEqual(['+62', '', '']);

  const type = (key: string) => {
    // `dispatchEvent` gives false when a listener prevented the event; a browser wouldn't insert
    // the key then either.
    const allowed = number.dispatchEvent(new InputEvent('beforeinput', { data: key, cancelable: true }));
    if (!allowed) return;
    number.value += key;
    number.dispatchEvent(new Event('input'));
  };
  // The first 0 is refused at the start of the field. The blank stays in view, but the form gets
  // the number without it.
  [...'0812 3400'].forEach(type);
  expect([number.value, form.value.mobile]).toEqual(['812 3400', '62 8123400']);
  // A new code reports the number that is already there along with it.
  code.dispatchEvent(new CustomEvent('ionChange', { detail: { value: '60' } }));
  expect(form.value.mobile).toBe('60 8123400');

  // The order of the rows matters: "628111" has no blank and becomes the code, and the empty value
  // after it keeps that code.
  for (const [value, ...expected] of [
    ['62 8111', '+62', '8111'],
    ['628111', '+628111', ''],
    ['', '+628111', ''],
  ]) {
    form.patchValue({ mobile: value });
    expect(await shown()).toEqual(expected);
  }
});
