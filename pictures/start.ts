/*
 * Draws the six large pictures of the introduction and exports them under numbered paths. Each is
 * a scene with a named ground, a background string and a foreground string, painted in that order.
 * Figures stand at y 292 over a shadow placed at the same x, and what they hold is given in the
 * figure's own coordinates. One helper draws the cards to choose from, and a strip of confetti is
 * made once as a string.
 */
import {
  amber,
  blue,
  box,
  circle,
  clay,
  cream,
  deep,
  gold,
  green,
  grey,
  line,
  path,
  put,
  red,
  scene,
  shadow,
  white,
} from './kit.ts';
import { father, mother, person, skins, smallPhone, youth } from './people.ts';
import {
  badge,
  bank,
  card,
  cloud,
  coin,
  coins,
  hills,
  lines,
  mosque,
  palm,
  parcel,
  phone,
  plant,
  shield,
  shop,
  sun,
  terraces,
  tick,
  wallet,
} from './things.ts';

/**
 * The shopkeeper is passed into the shop and scaled twice, 0.66 by 1.08, to about 143 high, so she
 * looks farther away than the full-sized man in front.
 */
const lender = scene(
  'dawn',
  put(278, 92, sun(20)) + hills() + put(120, 120, cloud(), 0.8),
  shadow(236, 292, 190) +
    put(236, 292, shop(put(0, -2, mother({ cover: clay, top: cream, legs: cream }), 0.66)), 1.08) +
    shadow(92, 292, 64) +
    put(92, 292, youth({ right: [36, -108, 30, -126], holds: smallPhone(30, -132) })) +
    put(146, 108, coin(13)) +
    put(172, 84, coin(10)) +
    put(126, 138, coin(9)) +
    put(352, 292, plant()),
);

/**
 * The card in her hand spans x 26 to 68 and y -144 to -117, and the hand at 44,-126 falls within
 * it. Since held things are painted before the right arm, the fingers cover the card; its portrait
 * and lines must be joined after its box.
 */
const identity = scene(
  'day',
  put(110, 130, cloud(), 0.9) + put(300, 110, cloud(), 0.7),
  shadow(226, 292, 110) +
    put(
      226,
      292,
      phone(
        box(-31, -146, 62, 42, 5, '#d3eaf6') +
          circle(-16, -128, 7, blue) +
          path('M-27 -108Q-16 -122 -5 -108Z', blue) +
          line('M4 -132H24M4 -122H18', blue, 4, { opacity: 0.5 }) +
          lines(-30, -88, [60, 44, 52], grey, 14) +
          box(-31, -44, 62, 18, 9, green),
      ),
      1.25,
    ) +
    put(290, 120, shield(green, tick(0, -32)), 1.15) +
    shadow(118, 292, 64) +
    put(
      118,
      292,
      mother({
        cover: deep,
        top: blue,
        legs: '#0a6fa4',
        right: [42, -104, 44, -126],
        holds: box(26, -144, 42, 27, 4, cream) + circle(36, -133, 5, clay) + line('M46 -136H62M46 -128H56', amber, 2.5),
      }),
    ) +
    put(344, 292, plant(gold)),
);

/**
 * The smaller pile comes after the larger one so that it stands in front where they overlap. The
 * raised coin follows the hand, 4 to the right of it and 10 above.
 */
const account = scene(
  'field',
  put(290, 120, cloud(), 0.9) + terraces(),
  shadow(222, 292, 170) +
    put(222, 290, wallet(), 1.28) +
    put(196, 140, coin(17)) +
    put(240, 112, coin(13)) +
    put(226, 160, coin(11)) +
    shadow(100, 292, 64) +
    put(100, 292, father({ right: [46, -118, 62, -148], holds: put(66, -158, coin(12)) })) +
    put(330, 292, coins(6)) +
    put(352, 292, coins(3)),
);

/**
 * The thing must have its foot at 0,0: it is put at y + 21, the lower edge of the coloured field,
 * which runs from y - 41 for 62. The outline is drawn a second time, without fill and last, so
 * that a wide thing cannot cover the frame. A chosen card differs by a green, thicker frame and a
 * longer line, 52 instead of 34.
 */
