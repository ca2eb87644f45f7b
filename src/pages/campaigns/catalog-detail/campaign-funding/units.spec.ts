/*
 * Pins the limits of the unit stepper: fewer has a floor of one, and more has a ceiling that
 * can_over lifts.
 */
import { fewer, more } from './units';

it.each([
  ['stops at one', fewer(1), 1],
  ['takes one away', fewer(3), 2],
  ['adds one', more(3, { available_unit: 5 }), 4],
  ['stops at what is left', more(5, { available_unit: 5 }), 5],
  ['comes back to what is left meanwhile', more(9, { available_unit: 5 }), 5],
  ['goes on where the campaign takes more', more(5, { available_unit: 5, can_over: true }), 6],
])('%s', (_name, unit, expected) => {
  expect(unit).toBe(expected);
});
