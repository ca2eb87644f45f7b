import en from './en';
import id from './id';

function keysOf(tree: object, prefix = ''): string[] {
  return Object.entries(tree).flatMap(([name, node]: [string, unknown]) =>
    typeof node === 'object' && node ? keysOf(node, `${prefix}${name}.`) : prefix + name,
  );
}

it('holds the same texts in both languages, but for the known ones', () => {
  const indonesian = keysOf(id);
  const english = keysOf(en);
  expect(english.filter((key) => !indonesian.includes(key))).toEqual(['common.bank.name']);
  expect(indonesian.filter((key) => !english.includes(key))).toEqual([
    'order.use',
    'order.fee-and-tax',
    'login.apple-sign-in',
    'umroh.summary',
    'umroh.facility',
    'umroh.aircraft',
    'umroh.hotel',
    'umroh.itinerary',
    'umroh.term',
    'umroh.tab.menu',
    'umroh.tab.order',
  ]);
});
