import type { CapacitorConfig } from '@capacitor/cli';
import { readFileSync } from 'node:fs';

const file = process.env['QIRANA_SETTINGS'];
const settings = (file ? JSON.parse(readFileSync(file, 'utf8')) : {}) as { appId?: string };

const config: CapacitorConfig = {
  appId: settings.appId ?? 'id.qirana.app',
  appName: 'Qirana',
  webDir: 'www',
  plugins: {
    SplashScreen: { launchAutoHide: false, backgroundColor: '#ffffff' }, // the app hides it with its first screen
    Keyboard: { resize: 'native' },
    StatusBar: { style: 'DARK', backgroundColor: '#0c80bc' },
    SocialLogin: { providers: { facebook: false } }, // its kit tracks people; the app signs in through a web page
    SystemBars: { style: 'LIGHT', initialViewportFitValueHint: 'cover' }, // for the bar at the foot
  },
  experimental: {
    ios: {
      spm: {
        swiftToolsVersion: '6.1', // for the traits
        packageTraits: { '@capacitor-firebase/analytics': ['AnalyticsWithoutAdIdSupport'] },
        // without a link, Swift takes this package for another one whose folder is called "analytics"
        packageOptions: { '@capacitor-firebase/analytics': { symlink: true } },
      },
    },
  },
};

export default config;
