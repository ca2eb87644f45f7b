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

const permissions = ['public_profile', 'email'];

/** On phones Facebook's own kit would follow people, and ask iPhone users for leave; its web page doesn't. */
const facebookPage = {
  appId: settings.facebookAppId,
  authorizationBaseUrl: 'https://www.facebook.com/dialog/oauth',
  responseType: 'token',
  scope: permissions.join(),
  redirectUrl: `fb${settings.facebookAppId}://authorize`,
  androidUseCustomTabs: true, // Facebook turns web views away
  iosPrefersEphemeralWebBrowserSession: false, // who is signed in there needn't type it all again
} as const;

const OPTIONS = {
  facebook: isNative ? { oauth2: { facebook: facebookPage } } : { facebook: { appId: settings.facebookAppId } },
  google: {
    google: {
      webClientId: settings.googleClientId,
      iOSClientId: settings.googleIosClientId,
      iOSServerClientId: settings.googleClientId,
    },
  },
  apple: { apple: { clientId: settings.appleClientId } },
} satisfies Record<SocialProvider, InitializeOptions>;

const hasKey = {
  facebook: settings.facebookAppId,
  google: settings.googleClientId,
  apple: settings.appleClientId || (isNative && isIos), // iPhones need none
};

/** Signs in at Facebook, Google or Apple. Where a browser has no key for them, a sheet asks how it shall end. */
@Injectable({ providedIn: 'root' })
export class SocialLogin {
  /** Gives nothing when the user cancels. */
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

  /** So that the next sign-in asks for the account again, and no token stays on the phone. */
  async signOut(): Promise<void> {
    const used = (['google', 'facebook', 'apple'] as const).filter((provider) => hasKey[provider]);
    if (!used.length) return;
    const { SocialLogin: plugin } = await import('@capgo/capacitor-social-login');
    const signOutOf = async (provider: SocialProvider) => {
      if (isNative) await plugin.initialize(OPTIONS[provider]); // else it knows only this run's sign-ins
      await plugin.logout(
        isNative && provider === 'facebook' ? { provider: 'oauth2', providerId: provider } : { provider },
      );
    };
    await Promise.allSettled(used.map(signOutOf));
  }
}

async function askProvider(provider: SocialProvider): Promise<SocialAccount> {
  const { SocialLogin: plugin } = await import('@capgo/capacitor-social-login');
  await plugin.initialize(OPTIONS[provider]);
  if (provider === 'facebook') {
    const { registerPlugin } = await import('@capacitor/core');
    const webPage = isIos ? registerPlugin<typeof plugin>('WebSignIn') : plugin;
    const { result } = isNative
      ? await webPage.login({ provider: 'oauth2', options: { providerId: provider } })
      : await plugin.login({ provider, options: { permissions } });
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
