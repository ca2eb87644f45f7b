/*
 * Draws the ways to top up a balance: a cash machine, a bank counter and online banking, followed
 * by numbered pictures that lead through each step. The steps at the machine share one front,
 * drawn by step, and differ in the screen and in where the pointing hand lies. Screen parts such
 * as option, top and entry use the coordinates of the full 300 by 210 picture, so they must stay
 * within the white screen, x 69 to 231 and y 43 to 167. The finished strings are exported by file
 * name.
 */
import {
  blue,
  box,
  brown,
  circle,
  clay,
  deep,
  gold,
  green,
  grey,
  ink,
  leaf,
  line,
  mist,
  notice,
  path,
  put,
  red,
  shadow,
  svg,
  white,
} from './kit.ts';
import { father, mother, youth } from './people.ts';
import { bank, coin, coins, laptop, lines, phone } from './things.ts';

/** An ATM; `screen` is drawn around the middle of its screen, 72 by 50. */
export const atm = (screen = '', more = '') =>
  box(-62, -178, 124, 178, 10, blue) +
  path('M34 -178H52Q62 -178 62 -168V-10Q62 0 52 0H20Z', ink, { opacity: 0.1 }) +
  box(-50, -166, 100, 14, 4, deep) +
  box(-50, -144, 76, 56, 5, ink) +
  box(-46, -140, 68, 48, 3, '#d6eefa') +
  put(-12, -116, screen) +
  box(33, -142, 18, 7, 3, white, { opacity: 0.7 }) +
  box(33, -128, 18, 7, 3, white, { opacity: 0.7 }) +
  box(33, -114, 18, 7, 3, white, { opacity: 0.7 }) +
  box(-50, -78, 100, 38, 5, '#dfeaf1') +
  [0, 1, 2]
    .map((row) =>
      [0, 1, 2, 3]
        .map((column) =>
          box(-44 + column * 13, -73 + row * 10, 10, 7, 2, column === 3 ? ([red, gold, green][row] ?? grey) : white),
        )
        .join(''),
    )
    .join('') +
  box(16, -68, 28, 5, 2.5, ink) +
  box(-42, -28, 84, 8, 4, ink) +
  more;

const machine = notice(
  '#e6f2f9',
  shadow(140, 196, 150) +
    put(164, 196, atm(circle(0, 0, 13, green) + line('M-6 0L-1 5L7 -5', white, 4)), 0.92) +
    put(78, 196, mother({ right: [40, -104, 40, -96] }), 0.8),
);
/**
 * The order of drawing gives the depth: the clerk comes first, the counter then hides the legs,
 * the glass posts and sign follow, and the customer stands in front of all of it.
 */
const teller = notice(
  '#fff1d9',
  shadow(140, 196, 170) +
    put(172, 196, youth({ top: deep }), 0.8) +
    box(116, 130, 112, 66, 4, '#c98a55') +
    box(108, 122, 128, 11, 4, brown) +
    put(150, 122, coins(3), 0.6) +
    line('M124 60V122M224 60V122', white, 3, { opacity: 0.7 }) +
    box(112, 52, 124, 10, 4, blue) +
    put(72, 196, father({ right: [38, -106, 42, -92] }), 0.8),
);
const online = notice(
  '#e3f3e1',
  shadow(140, 196, 170) +
    put(
      122,
      196,
      laptop(box(-46, -76, 44, 8, 4, blue) + lines(-44, -56, [60, 44], '#d3e0e8') + box(22, -40, 28, 14, 7, green)),
      1.15,
    ) +
    put(
      220,
      198,
      phone(
        circle(0, -102, 20, '#dcf1da') +
          line('M-9 -102L-2 -95L10 -109', green, 6) +
          lines(-24, -62, [48, 34], '#d3e0e8', 14),
      ),
      0.62,
    ),
);

/**
 * Kept apart from topUpOnline because index.ts gives these PNG files a pixel width of 560 and the
 * SVG one a width of 0.
 */
export const topUpChannels = { 'images/atm.png': machine, 'images/bank-teller.png': teller };
export const topUpOnline = { 'images/mobile-banking.svg': online };

/** The steps at the machine: its screen large, the key to press marked. */
const step = (screen: string, hand: [number, number] | null, bar = blue) =>
  svg(
    300,
    210,
    box(0, 0, 300, 210, 16, mist) +
      box(32, 22, 236, 166, 14, bar) +
      box(64, 38, 172, 134, 8, ink) +
      box(69, 43, 162, 124, 5, white) +
      [62, 92, 122]
        .map((y) => box(41, y, 16, 12, 4, white, { opacity: 0.85 }) + box(243, y, 16, 12, 4, white, { opacity: 0.85 }))
        .join('') +
      screen +
      (hand
        ? put(
            hand[0],
            hand[1],
            circle(0, 0, 15, gold, { opacity: 0.4 }) +
              path('M-4 -2A4.5 4.5 0 0 1 5 -2V13L16 16Q22 18 21 25L18 40H-2L-14 24Q-16 18 -10 17L-4 21Z', '#d39a6e') +
              path('M-2 40H18V52H-2Z', deep),
          )
        : ''),
  );
/**
 * One choice on the screen, green when it is the one to press. Without an icon it shows a bar
 * inset by 12 on both sides, so a width of 66 gives a bar of 42. An icon replaces that bar and is
 * not moved to x and y: it must already be drawn in the picture's coordinates.
 */
