import { SocialLogin, TrackingRefused } from './social-login';

const plugin = vi.hoisted(() => {
  vi.stubGlobal('Capacitor', { isNativePlatform: () => true });
  vi.stubGlobal('navigator', { userAgent: 'iPhone' });
  return { initialize: vi.fn(), providerSpecificCall: vi.fn(), login: vi.fn() };
});
vi.mock('@capgo/capacitor-social-login', () => ({ SocialLogin: plugin }));

it('asks an iPhone for the permission that Facebook needs before it signs in', async () => {
  plugin.login.mockResolvedValue({ result: { accessToken: { token: 'x' } } });
  plugin.providerSpecificCall.mockResolvedValueOnce({ status: 'denied' });
  await expect(new SocialLogin().signIn('facebook')).rejects.toBeInstanceOf(TrackingRefused);
  expect(plugin.login).not.toHaveBeenCalled();
  plugin.providerSpecificCall.mockResolvedValueOnce({ status: 'authorized' });
  await expect(new SocialLogin().signIn('facebook')).resolves.toEqual({ token: 'x' });
});
