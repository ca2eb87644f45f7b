import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import type { StoredUser } from '../../models/base/stored-state';
import { refusal, serve } from '../../testing/network';
import { TopNotificatorService } from './top-notificator-service';

async function setUp(answers: Record<string, unknown> = {}) {
  const network = await serve(answers);
  return { ...network, service: TestBed.inject(TopNotificatorService) };
}

const unfinished = { completed: false, progress_count: { null_fields: ['bod'] } };

it.each<[string, object | null, boolean]>([
  ['a user who is no lender', null, false],
  ['an unfinished profile', { status: 'unverified', ...unfinished }, true],
  ['a profile under review', { status: 'reviewed', digisign_status: 'unregistered', completed: true }, false],
  ['an account for signatures', { status: 'reviewed', digisign_status: 'registered', ...unfinished }, true],
  ['documents to sign', { status: 'verified', digisign_status: 'document_sent' }, true],
  ['nothing to do', { status: 'verified', digisign_status: 'signed' }, false],
])('shows at the bell whether something waits: %s', async (_, investor, shown) => {
  const { service, myStorage } = await setUp();
  myStorage.user = { id: 7, investor } as StoredUser;
  await expect(firstValueFrom(service.show$)).resolves.toBe(shown);
});

it('lists what the lender must sign, and nothing of it once they have signed out', async () => {
  const item = { signature_required: true, digisign_signature_status: 'document_created' };
  const orders = [
    { id: 1, ...item },
    { id: 2, ...item, signature_required: false },
    { id: 3, ...item, digisign_signature_status: 'signed' },
  ];
  const { service, myStorage } = await setUp({
    'GET /investors/7/campaign-contracts/pending': [{ code: 'A', orders }],
  });
  await firstValueFrom(service.getCampaignContracts());
  await expect(firstValueFrom(service.orderItems$)).resolves.toEqual([{ id: 1, code: 'A', ...item }]);

  const late = firstValueFrom(service.getCampaignContracts(), { defaultValue: 'nothing' });
  myStorage.user = null;
  await expect(late).resolves.toBe('nothing');
  await expect(firstValueFrom(service.orderItems$)).resolves.toEqual([]);
});

it('stops turning when the contracts can not be had', async () => {
  const { service, myStorage, toasts } = await setUp({
    'GET /investors/7/campaign-contracts/pending': refusal('Sedang sibuk'),
  });
  const loading: boolean[] = [];
  service.orderLoading$.subscribe((flag) => loading.push(flag));
  await firstValueFrom(service.getCampaignContracts(), { defaultValue: null });
  myStorage.user = { id: 7 };
  await firstValueFrom(service.getCampaignContracts(), { defaultValue: null });
  expect(loading).toEqual([false, true, false]);
  expect(toasts).toEqual(['Sedang sibuk']);
});
