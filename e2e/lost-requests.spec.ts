import { readFileSync } from 'node:fs';
import { clientOf } from '../sandbox/client.ts';
import type { ReceivedRequest } from '../sandbox/core/traffic.ts';
import type { Sandbox } from '../sandbox/server.ts';
import { expect, test } from './fixture.ts';
import { fill, loadingPages } from './loading-pages.ts';
import { Visitor, type Reading } from './visitor.ts';

const TELLS_FAILURE = /tidak dapat (dimuat|memuat|ditampilkan)|coba lagi/i;
/** In place of a figure. */
const DASH = /(?:^| )[-–—](?: |$)/;

/** The lines that the others don't have, or not as often. */
function without(lines: string[], others: string[]): string[] {
  const left = [...others];
  return lines.filter((line) => {
    const index = left.indexOf(line);
    if (index >= 0) left.splice(index, 1);
    return index < 0;
  });
}

function quote(lines: string[]): string {
  const quoted = lines.slice(0, 4).map((line) => `“${line.slice(0, 60)}”`);
  return `${quoted.join(', ')}${lines.length > 4 ? ` and ${lines.length - 4} more` : ''}`;
}

/** A page that lacks an answer says so, and nothing else in its place. */
function faultsOf({ lines, placeholders }: Reading, whole: Reading): string[] {
  const added = without(lines, whole.lines);
  const lacking = without(whole.lines, lines);
  const isKnown = (part: string) => whole.lines.some((line) => line.includes(part));
  const isDashed = (line: string) => DASH.test(line) && line.split(DASH).every(isKnown);
  const claims = added.filter((line) => !TELLS_FAILURE.test(line) && !isDashed(line));
  const faults: string[] = [];
  if (claims.length) faults.push(`says ${quote(claims)}`);
  if (placeholders > whole.placeholders) faults.push('stays grey');
  if (lacking.length && claims.length === added.length) faults.push(`lacks ${quote(lacking)} without a word`);
  return faults;
}

/** What a page has asked for. Pictures have a stand-in of their own, and a third page is lost as the second is. */
function requestsOf(sandbox: Sandbox): Pick<ReceivedRequest, 'path' | 'query'>[] {
  const distinct = new Map<string, ReceivedRequest>();
  for (const request of sandbox.requests()) {
    const { method, path, query } = request;
    const isPicture = /\/(assets|barcode)\b/.test(path);
    if (method !== 'GET' || isPicture || Number(query['page']) > 2) continue;
    distinct.set(JSON.stringify([path, query]), request);
  }
  return [...distinct.values()];
}

/** A list may have gone on meanwhile. */
const isWhole = ({ lines }: Reading, whole: Reading) =>
  !without(whole.lines, lines).length && !lines.some((line) => TELLS_FAILURE.test(line));

test('every page that loads a record or a list is among them', () => {
  const table = readFileSync('src/app/deep-links.ts', 'utf8');
  const entries = table.matchAll(/^ {2}'?([\w.-]+)'?: \{[^}]*?'\.\.\/(.+?)'/gm);
  const files = new Map([...entries].map(([, name, file]) => [name!, file!]));
  expect(files.size).toBe(table.match(/\bload: /g)!.length);
  // at its last step, and for somebody who is signed in and not known
  const loadingLater = ['umroh-order-modal', 'before-login'];
  const names = Object.values(loadingPages).flatMap((pages) => pages.map(([name]) => name));
  const listed = [...names, ...loadingLater].map((name) => files.get(name));
  const loads = (file: string) => /new (LoadedRecord|\w+List)\b/.test(readFileSync(`src/${file}.ts`, 'utf8'));
  expect([...files.values()].filter((file) => loads(file) && !listed.includes(file))).toEqual([]);
});

/** What was there is still there, and the page says that it isn't the latest. */
function faultsOfRefresh({ lines, placeholders }: Reading, whole: Reading): string[] {
  const gone = without(whole.lines, lines);
  const faults: string[] = [];
  if (gone.length) faults.push(`loses ${quote(gone)}`);
  if (placeholders) faults.push('turns grey');
  if (!lines.some((line) => TELLS_FAILURE.test(line))) faults.push('doesn’t say that it is out of date');
  return faults;
}

/** One for all tests of a worker: the app starts but once. */
let visitor: Promise<Visitor> | undefined;

for (const [area, pages] of Object.entries(loadingPages)) {
  for (const [name, params = {}, kept = {}, who = 'siti'] of pages) {
    const title = [name, params['param'], who !== 'siti' && `as ${who}`].filter(Boolean).join(' ');
    test(`${area}: ${title}`, async ({ browser, sandbox }) => {
      test.setTimeout(120_000);
      sandbox.setCard(who, 'activated');
      const login = sandbox.signIn(who);
      const client = clientOf(sandbox, who);
      const account = { ...login, paylaterToken: login.token, dropshipActiveUserType: 'merchant' };
      const [given, held] = [await fill(params, client), { ...account, ...(await fill(kept, client)) }];
      const app = await (visitor ??= Visitor.arrive(browser, sandbox.origin));

      sandbox.traffic.clear();
      await app.open(name, given, held);
      const whole = await app.read();
      expect(whole.placeholders, 'what is grey on the whole page').toBe(0);
      expect(isWhole(whole, whole), 'the whole page tells no failure').toBe(true);
      const requests = requestsOf(sandbox);
      expect(requests, 'what the page asks for').not.toEqual([]);

      const faults: string[] = [];
      for (const { path, query } of requests) {
        const lose = () => sandbox.next({ method: 'GET', path, query, status: 500, times: Infinity });
        const isLost = () => sandbox.requests().some(({ status }) => status === 500);
        const attempt = async () => {
          sandbox.traffic.clear();
          lose();
          await app.open(name, given, held);
          return app.read((reading) => isLost() && !faultsOf(reading, whole).length);
        };
        let reading = await attempt();
        if (isWhole(reading, whole)) {
          await app.restart(); // some lists are kept while the app runs
          reading = await attempt();
        }
        const found = faultsOf(reading, whole);
        const isShown = !isWhole(reading, whole);

        const recover = async () => {
          sandbox.traffic.clear();
          for (let tries = 0; tries < 2 && !isWhole(reading, whole); tries++) {
            await app.retry();
            reading = await app.read((again) => isWhole(again, whole));
          }
          const lacking = without(whole.lines, reading.lines);
          if (lacking.length) found.push(`never gets back ${quote(lacking)}`);
          else if (!isWhole(reading, whole)) found.push('never gets over it');
        };
        await recover();

        lose();
        // after a refresh the further pages of a list come anew
        if (isShown && !found.length && !(Number(query['page']) > 1) && (await app.pull())) {
          reading = await app.read((again) => isLost() && !faultsOfRefresh(again, whole).length);
          const lost = isLost() ? faultsOfRefresh(reading, whole) : [];
          found.push(...lost.map((fault) => `${fault} when it is pulled down`));
          await recover();
        }
        found.push(...app.errors.splice(0));
        const search = Object.entries(query).map((pair) => pair.join('='));
        const address = [path.replace('/sandbox/', ''), search.join('&')].filter(Boolean).join('?');
        if (found.length) faults.push(`without ${address} it ${found.join('; ')}`);
      }
      expect(faults).toEqual([]);
    });
  }
}
