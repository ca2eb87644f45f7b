import { isNative } from './platform';

/**
 * The window in which Google signs somebody in comes back to the app's own address, with a token in it. The plugin
 * hands that to the window behind and closes this one.
 */
export async function returnFromProvider(): Promise<void> {
  if (!isNative && /[#&](access_token|error)=/.test(location.hash)) await import('@capgo/capacitor-social-login');
}
