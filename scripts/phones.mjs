// "npx cap sync" begins with this: it gives the builds of both phone projects what the settings say.
import { copyFileSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';

const file = process.env.QIRANA_SETTINGS;
const settings = file ? JSON.parse(readFileSync(file, 'utf8')) : {};
const { appId } = JSON.parse(process.env.CAPACITOR_CONFIG);
const { version } = JSON.parse(readFileSync('package.json', 'utf8'));
const { build = 0 } = settings; // what the stores have seen of this version
if (build > 99) throw new Error('"build" ends at 99: the next one needs a new version');
const release = version.split('.').reduce((number, part) => number * 1000 + Number(part), 0);

const values = {
  APP_ID: appId,
  APP_VERSION: version,
  APP_BUILD: release * 100 + build, // a store takes each number once, and none below the last
  DEVELOPMENT_TEAM: settings.appleTeamId,
  FACEBOOK_APP_ID: settings.facebookAppId,
  GOOGLE_IOS_CLIENT: settings.googleIosClientId?.replace('.apps.googleusercontent.com', ''),
};
const lines = Object.entries(values).map(([name, value = '']) => `${name} = ${value}\n`);
for (const target of ['android/settings.properties', 'ios/settings.xcconfig']) writeFileSync(target, lines.join(''));

for (const target of ['android/app/google-services.json', 'ios/App/App/GoogleService-Info.plist']) {
  const source = file && join(dirname(file), basename(target));
  if (source && existsSync(source)) copyFileSync(source, target);
  else rmSync(target, { force: true });
}
