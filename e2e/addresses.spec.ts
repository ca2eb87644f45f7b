import { readFileSync } from 'node:fs';
import { expect, test } from './fixture.ts';

const table = readFileSync('src/app/deep-links.ts', 'utf8');
const segments = [...table.matchAll(/^ {2}'?([\w.-]+)'?: \{(?:\s*segment: '([^']+)')?/gm)].map(
  ([, name, segment]) => segment ?? name!,
);

test('every page opens by its address', async ({ app, page, sandbox }) => {
  test.slow();
  expect(segments).toHaveLength(202);
  await app.signInAs('siti');
  await app.open();
  await expect(page.getByRole('tab')).toHaveCount(4);
  for (const segment of segments) {
    await page.evaluate((address) => {
      const root = document.querySelector('ion-app > ion-nav')!;
      const changed = new Promise((done) => root.addEventListener('ionNavDidChange', done));
      location.hash = address;
      return changed;
    }, `#/${segment}`);
  }
  const wrong = sandbox.requests().filter(({ path, status }) => status === 404 || /undefined|null|NaN/.test(path));
  expect(wrong).toEqual([]);
});
