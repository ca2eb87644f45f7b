/*
 * Runs the refund panel against a served network and checks which writes it sends, in which order,
 * and what the user is told. setUp stores a user, opens the panel and hands back helpers to type
 * an address, press the button and list the PATCH paths. One test follows a lender to the end, the
 * other a buyer without a lender profile whose refund is refused.
 */
import { TestBed } from '@angular/core/testing';
import { DropshipOrder } from '../../../../models/dropship/dropship-order';
import { refusal, serve } from '../../../../testing/network';
import { wordsOf } from '../../../../testing/words-of';
import { RefundPanelComponent } from './refund-panel';

const ACCOUNT = { id: 3, bank_id: 2, account_name: 'Rizky', account_number: '123' };

async function setUp(user: object, refund: unknown = {}) {
  const network = await serve({
    'GET /banks/2': { id: 2, name: 'BNI' },
    'PATCH /users/7/bank-accounts/3': {},
    'PATCH /investors/7': {},
    'PATCH /orders/5/refund': refund,
    'GET /users/me': { id: 7, ...user },
  });
  // The user is stored before the panel is shown, because the panel fills its form from the
  // storage on opening.
  network.myStorage.user = { id: 7, bank_account: ACCOUNT, ...user };
  const fixture = TestBed.createComponent(RefundPanelComponent);
  const saved = vi.fn();
  fixture.componentInstance.saved.subscribe(saved);
  fixture.componentRef.setInput('order', new DropshipOrder({ id: 5, code: 'DS5' }));
  fixture.componentRef.setInput('show', true);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  const address = element.querySelector('textarea')!;
  // Setting the value alone fires no event, so the input event is dispatched by hand for the form
  // to notice the text.
  const write = (text: string) => {
    address.value = text;
    address.dispatchEvent(new Event('input', { bubbles: true }));
  };
  const send = async () => {
    element.querySelector<HTMLElement>('ion-button[color=secondary]')!.click();
    await fixture.whenStable();
  };
  // Keeps the path only: 'PATCH /orders/5/refund' becomes '/orders/5/refund'.
  const sent = () => network.requests.filter((request) => request.startsWith('PATCH')).map((one) => one.split(' ')[1]);
  return { ...network, element, address, saved, send, sent, write };
}

it('takes what is known, asks for the rest, and completes the profile of a lender', async () => {
  const { element, saved, send, sent, toasts, write } = await setUp({ investor: { id: 7 } });
  // The bank data are known but the address isn't, so the form is invalid and not a single write
  // may go out.
  await send();
  expect([sent(), wordsOf(element).includes('Alamat tidak boleh kosong')]).toEqual([[], true]);
  write('Jl. Tembalang 3');
  await send();
  await vi.waitFor(() => expect(saved).toHaveBeenCalledOnce());
  expect(sent()).toEqual(['/users/7/bank-accounts/3', '/investors/7', '/orders/5/refund']);
  // The panel's own toast comes last, as it waits for all the writes.
  const done = 'Berhasil mengubah profil';
  expect(toasts).toEqual([done, done, 'Berhasil menyimpan data bank dan alamat']);
});

it('a refusal keeps what was typed; who is no lender has no domicile to change', async () => {
  // Without an investor the write to /investors/7 must be missing from the list.
  const { address, saved, send, sent, toasts, write } = await setUp({}, refusal('Rekening ditolak'));
  write('Jl. Tono 1');
  await send();
  await vi.waitFor(() => expect(toasts).toContain('Rekening ditolak'));
  expect(sent()).toEqual(['/users/7/bank-accounts/3', '/orders/5/refund']);
  expect([address.value, saved.mock.calls.length]).toEqual(['Jl. Tono 1', 0]);
});
