import { TestBed } from '@angular/core/testing';
import { createForm } from '../../../components/form/form-base';
import { FinancialPlanner } from '../../../models/umroh/financial-planner';
import { refusal, serve } from '../../../testing/network';
import { wordsOf } from '../../../testing/words-of';
import { countMonth } from '../months-left';
import { UmrohSavingFormComponent } from './saving-form';
import { SavingFormRules } from './saving-form-rules';

const category = { id: 42, name: 'Reguler', highest_price_amount: 30_000_000 };
const dearer = { id: 43, name: 'Bintang Lima', highest_price_amount: 50_000_000 };
const ESTIMATE = 'POST /estimate-financial-planners';

async function setUp(plan: object | null, newFinancial?: boolean) {
  const answers: Record<string, unknown> = { 'GET /package-categories': [category, dearer] };
  const { myStorage, requests } = await serve(answers);
  myStorage.financialPlanner = plan && new FinancialPlanner(plan);
  const form = createForm(new SavingFormRules());
  const held = { account_name: 'Ibu', package_category: 42, total_person: 2, deposit_unit: 'month' };
  if (plan) form.formGroup.reset(held);
  const fixture = TestBed.createComponent(UmrohSavingFormComponent);
  fixture.componentRef.setInput('form', form);
  fixture.componentRef.setInput('newFinancial', newFinancial);
  const shown = async () => {
    await fixture.whenStable();
    return wordsOf(fixture.nativeElement as HTMLElement);
  };
  await shown();
  const asked = () =>
    requests.filter((request) => request.startsWith(ESTIMATE)).map((request) => request.slice(ESTIMATE.length + 1));
  return { answers, form: form.formGroup, shown, asked };
}

it.each([
  [undefined, 50_000_000],
  [false, 50_000_000],
  [true, 60_000_000],
])('opens with the estimate of the held plan; with newFinancial %s there are %i left to save', async (mode, target) => {
  const wallet = { balance_amount: '10000000.00' };
  const plan = { package_category: category, total_person: 2, deposit_amount: '750000.00', wallet };
  const { form, shown, asked } = await setUp(plan, mode);
  expect(form.value.deposit).toBe('750.000');
  expect(asked()).toEqual([JSON.stringify({ target, deposit: '750000', deposit_unit: 'month' })]);
  expect(await shown()).toContain('Estimasi Total Perencanaan Rp 60.000.000');
});

it('asks with every figure, and shows the month of the last one, however late the others come', async () => {
  const { answers, form, shown, asked } = await setUp(null);
  form.controls.package_category.setValue(42);
  await shown();
  form.controls.total_person.setValue(3);
  expect([asked(), await shown()]).toEqual([[], expect.stringContaining('Rp 90.000.000')]);

  let answerLate = () => undefined as void;
  const late = new Promise<void>((done) => (answerLate = done));
  const fetchNow = globalThis.fetch;
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    const answer = fetchNow(url, init);
    if (JSON.stringify(init.body).includes('\\"1\\"')) await late;
    return answer;
  });
  answers[ESTIMATE] = { month: '01', year: 9999 };
  form.controls.deposit.setValue('1');
  answers[ESTIMATE] = { month: '03', year: 2032 };
  form.controls.deposit.setValue('1.250.000');
  await vi.waitFor(async () => expect(await shown()).toContain('Maret'));
  answerLate();
  await new Promise((done) => setTimeout(done));
  expect(await shown()).toContain('2032');
  expect(asked()).toHaveLength(2);
});

it('never shows a category at the price of another one', async () => {
  const { answers, form, shown, asked } = await setUp(null);
  form.patchValue({ package_category: 42, total_person: 2, deposit: '500.000' });
  await vi.waitFor(async () => expect(await shown()).toContain('Rp 60.000.000'));
  answers['GET /package-categories'] = refusal('Sibuk', 500);
  form.controls.package_category.setValue(43);
  await vi.waitFor(async () => expect(await shown()).toContain('Rp 100.000.000'));
  await vi.waitFor(() => expect(asked().at(-1)).toContain('"target":100000000'));
});

it.each([
  ['03', 2027, new Date(2026, 10, 30), 4],
  ['11', 2026, new Date(2026, 10, 1), 0],
  ['12', 2025, new Date(2026, 0, 1), -1],
])('counts the months to %s %i', (month, year, today, left) => {
  expect(countMonth(month, year, today)).toBe(left);
});
