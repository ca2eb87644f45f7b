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
  },
};

export default config;
