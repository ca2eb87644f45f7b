import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';
import { isIos, isNative } from './platform';

/** Portrait only, and a status bar in the app's colour. */
export async function setUpPhone(): Promise<void> {
  // the keyboard takes its room from the app, and iOS leaves the field that it covers where it is
  addEventListener('resize', () => document.activeElement?.scrollIntoView({ block: 'nearest' }));
  const [{ ScreenOrientation }, { StatusBar, Style }, { trustPinnedCertificates }] = await Promise.all([
    import('@capacitor/screen-orientation'),
    import('@capacitor/status-bar'),
    import('./native-http'),
  ]);
  void trustPinnedCertificates().catch(console.debug);
  await ScreenOrientation.lock({ orientation: 'portrait' });
  await StatusBar.setStyle({ style: Style.Dark });
  if (isIos) return;
  await StatusBar.setBackgroundColor({ color: '#0c80bc' });
  await StatusBar.setOverlaysWebView({ overlay: false });
}

/** Its tracker's id lies in the phone projects, in the analytics service's own files. */
export async function startAnalytics(): Promise<void> {
  const { registerPlugin } = await import('@capacitor/core');
  // the package's own object draws its browser part in, which needs a library that the phone doesn't
  await registerPlugin<FirebaseAnalyticsPlugin>('FirebaseAnalytics').setEnabled({ enabled: true });
}

export async function hideSplashScreen(): Promise<void> {
  if (!isNative) return;
  const { SplashScreen } = await import('@capacitor/splash-screen');
  await SplashScreen.hide();
}
