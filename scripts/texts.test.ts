import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { test } from 'node:test';
import id from '../src/i18n/id.ts';

const literal = /'([a-z][\w-]*(?:\.[\w-]+)+)' \| translate|\b(?:instant|text)\('([a-z][\w-]*(?:\.[\w-]+)+)'\)/g;

test('every text that is asked for by its name is in the dictionary', () => {
  const missing = globSync('src/**/*.{html,ts}')
    .filter((file) => !file.endsWith('.spec.ts'))
    .flatMap((file) => [...readFileSync(file, 'utf8').matchAll(literal)].map(([, piped, read]) => piped ?? read!))
    .filter((key) => {
      const found = key.split('.').reduce<unknown>((node, name) => Reflect.get(Object(node) as object, name), id);
      return typeof found !== 'string';
    });
  assert.deepEqual(missing, []);
});
