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

class BrowserStore extends KeyValueStore {
  // async, so that a browser that refuses storage rejects instead of throwing
  async get(key: string) {
    return localStorage.getItem(key);
  }

  async set(key: string, value: string) {
    localStorage.setItem(key, value);
  }
}
