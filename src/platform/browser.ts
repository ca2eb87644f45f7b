import { isNative } from './platform';

/** Opens an address outside the app: in the in-app browser, or with "_system" in the phone's own. */
export async function openBrowser(url: string, target?: string): Promise<void> {
  if (isNative && target !== '_system') {
    const { Browser } = await import('@capacitor/browser');
    await Browser.open({ url });
  } else {
    window.open(url, '_blank', 'noopener');
  }
}
