import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { DateHelper } from '../../models/base/date-helper';
import { PaylaterAccount } from '../../models/paylater/paylater-account';
import { refusal, serve } from '../../testing/network';
import { PaylaterCardService, paylaterCards } from './paylater-card-service';
import { PaylaterCardStore } from './paylater-card-store';

async function setUp(answers: Record<string, unknown>) {
  TestBed.configureTestingModule({ providers: paylaterCards });
  const network = await serve(answers);
  network.myStorage.loginData = { username: 'ani' };
  const store = TestBed.inject(PaylaterCardStore);
  return { ...network, store, paylaterCardService: TestBed.inject(PaylaterCardService) };
}

const pins = { pin: '123456', pin_confirmation: '123456' };
const REGISTER = 'POST /qirana/users/register';

it('keeps the cards until others come; what is no list changes nothing', async () => {
  const answers: Record<string, unknown> = { 'GET /qirana/auth/cards': [{ card_id: 4 }] };
  const { paylaterCardService, store, myStorage } = await setUp(answers);
  await firstValueFrom(paylaterCardService.getAuthCards());
  answers['GET /qirana/auth/cards'] = { card_id: 5 };
  await expect(firstValueFrom(paylaterCardService.getAuthCards())).rejects.toThrow('The data is not an array');
  expect(store.value.cards.map((card) => card.card_id)).toEqual([4]);

  answers['GET /qirana/auth/cards'] = [{ card_id: 6 }];
  const late = firstValueFrom(paylaterCardService.getAuthCards());
  myStorage.loginData = null;
  await firstValueFrom(paylaterCardService.resetAuthCards());
  await late;
  expect(store.value.cards).toEqual([]);
});

it('holds the token of a registration, and none after a failed one', async () => {
  const answers: Record<string, unknown> = { [REGISTER]: { token: 'p', card_id: 4 } };
  const { paylaterCardService, myStorage } = await setUp(answers);
  expect(await firstValueFrom(paylaterCardService.registerUser(pins))).toMatchObject({ card_id: 4 });
  expect(myStorage.paylaterToken).toBe('p');
  answers[REGISTER] = refusal('PIN salah');
  expect(await firstValueFrom(paylaterCardService.registerUser(pins))).toMatchObject({ message: 'PIN salah' });
  expect(myStorage.paylaterToken).toBeNull();
});

it('leaves a signed-out phone without a token', async () => {
  const { paylaterCardService, myStorage } = await setUp({ [REGISTER]: { token: 'p', card_id: 4 } });
  const late = firstValueFrom(paylaterCardService.registerUser(pins));
  myStorage.loginData = null;
  await late;
  expect(myStorage.paylaterToken).toBeNull();
});

it.each([
  ['without a bill', null, 0],
  ['three days ago', -72 * 60, -1],
  ['in a few minutes', 5, -1],
  ['in eleven hours and a half', 11 * 60 + 30, 1],
  ['in three days', 72 * 60, 3],
])('counts the days to a bill that is due %s', (_, minutes, days) => {
  vi.useFakeTimers({ now: new Date(2026, 2, 1, 12) });
  onTestFinished(() => void vi.useRealTimers());
  const due = minutes && DateHelper.toDateWithTimezone(new Date(Date.now() + minutes * 60_000))?.slice(0, 19);
  expect(new PaylaterAccount({ bill_due_date: due }).billDueDays).toBe(days);
});
