import { Injectable } from '@angular/core';
import type { InitializeOptions } from '@capgo/capacitor-social-login';
import { settings } from '../environment/settings';
import { isIos, isNative } from './platform';

export type SocialProvider = 'facebook' | 'google' | 'apple';

export interface SocialAccount {
  /** By which the provider vouches for the account. */
  token: string;
  /** Apple tells it, once. */
  name?: string;
}

/** Without this permission an iPhone gives no token of Facebook's. */
export class TrackingRefused extends Error {}

const OPTIONS = {
  facebook: { appId: settings.facebookAppId, clientToken: settings.facebookClientToken },
  google: {
    webClientId: settings.googleClientId,
    iOSClientId: settings.googleIosClientId,
    iOSServerClientId: settings.googleClientId,
  },
  apple: { clientId: settings.appleClientId },
} satisfies InitializeOptions;

const hasKey = { facebook: settings.facebookAppId, google: settings.googleClientId, apple: settings.appleClientId };

/** Signs in at Facebook, Google or Apple. Where a browser has no key for them, a sheet asks how it shall end. */
@Injectable({ providedIn: 'root' })
export class SocialLogin {
  /** Gives nothing when the user cancels. Fails with `TrackingRefused` when Facebook may not follow the user. */
  async signIn(provider: SocialProvider): Promise<SocialAccount | undefined> {
    if (STAND_INS && !isNative && !hasKey[provider]) {
      const { playSignIn } = await import('./social-login-stand-in');
      return playSignIn();
    }
    try {
      return await askProvider(provider);
    } catch (error) {
      if ((error as { code?: string }).code === 'USER_CANCELLED') return undefined;
      throw error;
    }
  }

  /** So that the next sign-in asks for the account again. */
  async signOut(): Promise<void> {
    const used = (['google', 'facebook'] as const).filter((provider) => hasKey[provider]);
    if (!used.length) return;
    const { SocialLogin: plugin } = await import('@capgo/capacitor-social-login');
    const signOutOf = async (provider: SocialProvider) => {
      if (isNative) await plugin.initialize({ [provider]: OPTIONS[provider] }); // else it knows only this run's sign-ins
      await plugin.logout({ provider });
    };
    await Promise.allSettled(used.map(signOutOf));
  }
}

async function askProvider(provider: SocialProvider): Promise<SocialAccount> {
  const { SocialLogin: plugin } = await import('@capgo/capacitor-social-login');
  await plugin.initialize({ [provider]: OPTIONS[provider] });
  if (provider === 'facebook') {
    if (isNative && isIos) {
      const { status } = await plugin.providerSpecificCall({ call: 'facebook#requestTracking', options: {} });
      if (status !== 'authorized') throw new TrackingRefused();
    }
    const { result } = await plugin.login({ provider, options: { permissions: ['public_profile', 'email'] } });
    return { token: result.accessToken?.token ?? '' };
  }
  if (provider === 'google') {
    const { result } = await plugin.login({ provider, options: {} });
    return { token: (result.responseType === 'online' && result.idToken) || '' };
  }
  const { result } = await plugin.login({ provider, options: { scopes: ['name', 'email'] } });
  const names = [result.profile.givenName, result.profile.familyName].filter((part) => !!part);
  return { token: result.idToken ?? '', name: names.map((part) => `${part} `).join('') };
}
