/*
 * Fixes for each typed text both the grouped form that is shown and the bare digits that are sent.
 */
import { format, textOf, unFormat } from './amount-text';

it.each([
  ['1250000', '1.250.000', '1250000'],
  ['1.2500', '12.500', '12500'],
  ['0500', '500', '500'],
  ['0', '', ''],
  ['-500000', '500.000', '500000'],
  ['lima 5', '5', '5'],
  ['Rp 750.000,00', '750.000', '750000'],
  [null, '', ''],
])('reads %s as %s', (typed, shown, sent) => {
  expect([format(typed), unFormat(typed)]).toEqual([shown, sent]);
});

// A number without cents is grouped whole, and a missing amount gives an empty text.
it('writes an amount of the service without its cents', () => {
  expect(['750000.00', 1_250_000, undefined].map(textOf)).toEqual(['750.000', '1.250.000', '']);
});