const option = (x: number, y: number, width: number, chosen = false, icon = '') =>
  box(x, y, width, 22, 6, chosen ? green : '#dbe8f0') +
  (icon || line(`M${x + 12} ${y + 11}h${width - 24}`, chosen ? white : '#9fb6c5', 5));
/**
 * Has the same x, y and width as the white screen in step, so the two must change together.
 */
const top = (colour: string = blue) => box(69, 43, 162, 14, 4, colour);
/**
 * Dots stand for typed digits; x is the centre of the first one, and the next follow 11 apart.
 */
const digits = (x: number, y: number, count: number) =>
  Array.from({ length: count }, (_, i) => circle(x + i * 11, y, 3.5, deep)).join('');
/**
 * Centres the dots on x 150 by going back half their span, (count - 1) * 11 / 2. Eleven dots start
 * at 95 and end at 205, inside the field from 84 to 216; many more would run over its edge.
 */
const entry = (count: number) =>
  box(84, 88, 132, 34, 6, white, { stroke: blue, 'stroke-width': 3 }) + digits(150 - (count - 1) * 5.5, 105, count);

/**
 * Seven pictures in the order a customer meets them: two menus, the bank, the account number, the
 * amount, the confirmation and the receipt. With shared set, the eleven digits of the account step
 * are split into a marked field of three and a field of eight. The hand must match the chosen
 * option: the first menu picks the right one in the middle row, at y 94, so the hand points to the
 * right middle key at (252, 100). The receipt has nothing to press and passes null.
 */
const steps = (bar: string, shared: boolean) => [
  step(
    top(bar) + [64, 94, 124].map((y, i) => option(78, y, 66) + option(156, y, 66, i === 1)).join(''),
    [252, 100],
    bar,
  ),
  step(top(bar) + [64, 94, 124].map((y, i) => option(78, y, 144, i === 0)).join(''), [252, 70], bar),
  step(top(bar) + put(150, 118, bank(), 0.5) + option(92, 132, 116, true), [252, 130], bar),
  step(
    top(bar) +
      lines(96, 74, [108], '#c9d6df') +
      (shared
        ? box(78, 88, 42, 34, 6, '#fff1d9', { stroke: gold, 'stroke-width': 3 }) +
          digits(88, 105, 3) +
          box(126, 88, 98, 34, 6, white, { stroke: blue, 'stroke-width': 3 }) +
          digits(137, 105, 8)
        : entry(11)),
    [170, 134],
    bar,
  ),
  step(top(bar) + lines(106, 74, [88], '#c9d6df') + entry(7) + put(100, 105, coin(9)), [170, 134], bar),
  step(
    top(bar) +
      lines(84, 72, [132, 100, 118], '#c9d6df') +
      option(78, 128, 66, true, line('M104 139L109 144L119 133', white, 4)) +
      option(156, 128, 66, false, line('M184 134L194 144M194 134L184 144', '#9fb6c5', 4)),
    [50, 132],
    bar,
  ),
  step(
    top(bar) +
      circle(150, 88, 22, '#dcf1da') +
      line('M140 88L147 95L161 80', green, 6) +
      box(104, 124, 92, 8, 4, ink) +
      box(112, 128, 76, 78, 3, white, { stroke: grey, 'stroke-width': 2 }) +
      lines(122, 146, [56, 40, 56, 30], '#c9d6df', 14),
    null,
    bar,
  ),
];
/**
 * A paper slip with a ticked box, filled fields and two signatures. The fields are rows of x, y
 * and width; the zero defaults only satisfy the type, as each row has all three. The pen comes
 * last so that it lies over the paper.
 */
const form = svg(
  300,
  210,
  box(0, 0, 300, 210, 16, mist) +
    box(40, 20, 220, 170, 8, white, { stroke: grey, 'stroke-width': 2 }) +
    box(40, 20, 220, 24, 8, clay) +
    [
      [54, 56, 20],
      [54, 80, 92],
      [54, 104, 92],
      [160, 56, 86],
      [160, 80, 86],
    ]
      .map(([x = 0, y = 0, width = 0]) => box(x, y, width, 16, 4, '#eef4f8'))
      .join('') +
    line('M58 64L62 68L69 60', green, 3.5) +
    lines(82, 64, [54], '#c9d6df') +
    lines(62, 88, [60], blue) +
    lines(62, 112, [74], blue) +
    line('M60 168C68 148 74 150 74 162C76 172 88 154 96 162L112 158', blue, 3) +
    line('M54 174H124M172 174H242', grey, 2) +
    line('M182 168C190 150 200 158 198 166C204 160 216 158 228 160', ink, 3) +
    put(236, 150, line('M0 0L30 -50', deep, 10) + path('M-5 -2L5 3L-6 13Z', gold)),
);
/**
 * The position in the list becomes the file number, counted from 1, so a step added in the middle
 * renames those after it.
 */
const numbered = (folder: string, drawings: string[]) =>
  Object.fromEntries(drawings.map((drawing, i) => [`instructions/${folder}/${i + 1}.png`, drawing]));

/**
 * The two machine folders hold seven files each and differ in the colour of the case and in the
 * split account number; the branch folder holds the single form.
 */
export const instructions = {
  ...numbered('bni-atm', steps(blue, false)),
  ...numbered('atm-bersama', steps(leaf, true)),
  ...numbered('bni-cabang', [form]),
};
