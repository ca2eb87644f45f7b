/*
 * Pins down where a traveller lands on the cards and when an order has everybody.
 */
import type { Traveler } from '../../../models/umroh/package-order';
import { type Places, emptyFirst, isFull, place } from './places';

/**
 * Only the name is filled in, as the helpers read no fields and just move the objects.
 */
const [ani, budi, cici] = ['Ani', 'Budi', 'Cici'].map((name) => ({ name }) as Traveler) as [
  Traveler,
  Traveler,
  Traveler,
];

// Columns: title, places before, tapped index, places after.
it.each<[string, Places, number, Places]>([
  ['right after the last, whichever card was tapped', [], 2, [ani]],
  ['on the card of whom it replaces', [budi, cici], 1, [budi, ani]],
  ['on the first card that was emptied', [null, cici], 0, [ani, cici]],
  ['behind the first card though that is empty', [null], 2, [null, ani]],
])('puts a traveller %s', (_, places, index, expected) => {
  expect(place(places, index, ani)).toEqual(expected);
});

// Two cards with the first one emptied have the right length, yet don't count as full.
it('goes on only once everybody is there', () => {
  expect(isFull([ani, budi], 2)).toBe(true);
  expect([isFull([ani], 2), isFull(emptyFirst([ani, budi]), 2), isFull(emptyFirst([]), 1)]).toEqual([
    false,
    false,
    false,
  ]);
});
