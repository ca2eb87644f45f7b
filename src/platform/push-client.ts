import { Injectable } from '@angular/core';
import { settings } from '../environment/settings';
import { loadOneSignal } from './one-signal';
import { isNative } from './platform';

/** What the server sends along with a push: `payload` is JSON. */
export interface PushData {
  action?: string;
  payload?: string;
}

/** Gets each push that arrives while the app is in front, and each that was tapped in the list of notifications. */
export type PushListener = (inFront: boolean, data: PushData) => void;

/** Listens to the push service. A browser that talks to the sandbox gets its pushes from there. */
@Injectable({ providedIn: 'root' })
export class PushClient {
  async start(listener: PushListener): Promise<void> {
    if (isNative) return listenOnPhone(listener);
    if (STAND_INS) (await import('./push-client-stand-in')).listenToSandbox(listener);
  }
}

async function listenOnPhone(listener: PushListener): Promise<void> {
  const plugin = await loadOneSignal();
  plugin.initialize(settings.oneSignalAppId);
  plugin.Notifications.addEventListener('foregroundWillDisplay', (event) => {
    event.preventDefault(true); // the app shows it by itself
    listener(true, event.getNotification().additionalData);
  });
  plugin.Notifications.addEventListener('click', ({ notification }) => listener(false, notification.additionalData));
  await plugin.Notifications.requestPermission();
}
