/*
 * Checks `groupedArray` on five records whose keys mix numbers with a string.
 */
import { groupedArray } from './grouped-array';

it('groups by the very same key, in the order in which keys first come, named by the last of each', () => {
  const record = (key: number | string, name?: string) => ({ key, category: name ? { name } : null });
  // The last record has a null category, which turns the name of group 2 from 'Dewan' into ''.
  const records = [record(1, 'Direksi'), record(2, 'Dewan'), record('1', 'Lain'), record(1, 'Pimpinan'), record(2)];
  const groups = groupedArray(records, 'key', 'category.name');
  expect(groups.map(({ key, name, data }) => [key, name, data.length])).toEqual([
    [1, 'Pimpinan', 2],
    [2, '', 2],
    ['1', 'Lain', 1],
  ]);
});
