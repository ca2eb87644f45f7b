import { TestBed } from '@angular/core/testing';
import type { Investor } from '../../models/people/investor';
import { serve } from '../../testing/network';
import type { NavController } from '../navigation/nav-controller';
import { ShopGate } from './shop-gate';

const PROVEN = {
  completed: true,
  identity_file_filled: true,
  signature_file_filled: true,
  self_photo_file_filled: true,
};

it.each([
  ['a verified lender', { ...PROVEN, status: 'verified', digisign_status: 'activated' }, 'passes'],
  [
    'a profile without a photo',
    { ...PROVEN, self_photo_file_filled: false, status: 'verified' },
    'to the root, register-completion-modal',
  ],
  ['nobody at the main service', undefined, 'to the root, register-completion-modal'],
  ['one under review', { ...PROVEN, status: 'reviewed', digisign_status: 'activated' }, 'dropship.user.modal.sign'],
  [
    'one under review who signed',
    { ...PROVEN, status: 'reviewed', digisign_status: 'signed' },
    'dropship.user.modal.unverified',
  ],
  ['one who was refused', { ...PROVEN, status: 'unverified' }, 'dropship.user.modal.unverified'],
])('%s: %s', async (_who, investor, way) => {
  const { myStorage, pages } = await serve({});
  myStorage.user = { id: 7, investor: investor as Investor | undefined };
  const popToRoot = () => Promise.resolve(pages.push('to the root'));
  const navCtrl = { popToRoot } as unknown as NavController;
  const gate = TestBed.inject(ShopGate);
  expect(gate.handleValidateUser(navCtrl, undefined, true)).toBe(true);
  const passes = gate.handleValidateUser(navCtrl);
  await new Promise((done) => setTimeout(done));
  expect(passes ? 'passes' : pages.join(', ')).toBe(way);
});

it.each([
  ['guests sign in', null],
  ['who is signed in has an account loaded that is missing', 'abc'],
])('%s, and come back to what they wanted', async (_who, token) => {
  const { myStorage } = await serve({});
  myStorage.user = null;
  myStorage.token = token;
  const push = vi.fn();
  const navCtrl = { popToRoot: () => Promise.resolve(true), push } as unknown as NavController;
  expect(TestBed.inject(ShopGate).handleValidateUser(navCtrl, undefined, true)).toBe(false);
  await vi.waitFor(() =>
    expect(push).toHaveBeenCalledWith('before-login', { payload: { page: 'dropship.main' }, full: true }),
  );
});
