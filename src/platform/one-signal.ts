import type { OneSignalPlugin } from 'onesignal-cordova-plugin';

/** The push service's client. What the package exports depends on the bundler, what it adds to the window doesn't. */
export async function loadOneSignal(): Promise<OneSignalPlugin> {
  await import('onesignal-cordova-plugin');
  return (globalThis as unknown as { plugins: { OneSignal: OneSignalPlugin } }).plugins.OneSignal;
}
