// npm run build: the web app into www/. The file named by QIRANA_SETTINGS sets what src/environment/settings.ts lists.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

const release = process.argv.includes('--release');
const file = process.env.QIRANA_SETTINGS;
const settings = file ? JSON.parse(readFileSync(file, 'utf8')) : {};

if (release) {
  const needed = ['apiUrl', 'apiUrlUmroh', 'dropshipApiUrl', 'paylaterApiUrl', 'storeKey'];
  const missing = needed.filter((name) => !settings[name]);
  if (missing.length) {
    console.error(`A release needs ${missing.join(', ')} in the file that QIRANA_SETTINGS names.`);
    process.exit(1);
  }
}

const { status } = spawnSync(
  process.execPath,
  [
    'node_modules/@angular/cli/bin/ng.js',
    'build',
    ...['--define', `SETTINGS=${JSON.stringify(settings)}`],
    ...['--define', `STAND_INS=${!release}`],
  ],
  {
    env: { ...process.env, NG_BUILD_OPTIMIZE_CHUNKS: '1' },
    stdio: 'inherit',
  },
);
process.exit(status ?? 1);
