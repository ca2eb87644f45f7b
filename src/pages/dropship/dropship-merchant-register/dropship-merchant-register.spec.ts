/*
 * Checks where the register page sends each kind of visitor and which notice it shows. open sets
 * up a recording navigation controller, served responses and a stored user, creates the page, and
 * returns a function that reads the outcome at the time of the call. The tests poll that function,
 * because the page acts asynchronously.
 */
import { TestBed } from '@angular/core/testing';
import { CAN_LEAVE, NavController } from '../../../providers/navigation/nav-controller';
import { serve } from '../../../testing/network';
import { wordsOf } from '../../../testing/words-of';
import DropshipMerchantRegisterPage from './dropship-merchant-register';

/**
 * The base of a lender with everything proven; a case spreads it and then overrides or adds the
 * one field it is about, so the override must come after the spread.
 */
const PROVEN = {
  completed: true,
  identity_file_filled: true,
  signature_file_filled: true,
  self_photo_file_filled: true,
};

async function open(user: object | null, shops: object[] = []) {
  const steps: string[] = [];
  // Records the page if one is passed, else the fixed name: pop() adds 'back' and push('x') adds
  // 'x'.
  const step = (name: string) => (page?: string) => Promise.resolve(steps.push(page ?? name));
  const navCtrl = { canGoBack: () => true, popToRoot: step('to root'), pop: step('back'), push: step('') };
  TestBed.configureTestingModule({
    providers: [
      { provide: CAN_LEAVE, useValue: true },
      { provide: NavController, useValue: navCtrl },
    ],
  });
  // The id 6 must match the one in the merchants path. Any shop in the list also turns the role
  // from user to merchant.
  const roles = [{ name: shops.length ? 'merchant' : 'user' }];
  const { myStorage, pages } = await serve({ 'GET /auth/me': { id: 6, roles }, 'GET /users/6/merchants': shops });
  // Storage is changed before the component is created, so the page starts with this state. For a
  // guest the token is cleared along with the user.
  if (user) Object.assign(myStorage, { user });
  else Object.assign(myStorage, { token: null, user: null });
  const fixture = TestBed.createComponent(DropshipMerchantRegisterPage);
  // Steps of the controller are listed before the pages from serve, whatever their order in time.
  // The notice is null when there is no heading.
  return () => {
    const notice = (fixture.nativeElement as HTMLElement).querySelector('qirana-notice h1');
    return { steps: [...steps, ...pages], notice: notice && wordsOf(notice) };
  };
}

it.each([
  ['a guest', null, ['to root', 'before-login'], null],
  ['a user who is no lender', {}, ['to root', 'register-completion-modal'], null],
  [
    'a lender whose profile lacks a proof',
    { investor: { ...PROVEN, self_photo_file_filled: false, status: 'verified' } },
    ['to root', 'register-completion-modal'],
    null,
  ],
  [
    'a reviewed lender who has not signed',
    { investor: { ...PROVEN, status: 'reviewed', digisign_status: 'activated' } },
    [],
    'Tanda Tangan Digital',
  ],
  [
    'a reviewed lender who has signed',
    { investor: { ...PROVEN, status: 'reviewed', digisign_status: 'signed' } },
    [],
    'Akun Belum Terverifikasi',
  ],
  ['a verified lender', { investor: { ...PROVEN, status: 'verified' } }, [], null],
])('%s', async (_name, user, steps, notice) => {
  // A guest's null passes through unchanged; other users get an id in front of their fields.
  const outcome = await open(user && { id: 7, ...user });
  await vi.waitFor(() => expect(outcome()).toEqual({ steps, notice }));
});

// The lender is the verified one from the table above, so the only difference is the shop, which
// alone must cause the step back.
it('who owns a shop already is led back', async () => {
  const outcome = await open({ id: 7, investor: { ...PROVEN, status: 'verified' } }, [{ id: 12 }]);
  await vi.waitFor(() => expect(outcome().steps).toEqual(['back']));
});
