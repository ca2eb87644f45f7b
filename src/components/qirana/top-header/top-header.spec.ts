/*
 * Tests the header against served answers instead of a network: which buttons it offers as the
 * user changes, and what follows a scan that is cancelled, found or refused.
 */
import { TestBed } from '@angular/core/testing';
import { NavController } from '../../../providers/navigation/nav-controller';
import { refusal, serve } from '../../../testing/network';
import { QiranaTopHeaderComponent } from './top-header';

/**
 * Builds the header with a spy in place of push, so a test sees where it would lead without
 * opening a page. The providers are set before anything is injected, because TestBed refuses to be
 * configured afterwards.
 */
async function open(answers: Record<string, unknown> = {}) {
  const push = vi.fn();
  TestBed.configureTestingModule({
    providers: [{ provide: NavController, useValue: { push } }],
  });
  const service = await serve(answers);
  const header = TestBed.createComponent(QiranaTopHeaderComponent);
  const buttons = () =>
    [...(header.nativeElement as HTMLElement).querySelectorAll('button')].map((one) => one.ariaLabel);
  await header.whenStable();
  return { ...service, header, push, buttons };
}

it('shows each person what they can use; the menu is only on phones', async () => {
  const { header, buttons, myStorage } = await open();
  // Before a user is set, the bell tells of something new and the cart is offered. With user 7 the
  // cart is gone, and with null the scanner alone is left.
  expect(buttons()).toEqual(['Notifikasi baru', 'Keranjang, 0 program', 'Pindai kode QR']);
  myStorage.user = { id: 7 };
  await header.whenStable();
  expect(buttons()).toEqual(['Notifikasi', 'Pindai kode QR']);
  myStorage.user = null;
  await header.whenStable();
  expect(buttons()).toEqual(['Pindai kode QR']);
});

it('opens the campaign of a scanned code', async () => {
  const { header, push, requests, toasts } = await open({
    'GET /campaigns/a/b': { id: 3 },
    'GET /campaigns/lost': refusal('', 404),
  });
  const scan = async (code: string | null) => {
    // In the test scanCode takes its code from prompt, so null stands for a cancelled scan.
    vi.stubGlobal('prompt', () => code);
    await header.componentInstance.openQR();
  };
  await scan(null);
  expect(requests).toEqual([]);
  await scan('a/b');
  // openQR resolves once the request is under way, not when the campaign arrives, so the push has
  // to be waited for.
  await vi.waitFor(() => expect(push).toHaveBeenCalledOnce());
  expect(push.mock.lastCall).toMatchObject(['catalog-detail', { campaign: { id: 3 }, maxRating: 5 }]);
  await scan('lost');
  await vi.waitFor(() => expect(toasts).toEqual(['Program tidak ditemukan']));
  // Still the one call from the code that was found: the refused one ends in a toast and opens
  // nothing.
  expect(push).toHaveBeenCalledOnce();
});
