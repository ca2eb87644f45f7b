import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { CampaignSummary } from '../../models/campaigns/campaign-summary';
import { SocialLogin } from '../../platform/social-login';
import { refusal, serve } from '../../testing/network';
import { StandingMessages } from '../feedback/standing-messages';
import { AuthService } from './auth-service';

const ani = { id: 7, status: 'active', investor: { id: 7, wallet: { id: 3 } } };
const signedIn = { token: 'new', remember_token: 'r', username: 'ani' };

async function setUp(answers: Record<string, unknown>, results?: Record<string, unknown>) {
  const socialLogin = { signIn: vi.fn().mockResolvedValue({ token: 'x', name: 'Ani ' }), signOut: vi.fn() };
  TestBed.configureTestingModule({ providers: [{ provide: SocialLogin, useValue: socialLogin }] });
  const network = await serve({ 'GET /users/me': ani, 'POST /auth': signedIn, ...answers }, results);
  const authService = TestBed.inject(AuthService);
  authService.logout();
  return { ...network, socialLogin, authService };
}

it('signs in with a password', async () => {
  const { authService, myStorage } = await setUp({});
  const credentials = { username: 'ani', password: 'x' };
  await expect(firstValueFrom(authService.login(credentials))).resolves.toMatchObject({ id: 7 });
  const { token, loginData, user, wallet, dropshipActiveUserType } = myStorage;
  expect([token, loginData, user?.id, wallet.id, dropshipActiveUserType]).toEqual(['new', credentials, 7, 3, 'user']);
});

it('leaves a reseller whose session has ended the shop that he acted for', async () => {
  const { authService, myStorage } = await setUp({});
  myStorage.dropshipActiveUserType = 'merchant';
  await firstValueFrom(authService.login({ username: 'ani', password: 'x' }));
  expect(myStorage.dropshipActiveUserType).toBe('merchant');
});

it.each([
  ['is refused', refusal('Password salah', 401), 'Password salah'],
  ['meets a fault', refusal('Coba lagi nanti', 500), 'Coba lagi nanti'],
  ['gets an answer without a token', null, 'Harap Periksa Koneksi Kamu'],
  ['gets an answer that can not be read', new Response('<h1>Hotspot</h1>'), 'Harap Periksa Koneksi Kamu'],
])('leaves nothing behind that a later request could sign in with when a sign-in %s', async (_, answer, told) => {
  const { authService, myStorage, requests, toasts } = await setUp({ 'POST /auth': answer });
  await expect(firstValueFrom(authService.login({ username: 'ani', password: 'x' }))).rejects.toBeDefined();
  expect(toasts).toEqual([told]);
  expect(requests).toHaveLength(1);
  expect([myStorage.token, myStorage.user, myStorage.loginData]).toEqual([null, null, null]);
});

it('keeps a sign-in whose account could not be loaded, and loads it when asked to', async () => {
  const answers: unknown[] = [refusal('', 500), refusal('', 500), refusal('', 500), ani];
  const { authService, myStorage } = await setUp({ 'GET /users/me': () => answers.shift() });
  const { shown } = TestBed.inject(StandingMessages);
  await firstValueFrom(authService.login({ username: 'ani', password: 'x' }));
  expect([myStorage.token, myStorage.user]).toEqual(['new', null]);
  shown()[0]!.action!.handler();
  await vi.waitFor(() => expect(myStorage.user?.id).toBe(7));
  expect(shown()).toEqual([]);
});

it('signs in to the end though the page is left', async () => {
  const leave = () => page.unsubscribe();
  const { authService, myStorage } = await setUp({ 'GET /users/me': () => (leave(), ani) });
  const page = authService.login({ username: 'ani', password: 'x' }).subscribe();
  await vi.waitFor(() => expect(myStorage.user?.id).toBe(7));
});

describe('signs in with a social account', () => {
  const [referral, disclaimer] = ['auth.referral', 'social-login-disclaimer'];
  it.each<[string, object, object, string[], object]>([
    ['that is known', { email: 'a@b.id', user: {} }, {}, [], {}],
    [
      'that is new',
      { email: 'a@b.id' },
      { [referral]: { referral_code: 'budi' } },
      [referral],
      { referral_code: 'budi' },
    ],
    ['that is new, without a code', { email: 'a@b.id' }, {}, [referral], {}],
    [
      'without an e-mail address',
      {},
      { [disclaimer]: { submitted: true, emailValue: 'c@d.id' } },
      [disclaimer],
      { email: 'c@d.id' },
    ],
  ])('%s', async (_, known, results, opened, added) => {
    const check = () => Response.json(known);
    const { authService, myStorage, requests, pages, socialLogin } = await setUp(
      { 'GET /users-social/check': check },
      results as Record<string, unknown>,
    );
    await firstValueFrom(authService.loginSocial('apple'));
    expect(pages).toEqual(opened);
    expect(requests[0]).toBe('GET /users-social/check?type=apple&token=x');
    expect(JSON.parse(requests[1]!.replace('POST /auth ', ''))).toEqual({
      type: 'apple',
      token: 'x',
      name: 'Ani ',
      ...added,
    });
    expect(myStorage.loginData).toEqual({ type: 'remember_token', token: 'r', username: 'ani' });
    expect([myStorage.token, myStorage.user?.id, myStorage.dropshipActiveUserType]).toEqual(['new', 7, 'user']);
    expect(socialLogin.signOut).toHaveBeenCalledOnce();
  });

  it('unless the user gives up', async () => {
    const check = () => Response.json({});
    const { authService, requests, toasts, socialLogin } = await setUp({ 'GET /users-social/check': check });
    await expect(firstValueFrom(authService.loginSocial('google'))).rejects.toEqual({ message: 'close' });
    expect(socialLogin.signOut).toHaveBeenCalledOnce();
    socialLogin.signIn.mockResolvedValue(undefined);
    await expect(firstValueFrom(authService.loginSocial('google'))).rejects.toEqual({ message: 'close' });
    expect([requests.length, toasts]).toEqual([1, []]);
  });
});

it('leaves nothing of a person behind, and what belongs to the phone', async () => {
  const { authService, myStorage } = await setUp({});
  await firstValueFrom(authService.login({ username: 'ani', password: 'x' }));
  Object.assign(myStorage, { customer: { id: 1 }, financialPlanner: { id: 1 }, hajjFinancing: { id: 1 } });
  myStorage.paylaterToken = 'card';
  myStorage.dropshipMerchant = 4;
  myStorage.hasSeenGettingStarted = 'seen';
  myStorage.language = 'EN';
  myStorage.campaignSummary = new CampaignSummary({ principal_amount: 5 });
  authService.logout();
  const { token, loginData, user, wallet, customer, financialPlanner, hajjFinancing, paylaterToken } = myStorage;
  const left = [token, loginData, user, customer, financialPlanner, hajjFinancing, paylaterToken];
  expect([...left, myStorage.dropshipMerchant, myStorage.dropshipActiveUserType].filter(Boolean)).toEqual([]);
  expect(wallet.id).toBeUndefined();
  expect([myStorage.hasSeenGettingStarted, myStorage.language]).toEqual(['seen', 'EN']);
  expect(myStorage.campaignSummary?.principal.amount).toBe(5);
});