const choice = (x: number, y: number, ground: string, thing: string, chosen = false) =>
  box(x - 40, y - 48, 80, 98, 12, white) +
  box(x - 33, y - 41, 66, 62, 7, ground) +
  put(x, y + 21, thing) +
  line(`M${x - 26} ${y + 36}h${chosen ? 52 : 34}`, chosen ? green : grey, 5) +
  box(x - 40, y - 48, 80, 98, 12, 'none', { stroke: chosen ? green : grey, 'stroke-width': chosen ? 4 : 2 });

/**
 * Each thing is scaled by an inner put before choice places it. The chosen card at 280,112 has its
 * top right corner at 320,64, and the tick at 320,66 sits on that corner, so moving the card means
 * moving the tick. Columns 94 apart leave 14 between cards 80 wide.
 */
const prospects = scene(
  'day',
  put(276, 74, cloud(), 0.7) + hills(),
  choice(186, 122, '#ffe9c4', put(0, 0, shop(), 0.33)) +
    choice(280, 112, '#bfe3f5', put(0, 0, mosque(), 0.46), true) +
    choice(280, 222, '#d5edcd', put(0, 0, palm(), 0.42)) +
    choice(186, 232, '#e6dff5', put(0, -4, parcel(), 0.8)) +
    put(320, 66, badge('tick', 13)) +
    shadow(92, 292, 64) +
    put(92, 292, person({ head: 'bun', cover: '#3b2a25', top: clay, skin: skins.light, right: [44, -118, 56, -142] })) +
    put(360, 292, plant()),
);

/**
 * The dotted curve is painted before the coins, which lie along it on their way from the woman to
 * the bank.
 */
const bankAccount = scene(
  'day',
  put(120, 110, cloud(), 0.8) + hills(),
  shadow(252, 292, 160) +
    put(252, 292, bank(), 1.35) +
    line('M118 126Q170 70 232 108', blue, 3, { 'stroke-dasharray': '2 9' }) +
    put(148, 98, coin(12)) +
    put(186, 84, coin(12)) +
    shadow(106, 292, 64) +
    put(
      106,
      292,
      mother({
        cover: clay,
        top: cream,
        legs: '#e8cfa4',
        right: [40, -104, 42, -124],
        holds: put(46, -112, card(blue), 0.46),
      }),
    ) +
    put(352, 292, plant()),
);

/**
 * Even positions become slips of paper, odd ones dots: five and four. A slip is turned by 40
 * degrees times its index around its own centre, so the one at 170,88 with index 2 is turned by
 * 80. The constant typing keeps each entry a fixed triple, which lets x and y count as numbers and
 * the colour as text.
 */
const confetti = (
  [
    [96, 90, gold],
    [132, 62, green],
    [170, 88, red],
    [232, 70, blue],
    [268, 96, gold],
    [306, 78, green],
    [204, 52, clay],
    [330, 120, blue],
    [74, 130, clay],
  ] as const
)
  .map(([x, y, colour], i) =>
    i % 2 ? circle(x, y, 4, colour) : box(x - 3, y - 5, 6, 10, 2, colour, { transform: `rotate(${i * 40} ${x} ${y})` }),
  )
  .join('');

/**
 * The confetti comes first in the foreground and so falls behind the people. The man in the middle
 * is painted last and covers the others where arms meet.
 */
const welcome = scene(
  'dawn',
  put(200, 132, sun(52)) + hills(),
  confetti +
    [108, 200, 292].map((x) => shadow(x, 292, 64)).join('') +
    put(108, 292, mother({ left: [-44, -130, -36, -164] })) +
    put(292, 292, youth({ right: [44, -130, 36, -164] })) +
    put(200, 292, father({ left: [-40, -126, -34, -166], right: [40, -126, 34, -166] })),
);

/**
 * The number in the path decides which picture goes where, not the name of the constant.
 */
export const onboarding = {
  'images/getting-started/1.jpg': lender,
  'images/getting-started/2.jpg': identity,
  'images/getting-started/3.jpg': account,
  'images/getting-started/4.jpg': prospects,
  'images/getting-started/5.jpg': bankAccount,
  'images/getting-started/6.jpg': welcome,
};
