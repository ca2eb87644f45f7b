/*
 * Composes the six pictures of the getting-started guide from the figures in people.ts and the
 * objects in things.ts. Each scene takes a kind of backdrop, then the markup for the distance,
 * then the markup for the foreground. Within a part, order is depth, so a shadow is added before
 * the figure that stands on it. Most foreground things stand on y 292, and mirror turns a figure
 * round to face the other one. The scenes are built once, while the module loads, and handed out
 * by file path.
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
  ink,
  leaf,
  line,
  mirror,
  path,
  put,
  red,
  scene,
  shadow,
  white,
} from './kit.ts';
import { father, mother, smallPhone, youth } from './people.ts';
import {
  bank,
  basket,
  cloud,
  coin,
  coins,
  heart,
  hills,
  house,
  mosque,
  palm,
  plant,
  shield,
  sun,
  terraces,
  tick,
  tree,
} from './things.ts';

/** A snack cart, pushed along the street. */
const cart = () =>
  circle(-42, -16, 16, ink) +
  circle(-42, -16, 9, grey) +
  circle(42, -16, 16, ink) +
  circle(42, -16, 9, grey) +
  box(-66, -74, 132, 50, 5, green) +
  box(-66, -74, 132, 10, 4, leaf) +
  line('M66 -60H86', brownWood, 6) +
  box(-56, -58, 52, 26, 3, cream) +
  circle(-42, -45, 6, clay) +
  circle(-26, -45, 6, gold) +
  box(6, -58, 50, 26, 3, '#3b9a37') +
  box(-56, -124, 112, 50, 2, '#d6eef9', { opacity: 0.7 }) +
  line('M-56 -124V-74M56 -124V-74', white, 4) +
  [-40, -20, 0, 20, 40].map((x, i) => circle(x, -86, 8, [gold, clay, amber][i % 3] ?? gold)).join('') +
  path('M-70 -122L-56 -146H56L70 -122Z', clay) +
  line('M-70 -122H70', white, 4);
/**
 * cart reads this constant although it stands above it. That works because cart first runs when
 * micro is built, further down; a call placed before this line would throw a ReferenceError.
 */
const brownWood = '#8a4f33';

/**
 * Each pair is the centre of a disc with a slanted red stroke and two dots, which together make a
 * per cent sign. The shield is put before the father, so he stands in front of it.
 */
const noInterest = scene(
  'day',
  put(290, 110, cloud(), 0.9) + hills(),
  shadow(236, 292, 120) +
    put(236, 292, shield(blue, tick(0, -33, 1.1)), 2.5) +
    [
      [150, 88],
      [326, 96],
      [340, 180],
    ]
      .map(
        ([x = 0, y = 0]) =>
          circle(x, y, 15, '#fbd5d3') +
          line(`M${x - 5} ${y + 6}L${x + 5} ${y - 6}`, red, 3) +
          circle(x - 4, y - 4, 2.6, red) +
          circle(x + 4, y + 4, 2.6, red),
      )
      .join('') +
    shadow(104, 292, 64) +
    put(104, 292, father({ right: [42, -112, 52, -136] })) +
    put(350, 292, plant()),
);

/**
 * The plant's foot is at y 258 and the coins come after it: four coins at scale 1.6 rise about 51
 * units from 292, to about 241, and so hide the bottom of the pot.
 */
const blessing = scene(
  'field',
  put(120, 116, sun(18)) + terraces(),
  shadow(200, 292, 130) +
    put(200, 258, plant(gold), 1.7) +
    put(200, 292, coins(4), 1.6) +
    put(160, 108, coin(11)) +
    put(240, 92, coin(13)) +
    put(246, 150, coin(9)) +
    put(100, 292, mother({ right: [38, -112, 48, -134] })) +
    mirror(302, 292, youth({ right: [38, -112, 48, -134] })),
);

/**
 * The cart's handle ends at x 86, which at scale 1.12 lands near x 274. The mother is mirrored at
 * 300 and her arm ends 30 out, at 270, so she appears to push it; move one and the other must
 * follow.
 */
const micro = scene(
  'dawn',
  put(284, 100, sun(20)) + hills() + put(330, 268, tree(), 0.9),
  shadow(178, 292, 170) +
    put(178, 292, cart(), 1.12) +
    shadow(300, 292, 64) +
    mirror(300, 292, mother({ cover: blue, top: cream, legs: '#e8cfa4', right: [32, -112, 30, -74] })) +
    put(62, 292, basket(), 1.1),
);

/**
 * The hands meet in the middle: 138 + 62 and, mirrored, 262 - 62 both give x 200, at the same
 * height of -104.
 */
const partner = scene(
  'day',
  put(120, 96, cloud(), 0.7) + put(290, 106, cloud(), 0.9) + hills() + put(200, 268, bank(), 1.15),
  shadow(138, 292, 64) +
    shadow(262, 292, 64) +
    put(138, 292, father({ right: [40, -104, 62, -104] })) +
    mirror(262, 292, mother({ cover: deep, top: blue, legs: '#0a6fa4', right: [40, -104, 62, -104] })) +
    put(352, 292, plant()) +
    put(50, 292, plant(gold), 0.8),
);

/**
 * Each phone's x repeats the x where the arm ends, 32 and 38, so change the two together or the
 * phone leaves the hand.
 */
const together = scene(
  'dawn',
  put(200, 262, house(), 0.9) +
    put(140, 262, palm(), 0.7) +
    put(262, 262, palm(), 0.6) +
    path('M40 256Q200 236 360 256V300H40Z', '#cfe9c6'),
  line('M132 132Q200 66 268 132', blue, 3, { 'stroke-dasharray': '2 9' }) +
    put(200, 98, coin(16)) +
    put(158, 112, coin(10)) +
    put(244, 112, coin(10)) +
    shadow(104, 292, 64) +
    shadow(296, 292, 64) +
    put(104, 292, youth({ right: [38, -108, 32, -126], holds: smallPhone(32, -132) })) +
    mirror(296, 292, mother({ right: [38, -106, 38, -122], holds: smallPhone(38, -130) })),
);

const thanks = scene(
  'dawn',
  put(286, 110, sun(18)) + put(200, 270, mosque(), 1.35) + path('M40 262Q200 244 360 262V300H40Z', '#cfe9c6'),
  shadow(110, 292, 64) +
    shadow(290, 292, 64) +
    put(110, 292, father({ right: [34, -104, 4, -116] })) +
    mirror(290, 292, mother({ right: [34, -100, 4, -104] })) +
    put(200, 84, heart(clay), 1.1),
);

/**
 * The keys are the paths of the pictures, numbered in the order of the guide; the values are
 * finished scenes, not functions to call.
 */
export const tutorial = {
  'images/getting-started/01.jpg': noInterest,
  'images/getting-started/02.jpg': blessing,
  'images/getting-started/03.jpg': micro,
  'images/getting-started/04.jpg': partner,
  'images/getting-started/05.jpg': together,
  'images/getting-started/06.jpg': thanks,
};
