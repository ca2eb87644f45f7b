/*
 * Checks which step the completion page opens, where it goes after a save, and what happens to
 * typed text. `setUp` serves canned answers, stores a user and renders the page, then returns
 * helpers that click, type and read the way a user would. Steps are counted from 1 here, as the
 * page shows them.
 */
import { TestBed } from '@angular/core/testing';
import type { StoredUser } from '../../../models/base/stored-state';
import { CAN_LEAVE, NavController } from '../../../providers/navigation/nav-controller';
import { refusal, serve } from '../../../testing/network';
import RegisterCompletionPage from './register-completion';

/**
 * Without an argument there is no `progress_count` at all, while an empty list says that nothing
 * is missing. The tests rely on this difference.
 */
const lender = (missing?: string[]) =>
  ({
    ...{ id: 7, status: 'active', name: 'Ayu', email: 'ayu@contoh.id', mobile: '62 8123456700', gender: 1 },
    investor: {
      ...{ id: 7, title: 'ibu', place_of_birth: 'Bogor', bod: '1991-04-17 00:00:00', education_id: 1, religion_id: 1 },
      ...{ marital_status: 'single', mother_maiden_name: 'Nurhayati' },
      ...(missing && { progress_count: { null_fields: missing, percentage: 0 } }),
    },
  }) as unknown as StoredUser;

/**
 * `answers` come last in the served list, so a test can replace a default answer.
 */
async function setUp(missing?: string[], answers: Record<string, unknown> = {}) {
  // `back` looks up `backAction` when it is called, so a handler that is assigned later takes
  // effect.
  const navCtrl = { canGoBack: () => true, backAction: () => undefined, back: () => navCtrl.backAction() };
  TestBed.configureTestingModule({
    providers: [
      { provide: CAN_LEAVE, useValue: true },
      { provide: NavController, useValue: navCtrl },
    ],
  });
  const { myStorage, requests } = await serve({
    'GET /investors/7': lender().investor,
    'GET /phone-codes': [],
    ...answers,
  });
  // The user has to be stored before the page is created and entered.
  myStorage.user = lender(missing);
  const fixture = TestBed.createComponent(RegisterCompletionPage);
  // No Ionic outlet is at work here, so the lifecycle hook is called by hand.
  fixture.componentInstance.ionViewWillEnter();
  const element = fixture.nativeElement as HTMLElement;
  // Stands in for the scroll method of Ionic's content element. It stays on the prototype for the
  // tests that follow.
  Object.assign(HTMLElement.prototype, { scrollToTop: () => Promise.resolve() });
  await fixture.whenStable();
  const step = () => Number(element.querySelector('.counter b')!.textContent);
  const tap = async (button: string) => {
    element.querySelector<HTMLElement>(button)!.click();
    await fixture.whenStable();
  };
  // Assigning a value from a script fires no event, so the input event is sent separately for the
  // form to notice.
  const type = (name: string, text: string) => {
    const field = element.querySelector<HTMLInputElement>(`[formControlName=${name}] input`)!;
    field.value = text;
    field.dispatchEvent(new Event('input'));
  };
  const typed = (name: string) => element.querySelector<HTMLInputElement>(`[formControlName=${name}] input`)!.value;
  return { requests, step, tap, type, typed };
}

const BACK = 'ion-buttons[slot=start] ion-button';
const NEXT = 'ion-footer ion-button';

// The earliest step wins, not the first name in the list: `income_id` belongs to step 4 and
// `identity_village_id` to step 2, so 2 opens. A name that no step knows leads to step 1.
it.each([
  [undefined, 1],
  [[], 5],
  [['tax_file'], 5],
  [['income_id', 'identity_village_id'], 2],
  [['company_name'], 1],
])('opens where something is missing: %j', async (missing, expected) => {
  const { step } = await setUp(missing);
  expect(step()).toBe(expected);
});

// Each case starts at step 1, because `religion` is missing, and the answer of GET /users/me
// decides what is missing after the save.
it.each([
  ['the next step that lacks something', ['bank_id', 'income_id'], 3],
  ['the same step again', ['mother_maiden_name'], 1],
  ['the next one when no step asks for what is missing', ['company_name'], 2],
  ['the documents when nothing is missing', [], 5],
])('leads on from a saved step to %s', async (_, missing, expected) => {
  const { requests, step, tap } = await setUp(['religion'], {
    'PATCH /investors/7': {},
    'GET /users/me': lender(missing),
  });
  await tap(NEXT);
  // Waits for the investor to be loaded a second time. Without this, the case that stays on step 1
  // would pass before the save had any effect.
  await vi.waitFor(() => expect(requests.filter((request) => request === 'GET /investors/7')).toHaveLength(2));
  await vi.waitFor(() => expect(step()).toBe(expected));
});

it('loses nothing that was typed, neither by a refused save nor by that of another step', async () => {
  // Read at each request, so the same route can refuse first and accept later.
  let isRefused = true;
  const { step, tap, type, typed, requests } = await setUp(['religion'], {
    'PATCH /investors/7': () => (isRefused ? refusal('Email sudah terdaftar') : {}),
    'GET /users/me': lender(['bank_id']),
  });
  type('name', 'Ayu Lestari');
  await tap(NEXT);
  // The step is 1 before the refusal too, so the request has to be seen before the comparison
  // means anything.
  await vi.waitFor(() => expect(requests.some((request) => request.startsWith('PATCH'))).toBe(true));
  expect([step(), typed('name')]).toEqual([1, 'Ayu Lestari']);

  isRefused = false;
  await tap(NEXT);
  await vi.waitFor(() => expect(step()).toBe(3));
  // Typed but not saved: the save of step 1 further down must not overwrite it when the stored
  // user comes in again.
  type('account_name', 'Ayu L.');
  // Two steps back, from 3 to 1.
  await tap(BACK);
  await tap(BACK);
  expect(typed('name')).toBe('Ayu'); // as it was stored
  await tap(NEXT);
  await vi.waitFor(() => expect(step()).toBe(3));
  expect(typed('account_name')).toBe('Ayu L.');
});
