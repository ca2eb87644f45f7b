/*
 * Checks how rows fall under headings and how a further page goes on with them, first with the
 * leading digit of a row as its heading.
 */
import { groupRows, joinGroups } from './groups';

const byDay = (...rows: string[]) => groupRows(rows, (row) => Number(row[0]));

it('puts neighbours under one heading, and a further page under those that are there', () => {
  const shown = byDay('2a', '2b', '1a', '2c');
  expect(shown).toEqual([
    { header: 2, child: ['2a', '2b'] },
    { header: 1, child: ['1a'] },
    { header: 2, child: ['2c'] },
  ]);
  // Only the first group of the page joins one that is there; '2d' opens its own, though 2 has
  // stood twice before.
  expect(joinGroups(shown, byDay('1b', '1c', '2d'))).toEqual([
    { header: 2, child: ['2a', '2b'] },
    { header: 1, child: ['1a', '1b', '1c'] },
    { header: 2, child: ['2c'] },
    { header: 2, child: ['2d'] },
  ]);
  expect(shown[1]!.child).toEqual(['1a']);
  expect([joinGroups(shown, []), joinGroups([], shown)]).toEqual([shown, shown]);
});

it('leaves out what stands there already, since another row came in meanwhile', () => {
  const byDay = (...ids: number[]) =>
    groupRows(
      ids.map((id) => ({ id })),
      ({ id }) => Math.floor(id / 10),
    );
  // 21 and 11 are known by their `id`. Without 21, group 2 of the page is empty and goes, so 12
  // comes first and joins 11, while 5 opens heading 0.
  const joined = joinGroups(byDay(31, 21, 11), byDay(21, 11, 12, 5));
  expect(joined).toEqual(byDay(31, 21, 11, 12, 5));
});

it('keeps a row without a heading of its own', () => {
  // Row 1 takes the first heading known among the rows, row 3 that of the row before it.
  const rows = [{ id: 1 }, { id: 2, day: 'Senin' }, { id: 3 }, { id: 4, day: 'Selasa' }];
  const ids = groupRows(rows, ({ day }) => day).map(({ header, child }) => [header, ...child.map(({ id }) => id)]);
  expect(ids).toEqual([
    ['Senin', 1, 2, 3],
    ['Selasa', 4],
  ]);
});
