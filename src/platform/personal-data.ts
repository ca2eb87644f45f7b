import { Injectable } from '@angular/core';
import { isIos, isNative } from './platform';

/** Each phone project has its own; Android's phones need no key. */
interface PersonalData {
  findKey(): Promise<{ key: string }>;
  clearCache(): Promise<void>;
}

async function call<T>(method: (plugin: PersonalData) => Promise<T>): Promise<T> {
  const { registerPlugin } = await import('@capacitor/core');
  return method(registerPlugin<PersonalData>('PersonalData'));
}

/** An iPhone's backups hold what the app stores there, but not this key. */
@Injectable({ providedIn: 'root' })
export class PhoneKey {
  /** Nothing on other phones, or when the keychain fails. */
  async find(): Promise<string> {
    if (!isNative || !isIos) return '';
    return call((plugin) => plugin.findKey()).then(
      ({ key }) => key,
      () => '',
    );
  }
}

/** Drops the pictures that a phone's web view keeps, of faces and documents too. */
export async function clearCache(): Promise<void> {
  if (isNative) await call((plugin) => plugin.clearCache()).catch(() => undefined);
}
