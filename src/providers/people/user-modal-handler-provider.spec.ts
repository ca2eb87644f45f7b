import { TestBed } from '@angular/core/testing';
import type { StoredUser } from '../../models/base/stored-state';
import { serve } from '../../testing/network';
import { type Modal, ModalRegistry } from '../navigation/modal-registry';
import { UserModalHandlerProvider } from './user-modal-handler-provider';

const answers = {
  'GET /digisign-documents/1/status': { status: true },
  'GET /digisign-documents/2/status': { status: false },
  'GET /investors/7/campaign-contracts/pending': [{ code: 'A', orders: [] }],
  'GET /investors/8/campaign-contracts/pending': [],
};

const lender = (investor: object, status = 'active') => ({ id: 7, status, investor: { id: 7, ...investor } });
const documents = (contract_document_id: number | null, loa_document_id: number | null) =>
  lender({ digisign_status: 'document_sent', contract_document_id, loa_document_id });

it.each<[string, object, string | null]>([
  ['blocked', lender({ status: 'verified', digisign_status: 'registered' }, 'blocked'), 'user-blocked-modal'],
  ['not activated', lender({ digisign_status: 'registered' }, 'pending'), null],
  ['no lender', { id: 7, status: 'active', investor: null }, null],
  ['account for signatures not activated', lender({ digisign_status: 'registered' }), 'digisign-landing'],
  ['contract unsigned', documents(2, 1), 'digisign-contract-sign-landing'],
  ['letter unsigned', documents(1, 2), 'digisign-sign-landing'],
  ['contract unsigned, letter not sent', documents(2, null), 'digisign-contract-sign-landing'],
  ['both unsigned', documents(2, 2), null],
  ['both signed', documents(1, 1), null],
  ['contracts of orders unsigned', lender({ digisign_status: 'signed' }), 'digisign-order-sign-notification'],
  ['nothing left', lender({ id: 8, digisign_status: 'signed' }), null],
])('leads a user to what is due: %s', async (_, user, page) => {
  const { myStorage, pages } = await serve(answers);
  myStorage.user = user as StoredUser;
  TestBed.inject(UserModalHandlerProvider).initialize();
  if (!page) await new Promise((settled) => setTimeout(settled, 10));
  await vi.waitFor(() => expect(pages).toEqual(page ? [page] : []));
});

it.each<[string, object, string]>([
  ['the notice, with nothing left', lender({ id: 8, digisign_status: 'signed' }), 'dropship.user.modal.unverified'],
  ['the contract, with both unsigned', documents(2, 2), 'digisign-contract-sign-landing'],
])('answers who asks by a tap: %s', async (_, user, page) => {
  const { myStorage, pages } = await serve(answers);
  myStorage.user = user as StoredUser;
  TestBed.inject(UserModalHandlerProvider).initialize({ page: 'hajj-home' }, true);
  await vi.waitFor(() => expect(pages).toEqual([page]));
});

it('opens one page though start-up still waits for a user when one signs in', async () => {
  const { myStorage, pages } = await serve(answers);
  const userModalHandler = TestBed.inject(UserModalHandlerProvider);
  myStorage.user = null;
  userModalHandler.initialize();
  myStorage.user = lender({ digisign_status: 'registered' }) as StoredUser;
  userModalHandler.initialize();
  await vi.waitFor(() => expect(pages).toEqual(['digisign-landing']));
});

it('ends a check that still asks, and leads on to where the latest one returns', async () => {
  const { myStorage, requests } = await serve(answers);
  const open = {
    present: () => Promise.resolve(),
    onDidDismiss: () => new Promise(() => undefined),
  } as Modal<undefined>;
  const create = vi.spyOn(TestBed.inject(ModalRegistry), 'create').mockResolvedValue(open);
  myStorage.user = documents(2, 1) as StoredUser;
  const userModalHandler = TestBed.inject(UserModalHandlerProvider);
  userModalHandler.initialize();
  userModalHandler.initialize({ page: 'hajj' });
  userModalHandler.initialize();
  await vi.waitFor(() => expect(requests).toHaveLength(4));
  expect(create.mock.calls.map(([page, params]) => [page, params])).toEqual([
    ['digisign-contract-sign-landing', { payload: { page: 'hajj' } }],
  ]);
});
