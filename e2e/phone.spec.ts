/*
 * Makes the browser pass for a phone and tests what the app does with native plugins. The plugin
 * and method names are read from the Android and iOS sources, and before each test a script puts
 * them into the page together with a fake native side and Capacitor's real bridge. Calls from the
 * app go through that bridge to the fake, which notes them by name and mostly answers with
 * success. The tests read these notes back, and play a tapped push by calling the listener the app
 * had registered.
 */
import { globSync, readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, iPhone, test } from './fixture.ts';
import { button } from './steps.ts';

/**
 * One message from the bridge; callbackId has to come back with the answer, so that the bridge can
 * find the waiting promise.
 */
interface Call {
  callbackId: string;
  pluginId: string;
  methodName: string;
  options: { key?: string; value?: string };
}
type Answer = (result: unknown) => void;
interface Phone {
  calls: string[];
  /** What waits for pushes, by the name of the call that set it up. */
  pushes: Record<string, Answer>;
}
/**
 * Exists only inside the page, so it can be used only in functions that Playwright evaluates
 * there.
 */
declare const phone: Phone;
declare const Capacitor: { fromNative(answer: object): void };

/** What a phone can be asked for, as its plugins' sources say. */
const pluginsOf = (sources: string, plugin: RegExp, method: RegExp) =>
  globSync(sources).flatMap((file) => {
    // The plugin pattern must not carry the g flag, or exec would start the next file where the
    // last match ended. The method pattern needs it, because matchAll throws without it.
    const source = readFileSync(file, 'utf8');
    const name = plugin.exec(source)?.[1];
    const methods = [...source.matchAll(method)];
    // A file without a plugin name gives an empty list, which flatMap drops.
    return name ? [{ name, methods: methods.map(([, method]) => ({ name: method, rtype: 'promise' })) }] : [];
  });
