/*
 * Runs the cart service against served answers, which are looked up by method and address and can
 * be a value, a failure or a function asked at each request. The tests check what the cart's
 * streams show as well as which requests went out and in what order. Several let answers come
 * late, fail or run out, since the cart has to stay right then too.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { DateHelper } from '../../models/base/date-helper';
import { refusal, serve } from '../../testing/network';
import { CartService } from './cart-service';

const MINUTE = 60_000;

/**
 * The summary is read from what the service holds at that moment, an empty cart included; it
 * doesn't wait for a load.
 */
async function setUp(answers: Record<string, unknown>) {
  const network = await serve(answers);
  const cartService = TestBed.inject(CartService);
  return { ...network, cartService, summary: () => firstValueFrom(cartService.cartSummary$) };
}

const row = (id: number, qty: number, investment_unit_price_amount: number) => ({
  id,
  qty,
  campaign: { investment_unit_price_amount },
});

it('counts rows and money, and shows nothing of them to the next person', async () => {
  // 2 × 1,000,000 + 3 × 500,000 makes 3,500,000. The counter tells the two rows, not the five
  // units.
  const { cartService, signIn, summary } = await setUp({
    'GET /investors/7/carts': [row(1, 2, 1_000_000), row(2, 3, 500_000)],
  });
  await firstValueFrom(cartService.refreshCart());
  await expect(summary()).resolves.toEqual({ total: 3_500_000, campaignsCounter: 2, currency: 'Rp' });

  // firstValueFrom subscribes at once, so this load begins as lender 7 and ends after lender 8 has
  // signed in. Its rows must not show up by then.
  const late = firstValueFrom(cartService.refreshCart());
  signIn(8);
  await late;
  await expect(summary()).resolves.toEqual({ total: 0, campaignsCounter: 0, currency: 'Rp' });
});

// Ten minutes off 150 leave 140, so 2 h 20 m. Off 69 m 40 s they leave 59 m 40 s, told as a full
// hour, so a begun minute counts as a whole one. Five minutes would fall below zero and stop at 0.
it.each([
  ['2 h 30 m', 150 * MINUTE, { hours: 2, minutes: 20 }],
  ['26 h 40 m', 1600 * MINUTE, { hours: 26, minutes: 30 }],
  ['1 h 9 m 40 s', 70 * MINUTE - 20_000, { hours: 1, minutes: 0 }],
  ['5 m', 5 * MINUTE, { hours: 0, minutes: 0 }],
])('tells the time left of %s ten minutes and five reloads later', async (_, left, expected) => {
  vi.useFakeTimers({ toFake: ['Date', 'performance'] });
  onTestFinished(() => void vi.useRealTimers());
  const expiry = Date.now() + left;
  const text = (time: number) => DateHelper.toDateWithTimezone(new Date(time))?.slice(0, 19);
  const { cartService } = await setUp({
    'GET /investors/7/carts': () => [{ ...row(1, 1, 1), expired_at: text(expiry), current_time: text(Date.now()) }],
  });
  // The last reload comes at minute eight and the clock runs on to ten. The result is right only
  // if each reload starts from the newest time and the minutes before it aren't taken off twice.
  for (let reload = 0; reload < 5; reload++) {
    await firstValueFrom(cartService.refreshCart());
    vi.advanceTimersByTime(2 * MINUTE);
  }
  await expect(firstValueFrom(cartService.cartTimer$)).resolves.toEqual(expected);
});

it('tells units that were added by what the row held before, and loads the cart', async () => {
  const held = (...rows: [number, number][]) => rows.map(([id, qty]) => ({ ...row(id, qty, 1), campaign: { id: 5 } }));
  // The row holds two units before and four after, and 4 - 2 covers the two asked for, so the POST
  // that broke off counts as done. The last look stays in place for the load that follows.
  const looks = [held([1, 2]), held([1, 4])];
  const { cartService, requests, summary, toasts } = await setUp({
    'POST /investors/7/carts': new TypeError('Failed to fetch'),
    'GET /investors/7/carts': () => (looks.length > 1 ? looks.shift() : looks[0]),
  });
  await expect(firstValueFrom(cartService.addCampaign({ quantity: 2, campaign: { id: 5 } }))).resolves.toBe(true);
  await expect(summary()).resolves.toMatchObject({ campaignsCounter: 1 });
  expect(requests.filter((request) => request.startsWith('POST'))).toHaveLength(1);
  expect(toasts).toEqual(['Memeriksa apakah unit sudah masuk keranjang...']);
});

it('counts what is tapped while a number is on its way, and sends the last', async () => {
  // Only the very first request gets rows; later loads fail. The numbers checked below therefore
  // come from what the service accepted, not from a fresh cart.
  const { cartService, requests } = await setUp({
    'PATCH /carts/4/qty': () => (requests.at(-1)?.includes('"qty":9') ? refusal('Unit tidak mencukupi') : {}),
    'GET /investors/7/carts': () => (requests.length === 1 ? [row(4, 2, 1), row(5, 1, 1)] : refusal('', 500)),
  });
  const units = async () => (await firstValueFrom(cartService.cart$)).map(({ qty }) => qty);
  const ask = (qty: number) => firstValueFrom(cartService.updateCampaignQuantity(4, qty));
  await firstValueFrom(cartService.refreshCart());
  // 3 goes out first. 4 and 5 arrive meanwhile and only replace the number wanted, so 5 is sent
  // next and 4 never is, yet all three callers hear true.
  const answers = [3, 4, 5].map(ask);
  await expect(units()).resolves.toEqual([5, 1]);
  await expect(Promise.all(answers)).resolves.toEqual([true, true, true]);
  await expect(units()).resolves.toEqual([5, 1]); // though the cart couldn't be loaded
  // The refused 9 is dropped, and the row falls back to 5, the last number accepted.
  await expect(ask(9)).resolves.toBe(false);
  await expect(units()).resolves.toEqual([5, 1]);
  expect(requests.filter((request) => request.startsWith('PATCH'))).toEqual(
    [3, 5, 9].map((qty) => `PATCH /carts/4/qty {"qty":${qty}}`),
  );
});

it('loads the cart after a change, tells why one was refused, and takes back none that was made', async () => {
  // Both lists are used up one answer per request. The refused 9 loads no cart, so the refusal at
  // the end of the carts meets the load after the last change, which still counts as made.
  const changes = [{}, refusal('Unit tidak mencukupi'), {}];
  const carts = [[], [], refusal('Sedang sibuk')];
  const { cartService, requests, toasts } = await setUp({
    'PATCH /carts/4/qty': () => changes.shift(),
    'DELETE /carts/4': {},
    'GET /investors/7/carts': () => carts.shift(),
  });
  await expect(firstValueFrom(cartService.updateCampaignQuantity(4, 3))).resolves.toBe(true);
  await expect(firstValueFrom(cartService.updateCampaignQuantity(4, 9))).resolves.toBe(false);
  await expect(firstValueFrom(cartService.removeCampaign(4))).resolves.toBe(true);
  await expect(firstValueFrom(cartService.updateCampaignQuantity(4, 1))).resolves.toBe(true);
  expect(requests).toEqual([
    'PATCH /carts/4/qty {"qty":3}',
    'GET /investors/7/carts',
    'PATCH /carts/4/qty {"qty":9}',
    'DELETE /carts/4',
    'GET /investors/7/carts',
    'PATCH /carts/4/qty {"qty":1}',
    'GET /investors/7/carts',
  ]);
  expect(toasts).toEqual(['Unit tidak mencukupi']);
});
