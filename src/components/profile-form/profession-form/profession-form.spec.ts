/*
 * Checks how the picked profession decides which fields the form shows and requires, and how
 * ranges of income are worded. setUp serves two professions and three incomes, fills the form
 * before the component exists, and leaves the company address out. That gap tells whether the
 * company is required: if it is, the form can't be valid.
 */
import { TestBed } from '@angular/core/testing';
import { serve } from '../../../testing/network';
import { createForm } from '../../form/form-base';
import { ProfessionFormComponent } from './profession-form';
import { ProfessionFormRules } from './profession-form-rules';

/**
 * The two flags decide what is asked: institution goes with the company's name and address, sector
 * with the line of business.
 */
const profession = (id: number, institution: boolean, sector: boolean) => ({ id, name: `P${id}`, institution, sector });
/**
 * The name is the same for all, so the options can't be told apart by it and must be worded from
 * the amounts.
 */
const income = (id: number, min_amount: number, max_amount: number) => ({
  ...{ id, name: 'x', min_amount, max_amount },
  ...{ min_currency: 'IDR', max_currency: 'IDR' },
});

async function setUp(id: number | string) {
  await serve({
    'GET /professions': [profession(1, true, true), profession(2, false, false)],
    'GET /incomes': [income(1, 0, 5_000_000), income(2, 5_000_000, 9_000_000), income(3, 9_000_000, 0)],
  });
  const form = createForm(new ProfessionFormRules());
  form.formGroup.patchValue({
    profession: id,
    company_name: 'PT Karya',
    job_sector: 4,
    income: 1,
    financial_source: 1,
  });
  const fixture = TestBed.createComponent(ProfessionFormComponent);
  fixture.componentRef.setInput('form', form);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  const labels = async () => {
    await fixture.whenStable();
    return [...element.querySelectorAll('label')].map((label) => label.textContent.trim());
  };
  return { form, element, labels };
}

const ALWAYS = ['Penghasilan per Bulan', 'Sumber Dana'];
const COMPANY = ['Nama Perusahaan/Instansi', 'Alamat'];

it('asks what the profession calls for, and empties the rest', async () => {
  const { form, element, labels } = await setUp(1);
  const { company_name, job_sector } = form.formGroup.controls;
  // The professions arrive after the first rendering, and until then the sector isn't asked for,
  // hence the repeated look.
  await vi.waitFor(async () => expect(await labels()).toEqual(['Pekerjaan', 'Bidang Usaha', ...COMPANY, ...ALWAYS]));
  // The name is kept, but the missing address now counts, so the form is invalid.
  expect([company_name.value, form.formGroup.valid]).toEqual(['PT Karya', false]);

  const select = element.querySelector('app-profession-input ion-select')!;
  select.dispatchEvent(new CustomEvent('ionChange', { detail: { value: 2 } }));
  expect(await labels()).toEqual(['Pekerjaan', ...ALWAYS]);
  // Profession 2 has neither flag: both fields are emptied and no longer required, and what
  // remains is filled in.
  expect([company_name.value, job_sector.value, form.formGroup.valid]).toEqual(['', '', true]);

  select.dispatchEvent(new CustomEvent('ionChange', { detail: { value: 1 } }));
  // Back at profession 1 the emptied name is required again, yet not dirty, as the user hasn't
  // typed in it.
  expect([company_name.errors, company_name.dirty, form.formGroup.valid]).toEqual([{ required: true }, false, false]);
});

it('lets the employer be left out until a profession is known', async () => {
  // No served profession has id 99, so its flags stay unknown: the company is shown but may stay
  // empty, and the sector is hidden.
  const { form, labels } = await setUp(99);
  expect(await labels()).toEqual(['Pekerjaan', ...COMPANY, ...ALWAYS]);
  expect(form.formGroup.valid).toBe(true);
});

it('names ranges of income', async () => {
  const { element } = await setUp('');
  const options = () =>
    [...element.querySelectorAll('app-income-input ion-select-option')].map((one) => one.textContent);
  // An amount of 0 means an open end: 0 to 5.000.000 reads as "<=", and 9.000.000 to 0 as ">=".
  await vi.waitFor(() =>
    expect(options()).toEqual(['<= IDR5.000.000', 'IDR5.000.000 - IDR9.000.000', '>= IDR9.000.000']),
  );
});