const android = pluginsOf(
  '{node_modules/@*/*/android/src,android/app/src/main/java}/**/*.{java,kt}',
  /@CapacitorPlugin\([^)]*?name = "(\w+)"/,
  /@PluginMethod\b[^{]*?(?:void|fun) (\w+)\(/g,
);
const ios = pluginsOf(
  '{node_modules/@*/*/ios,ios/App/App}/**/*.swift',
  /jsName = "(\w+)"/,
  /CAPPluginMethod\(name: "(\w+)"/g,
);
const bridge = readFileSync('node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js', 'utf8');

/** Runs in the page before the app does. */
function becomePhone(): void {
  const own: Phone = { calls: [], pushes: {} };
  const answer = (name: string, { key, value }: Call['options']) => {
    // Backed by localStorage, so stored values outlive a reload; a key that was not set gives
    // null, not undefined.
    if (name === 'Preferences.get') return { value: localStorage.getItem(key!) };
    if (name === 'Preferences.set') localStorage.setItem(key!, value!);
    if (name === 'PersonalData.findKey') return { key: 'of this phone' };
    if (name === 'CameraPreview.capture') {
      // An empty canvas serves as the picture. All up to the comma is cut off, leaving the bare
      // base64 data.
      return { value: document.createElement('canvas').toDataURL('image/jpeg').replace(/^.*,/, '') };
    }
    return {};
  };
  const postMessage = (message: string) => {
    const { callbackId, pluginId, methodName, options } = JSON.parse(message) as Call;
    const name = `${pluginId}.${methodName}`;
    own.calls.push(name);
    if (methodName === 'login') return; // the provider's page never answers
    // Answers in a later task, as a real phone would, so postMessage has returned before the
    // result arrives.
    setTimeout(() => Capacitor.fromNative({ callbackId, success: true, data: answer(name, options) }));
  };
  // Cordova plugins come this way instead of through postMessage. The callback is kept under the
  // action's name, so a test can call it as often as it likes.
  const exec = (done: Answer, _failed: Answer, service: string, action: string) => {
    own.calls.push(`${service}.${action}`);
    own.pushes[action] = done;
    if (action === 'requestPermission') done(true);
  };
  Object.assign(window, { phone: own, androidBridge: { postMessage }, cordova: { exec } });
}

const asked = (page: Page) => page.evaluate(() => phone.calls);

test.beforeEach(async ({ page, userAgent }) => {
  const plugins = userAgent === iPhone.userAgent ? ios : android;
  const headers = `Capacitor = { Plugins: {}, PluginHeaders: ${JSON.stringify(plugins)} };`;
  // One script keeps the order: the bridge comes last and finds the plugin list and the fake
  // already in place. Only the text of becomePhone is sent, so that function cannot use constants
  // or imports of this module.
  await page.addInitScript(`${headers}(${becomePhone.toString()})();${bridge}`);
});

test('a phone shows the app, and the page that a tapped push is about', async ({ app, page }) => {
  await app.open();
  await expect.poll(() => asked(page)).toContain('OneSignalPush.requestPermission');
  const calls = ['ScreenOrientation.lock', 'SplashScreen.hide', 'PinnedHttp.pin'];
  expect(await asked(page)).toEqual(expect.arrayContaining(calls));
  const notification = { additionalData: { action: 'new_campaign' } };
  await page.evaluate((push) => phone.pushes['addNotificationClickListener']!(push), { notification });
  await page.waitForURL('/#/discover');
});

test('a promotion that opens the app is shown, though what shows it comes late', async ({ app, page }) => {
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    // Holds back just the scripts that mention the notification element, so the push arrives
    // before they do.
    if ((await response.text()).includes('app-notification')) await new Promise((done) => setTimeout(done, 500));
    await route.fulfill({ response });
  });
  await app.open();
  // Without this wait the listener might not be registered yet, and calling it would throw.
  await page.waitForFunction(() => 'addNotificationClickListener' in phone.pushes);
  // The payload is JSON text here, not an object, so the app has to parse it.
  const notification = { additionalData: { action: 'promotion', payload: '{"title":"Promo Ramadan"}' } };
  await page.evaluate((push) => phone.pushes['addNotificationClickListener']!(push), { notification });
  await expect(page.getByText('Promo Ramadan')).toBeVisible();
});

test('a phone takes a photo', async ({ app, page }) => {
  await app.open('camera-input');
  await page.getByRole('button', { name: 'Lanjutkan' }).click();
  await page.getByRole('button', { name: 'Ambil foto' }).click();
  await expect(page.getByAltText('Foto kamu')).toBeVisible();
});

test('a phone hands a banner on to its own browser, and the app stays where it was', async ({ app, page, sandbox }) => {
  const url = 'https://artikel.example/1';
  sandbox.next({ path: '/banners', body: { data: [{ title: 'Artikel', url, in_app: false }], meta: {} } });
  await page.route(url, (route) => route.abort('aborted')); // as the shell does that hands it on
  await app.open();
  // Starts listening before the click; otherwise the request could pass unnoticed.
  const handedOn = page.waitForRequest(url);
  await page.getByRole('button', { name: 'Artikel' }).click();
  await handedOn;
  await expect(page.getByRole('button', { name: 'Artikel' })).toBeVisible();
});

test.describe('an iPhone', () => {
  test.use(iPhone);
  test('lets people sign in elsewhere when they are back from a provider that never answers', async ({ app, page }) => {
    const logins = async () => (await asked(page)).filter((call) => call.endsWith('.login'));
    await app.open();
    await page.getByRole('tab', { name: 'Akun' }).click();
    // Two quick clicks may start only one login, as the exact list below demands.
    await button(page, 'Masuk dengan Facebook').dblclick();
    await expect.poll(logins).toEqual(['WebSignIn.login']);
    // Adds no call while the first login is pending. Leaving the tab and returning is what frees
    // the buttons, so the final list holds Facebook's and Apple's calls alone.
    await button(page, 'Masuk dengan Google').click();
    await page.getByRole('tab', { name: 'For You' }).click();
    await page.getByRole('tab', { name: 'Akun' }).click();
    await button(page, 'Masuk dengan Apple').click();
    await expect.poll(logins).toEqual(['WebSignIn.login', 'SocialLogin.login']);
  });
});

// The third value lists the PersonalData calls expected by the time the account page is shown:
// none on Android, findKey on an iPhone.
for (const [name, use, atFirst] of [
  ['an Android phone', {}, []],
  ['an iPhone', iPhone, ['findKey']],
] as const) {
  test.describe(name, () => {
    test.use(use);
    test('keeps a lender signed in, and no picture of who has left', async ({ app, page }) => {
      const privacy = async () => (await asked(page)).filter((call) => call.startsWith('PersonalData.'));
      await app.signInAs('siti');
      await app.open();
      await page.getByRole('tab', { name: 'Akun' }).click();
      await expect(button(page, 'Topup')).toBeVisible();
      expect(await privacy()).toEqual(atFirst.map((call) => `PersonalData.${call}`));
      await button(page, 'Keluar').click();
      await expect.poll(privacy).toContain('PersonalData.clearCache');
    });
  });
}
