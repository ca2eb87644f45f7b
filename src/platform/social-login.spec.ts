const plugin = vi.hoisted(() => ({ initialize: vi.fn(), login: vi.fn(), logout: vi.fn() }));
const webSignIn = vi.hoisted(() => ({ login: vi.fn() }));
vi.mock('@capgo/capacitor-social-login', () => ({ SocialLogin: plugin }));
vi.mock('@capacitor/core', () => ({ registerPlugin: () => webSignIn }));

it('signs in through the web page of Facebook, and leaves no token of any provider on an iPhone', async () => {
  vi.stubGlobal('Capacitor', { isNativePlatform: () => true });
  vi.stubGlobal('navigator', { userAgent: 'iPhone' });
  onTestFinished(() => {
    vi.unstubAllGlobals();
    vi.resetModules();
  });
  vi.resetModules(); // what the phone is gets found out once
  const { settings } = await import('../environment/settings');
  Object.assign(settings, { facebookAppId: '12', googleClientId: 'g' });
  const { SocialLogin } = await import('./social-login');
  const socialLogin = new SocialLogin();

  webSignIn.login.mockResolvedValue({ result: { accessToken: { token: 'x' } } });
  await expect(socialLogin.signIn('facebook')).resolves.toEqual({ token: 'x' });
  const facebook = expect.objectContaining({ appId: '12', redirectUrl: 'fb12://authorize' }) as object;
  expect(plugin.initialize).toHaveBeenCalledExactlyOnceWith({ oauth2: { facebook } });

  await socialLogin.signOut();
  const facebookToo = { provider: 'oauth2', providerId: 'facebook' };
  expect(plugin.logout.mock.calls.flat()).toEqual([{ provider: 'google' }, facebookToo, { provider: 'apple' }]);
});
