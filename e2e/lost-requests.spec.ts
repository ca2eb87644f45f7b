import { clientOf } from '../sandbox/client.ts';
import { expect, test } from './fixture.ts';
import { fill, loadingPages } from './loading-pages.ts';
import { Visitor, type Reading } from './visitor.ts';

/** Pages that still get it wrong. Whoever mends one takes its name out. */
const OPEN: Record<string, string[]> = {
  campaigns: [
    'catalog-activity',
    'catalog-activity-detail',
    'catalog-detail',
    'catalog-investor',
    'catalog-review-detail',
    'catalog-review-investment',
    'catalog-share',
    'order-summary',
  ],
  partners: ['partner-detail', 'partner-modal'],
};

const TELLS_FAILURE = /tidak dapat (dimuat|ditampilkan)|Coba Lagi/i;
/** In place of a figure. */
const DASH = /(^| )[-–—]( |$)/;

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
  const claims = added.filter((line) => !TELLS_FAILURE.test(line) && (!DASH.test(line) || /\d/.test(line)));
  const faults: string[] = [];
  if (claims.length) faults.push(`says ${quote(claims)}`);
  if (placeholders > whole.placeholders) faults.push('stays grey');
  if (lacking.length && claims.length === added.length) faults.push(`lacks ${quote(lacking)} without a word`);
  return faults;
}

/** A list may have gone on meanwhile. */
const isWhole = ({ lines }: Reading, whole: Reading) =>
  !without(whole.lines, lines).length && !lines.some((line) => TELLS_FAILURE.test(line));

for (const [area, pages] of Object.entries(loadingPages)) {
  for (const [name, params = {}, kept = {}] of pages) {
    const page = [name, params['param']].filter(Boolean).join(' ');
    const isOpen = OPEN[area]?.includes(page) && !process.env['OPEN'];
    (isOpen ? test.fixme : test)(`${area}: ${page}`, async ({ app, page, sandbox }) => {
      test.setTimeout(120_000);
      sandbox.setCard('siti', 'activated');
      const siti = clientOf(sandbox, 'siti');
      const login = sandbox.signIn('siti');
      const held = {
        ...login,
        paylaterToken: login.token,
        dropshipActiveUserType: 'merchant',
        ...(await fill(kept, siti)),
      };
      const given = await fill(params, siti);
      const visitor = new Visitor(page);
      await app.signInAs('siti');
      await visitor.start();
      await visitor.read();

      sandbox.traffic.clear();
      await visitor.open(name, given, held);
      const whole = await visitor.read();
      const asked = sandbox.requests().filter(({ method, path }) => method === 'GET' && !path.includes('/assets/'));
      const distinct = new Map(asked.map(({ path, query }) => [JSON.stringify([path, query]), { path, query }]));
      const requests = [...distinct.values()].filter(({ query }) => !(Number(query['page']) > 2)); // as the second page
      expect(requests, 'what the page asks for').not.toEqual([]);

      const faults: string[] = [];
      for (const { path, query } of requests) {
        sandbox.traffic.clear();
        sandbox.next({ method: 'GET', path, query, status: 500, times: Infinity });
        const attempt = async () => {
          await visitor.open(name, given, held);
          const hasFailed = () => sandbox.requests().some(({ status }) => status === 500);
          return visitor.read((reading) => hasFailed() && !faultsOf(reading, whole).length);
        };
        let failed = await attempt();
        if (isWhole(failed, whole)) {
          await visitor.start(); // some lists are kept while the app runs
          failed = await attempt();
        }
        const found = faultsOf(failed, whole);

        sandbox.traffic.clear();
        if (!isWhole(failed, whole)) {
          await visitor.retry();
          const again = await visitor.read((reading) => isWhole(reading, whole));
          if (!isWhole(again, whole)) found.push(`never gets back ${quote(without(whole.lines, again.lines))}`);
        }
        const search = Object.entries(query).map((pair) => pair.join('='));
        const address = [path.replace('/sandbox/', ''), search.join('&')].filter(Boolean).join('?');
        if (found.length) faults.push(`without ${address} it ${found.join('; ')}`);
      }
      expect(faults).toEqual([]);
    });
  }
}
