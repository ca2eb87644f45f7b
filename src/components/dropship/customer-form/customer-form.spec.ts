/*
 * Runs the customer form against served answers. `setUp` replaces the maps, serves the network,
 * makes the user a merchant and gives the component a fresh form; it returns these with helpers
 * that type a name and read the messages. The tests then cover missing fields, the choice of a
 * city and the search for customers. `found` listens from before the first rendering, so it holds
 * every list that `customersFound` emits from then on.
 */
import { TestBed } from '@angular/core/testing';
import { DropshipCustomer } from '../../../models/dropship/dropship-customer';
import { Maps } from '../../../platform/maps';
import { page, refusal, serve } from '../../../testing/network';
import { createForm } from '../../form/form-base';
import { QiranaDropshipCustomerFormComponent } from './customer-form';
import { DropshipCustomerFormRules } from './customer-form-rules';

/**
 * The ids link the answers: user 6 has merchant 12, whose customers are searched. The phone codes
 * are refused, so the form has to work without them.
 */
const SHOP = {
  'GET /phone-codes': refusal('', 500),
  'GET /auth/me': { id: 6, roles: [{ name: 'merchant' }] },
  'GET /users/6/merchants': [{ id: 12 }],
  'GET /merchants/12/customers': page({ id: 1, name: 'Ibu Ratih' }),
};
const CITY = 'dropship.addressing.modal.city-search';

async function setUp(answers: Record<string, unknown> = SHOP) {
  // This comes before `createComponent`, after which TestBed takes no more providers. Drawing a
  // map resolves at once.
  TestBed.configureTestingModule({ providers: [{ provide: Maps, useValue: { draw: () => Promise.resolve() } }] });
  // The second argument is what the city page closes with: city 5, Depok.
  const network = await serve(answers, { [CITY]: { result: { id: 5, name: 'Depok' } } });
  network.myStorage.dropshipActiveUserType = 'merchant';
  const fixture = TestBed.createComponent(QiranaDropshipCustomerFormComponent);
  const form = createForm(new DropshipCustomerFormRules());
  fixture.componentRef.setInput('form', form);
  const found: unknown[] = [];
  fixture.componentInstance.customersFound.subscribe((customers) => found.push(customers.map(({ name }) => name)));
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  // Setting `value` from code fires no event, so the form hears of the name only through the
  // `input` event.
  const type = (name: string) => {
    const field = element.querySelector('input')!;
    field.value = name;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  };
  const messages = () => [...element.querySelectorAll('zerv-form-error')].map((one) => one.textContent.trim());
  return { ...network, fixture, form, found, element, type, messages };
}

it('tells all that is missing, the place for each of its coordinates', async () => {
  const { fixture, messages } = await setUp();
  fixture.componentInstance.submit();
  await fixture.whenStable();
  expect(messages().filter((message) => message === 'Posisi tidak boleh kosong')).toHaveLength(2);
  // The two coordinates are among the nine; error elements without text are not counted.
  expect(messages().filter(Boolean)).toHaveLength(9);
});

it('a city is picked within its province, and clears what lies below', async () => {
  const { fixture, form, pages, element } = await setUp();
  // The first picker box is skipped; the second is the city.
  const [, city] = element.querySelectorAll<HTMLElement>('qirana-dropship-region-fields app-picker-box');
  city!.click();
  // Without a province the click opens no page.
  expect([pages, element.textContent.includes('memilih kota,')]).toEqual([[], true]);
  form.formGroup.patchValue({ province: 3, city: 4, sub_district: 9 });
  await fixture.whenStable();
  city!.click();
  // City 5 replaces 4 and the sub-district 9 is emptied, while the province stays.
  await vi.waitFor(() => expect(form.formGroup.value).toMatchObject({ province: 3, city: 5, sub_district: '' }));
  await fixture.whenStable();
  expect([pages, city!.textContent.trim()]).toEqual([[CITY], 'Depok']);
});

it('finds customers by the latest name, also after a search that failed', async () => {
  // The fake clock also moves on by itself, so that waiting does not stand still.
  vi.useFakeTimers({ shouldAdvanceTime: true, advanceTimeDelta: 50 });
  onTestFinished(() => void vi.useRealTimers());
  const answers: Record<string, unknown> = { ...SHOP, 'GET /merchants/12/customers': refusal('', 500) };
  const { requests, found, type, fixture, form } = await setUp(answers);
  // The 28 characters cut off are `GET /merchants/12/customers?`, which leaves the query.
  const searches = () =>
    requests.filter((request) => request.includes('customers')).map((request) => request.slice(28));
  await vi.waitFor(() => expect(searches()).toEqual(['limit=5']));
  // The first search was refused; changing the object given to `serve` lets the next one succeed.
  answers['GET /merchants/12/customers'] = SHOP['GET /merchants/12/customers'];
  fixture.componentRef.setInput('customer', new DropshipCustomer({ name: 'Rat' }));
  await fixture.whenStable();
  form.formGroup.patchValue({ phone: '62 81' });
  // No time passes between the three names, so only the last one is searched for.
  for (const name of ['R', 'Ra', 'Rat']) type(name);
  expect(found).toEqual([[], [], []]); // none of the name before
  await vi.waitFor(() => expect(found.at(-1)).toEqual(['Ibu Ratih']));
  expect(searches()).toEqual(['limit=5', 'keyword=Rat&limit=5']);
  // Typing a name has cleared the phone filled in above.
  expect(form.formGroup.value.phone).toBe('');
});
