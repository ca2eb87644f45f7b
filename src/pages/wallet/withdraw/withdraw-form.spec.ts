import { readAmount } from './withdraw-form';

it.each([
  ['50000', 50_000],
  [' 50000 ', 50_000],
  ['50.000', 50_000],
  ['1.000.000', 1_000_000],
  ['50.00', null],
  ['50.0000', null],
  ['0.500', null],
  ['1000.000', null],
  ['50,000', null],
  ['50 000', null],
  ['Rp50.000', null],
  ['-50000', null],
  ['5e4', null],
  ['*#', null],
])('reads "%s" as %s rupiah', (typed, amount) => {
  expect(readAmount(typed)).toBe(amount);
});
