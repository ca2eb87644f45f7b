const plugin = vi.hoisted(() => ({ initialize: vi.fn(), providerSpecificCall: vi.fn(), login: vi.fn() }));
vi.mock('@capgo/capacitor-social-login', () => ({ SocialLogin: plugin }));

it('asks an iPhone for the permission that Facebook needs before it signs in', async () => {
  vi.stubGlobal('Capacitor', { isNativePlatform: () => true });
  vi.stubGlobal('navigator', { userAgent: 'iPhone' });
  onTestFinished(() => {
    vi.unstubAllGlobals();
    vi.resetModules();
  });
  vi.resetModules(); // what the phone is gets found out once
  const { SocialLogin, TrackingRefused } = await import('./social-login');
  const socialLogin = new SocialLogin();

  plugin.login.mockResolvedValue({ result: { accessToken: { token: 'x' } } });
  plugin.providerSpecificCall.mockResolvedValueOnce({ status: 'denied' });
  await expect(socialLogin.signIn('facebook')).rejects.toBeInstanceOf(TrackingRefused);
  expect(plugin.login).not.toHaveBeenCalled();
  plugin.providerSpecificCall.mockResolvedValueOnce({ status: 'authorized' });
  await expect(socialLogin.signIn('facebook')).resolves.toEqual({ token: 'x' });
});
