import { isNative } from './platform';

/** Opens an address outside the app: in the in-app browser, or with "_system" in the phone's own. */
export async function openBrowser(url: string, target?: string): Promise<void> {
  if (!isNative) {
    window.open(url, '_blank', 'noopener');
  } else if (target === '_system') {
    location.href = url; // the phone's shell hands it on; a window would need a tap just before
  } else {
    const { Browser } = await import('@capacitor/browser');
    await Browser.open({ url });
  }
}
