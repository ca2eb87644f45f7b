import { Injectable } from '@angular/core';
import { isNative } from './platform';

/** Texts that outlive a restart of the app. */
@Injectable({ providedIn: 'root', useFactory: () => (isNative ? new PhoneStore() : new BrowserStore()) })
export abstract class KeyValueStore {
  abstract get(key: string): Promise<string | null>;
  abstract set(key: string, value: string): Promise<void>;
}

class PhoneStore extends KeyValueStore {
  private readonly plugin = import('@capacitor/preferences');

  async get(key: string) {
    const { Preferences } = await this.plugin;
    return (await Preferences.get({ key })).value;
  }

  async set(key: string, value: string) {
    const { Preferences } = await this.plugin;
    await Preferences.set({ key, value });
  }
}

/** A browser that refuses storage throws, which becomes a rejection here. */
class BrowserStore extends KeyValueStore {
  get(key: string) {
    return new Promise<string | null>((resolve) => resolve(localStorage.getItem(key)));
  }

  set(key: string, value: string) {
    return new Promise<void>((resolve) => resolve(localStorage.setItem(key, value)));
  }
}
