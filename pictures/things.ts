/*
 * Draws a stock of plants, buildings and objects as strings of SVG markup, which is why shapes are
 * joined with + and lists with join(''). In SVG a later shape covers an earlier one, so the order
 * of the operands is the order from back to front. y grows downwards, so whatever rises above the
 * foot has a negative y. Some functions take colours, and some take ready markup that they lay
 * inside the drawing, in that drawing's own coordinates. A caller then moves the result into
 * place, as tutorial.ts does with put and mirror. Nothing here keeps state between calls.
 */
import {
  amber,
  blue,
  box,
  brown,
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
  meadow,
  oval,
  pale,
  path,
  put,
  red,
  white,
} from './kit.ts';

// Each thing stands on its origin: x is its middle, y its foot.

export const plant = (pot = clay) =>
  line('M0 -22V-62', leaf, 3) +
  path('M0 -40C-24 -42 -26 -62 -22 -70C-8 -68 0 -58 0 -40Z', green) +
  path('M0 -50C22 -54 26 -74 20 -84C6 -80 -1 -68 0 -50Z', leaf) +
  path('M0 -60C-16 -66 -16 -84 -8 -94C2 -88 5 -74 0 -60Z', green) +
  path('M-15 -26H15L11 0H-11Z', pot) +
  box(-17, -29, 34, 7, 3, pot) +
  path('M4 -22H14.500L11 0H5Z', ink, { opacity: 0.08 });

/**
 * The five fronds all start and end at 1 -96, the top of the trunk, so a taller trunk means
 * changing that point in each path. Colours go by index: leaf, green, leaf, green, leaf.
 */
export const palm = () =>
  path('M-4 0Q2 -50 -2 -96H4Q9 -50 6 0Z', brown) +
  [
    'M1 -96Q-22 -122 -46 -100Q-20 -104 1 -96Z',
    'M1 -96Q26 -122 48 -98Q22 -104 1 -96Z',
    'M1 -96Q-24 -102 -38 -76Q-16 -92 1 -96Z',
    'M1 -96Q24 -102 40 -74Q18 -92 1 -96Z',
    'M1 -96Q-8 -128 10 -136Q12 -114 1 -96Z',
  ]
    .map((d, i) => path(d, i % 2 ? green : leaf))
    .join('');

/**
 * The trunk comes first because the crown, reaching down to y -26, has to cover its top at -34.
 */
export const tree = () => box(-3, -34, 6, 34, 2, brown) + oval(0, -54, 22, 28, leaf) + oval(-5, -58, 14, 20, green);

/**
 * The arcs run from left to right and Z closes them with a flat base on y 0.
 */
export const cloud = (colour = white) =>
  path('M-30 0A11 11 0 0 1 -27 -21A16 16 0 0 1 3 -27A14 14 0 0 1 26 -17A9 9 0 0 1 28 0Z', colour);

/**
 * Centred on the origin instead of standing on it. The halo is a fixed 14 wider than the disc, so
 * r 24 gives 38 and r 18 gives 32; it does not grow in proportion.
 */
export const sun = (r = 24) => circle(0, 0, r + 14, '#ffe2a3', { opacity: 0.5 }) + circle(0, 0, r, gold);

/** Rice terraces that fill the foot of the arch. */
export const terraces = () =>
  path('M40 214Q130 176 220 206T360 190V300H40Z', '#bfe0b0') +
  path('M40 236Q140 206 230 232T360 220V300H40Z', '#9fd090') +
  path('M40 260Q120 238 220 258T360 246V300H40Z', '#7dc070') +
  ['M60 226Q140 200 220 224', 'M80 250Q150 232 230 250', 'M250 240Q300 232 350 234']
    .map((d) => line(d, white, 2, { opacity: 0.45 }))
    .join('');

/**
 * Drawn in the coordinates of the whole picture, x 40 to 360 and down to y 300, so it is added to
 * a scene without put. The pale range comes first and the meadow covers its lower part.
 */
export const hills = () =>
  path('M40 240Q110 170 190 226Q260 160 360 232V300H40Z', '#bcd9e8', { opacity: 0.8 }) +
  path('M40 262Q140 214 240 254Q300 230 360 256V300H40Z', meadow);

/**
 * colour paints the walls and towers, shade the bands and windows; the domes stay green whatever
 * is passed.
 */
export const mosque = (colour = white, shade = '#cfe0ea') => {
  // x is the middle of the tower. The cap is a quadratic curve from -112 with its control point at
  // -130, so its real top lies halfway, at -121, and there the gold spire begins. Moving the cap
  // means working out that point again.
  const minaret = (x: number) =>
    box(x - 5, -112, 10, 112, 1, colour) +
    box(x - 7, -88, 14, 5, 1, shade) +
    path(`M${x - 6} -112Q${x} -130 ${x + 6} -112Z`, green) +
    line(`M${x} -121V-130`, gold, 2);
  // The band from y -56 to -50 must follow both the wall and the dome, as it hides the seam where
  // they meet at -52.
  return (
    minaret(-62) +
    minaret(62) +
    box(-50, -52, 100, 52, 2, colour) +
    path('M-32 -52C-40 -82 -14 -88 0 -106C14 -88 40 -82 32 -52Z', green) +
    path('M8 -96C16 -86 40 -80 32 -52H16C24 -72 16 -86 8 -96Z', ink, { opacity: 0.1 }) +
    line('M0 -106V-116', gold, 2.5) +
    box(-36, -56, 72, 6, 2, shade) +
    [-34, 34]
      .map((x) => path(`M${x - 7} -10V-28Q${x - 7} -36 ${x} -40Q${x + 7} -36 ${x + 7} -28V-10Z`, shade))
      .join('') +
    path('M-12 0V-26Q-12 -37 0 -43Q12 -37 12 -26V0Z', deep)
  );
};

/**
 * The roof's lower edge at y -42 lies two units below the top of the wall at -44, so no gap shows
 * between them.
 */
export const house = (wall = cream, roof = clay) =>
  box(-34, -44, 68, 44, 1, wall) +
  path('M-44 -42L-26 -72H26L44 -42Z', roof) +
  path('M-10 0V-28H10V0Z', brown) +
  box(17, -30, 11, 12, 1, '#a9d4ec') +
  box(-28, -30, 11, 12, 1, '#a9d4ec');

/** A small shop with its awning; the keeper stands behind the counter. */
export const shop = (keeper = '', stripe = blue) =>
  box(-74, -160, 148, 160, 3, '#fbe6c4') +
  box(-66, -140, 132, 102, 2, '#f1cf9a') +
  line('M-62 -100H-30M30 -100H62M-62 -72H-30M30 -72H62', brown, 3) +
  [
    [-59, green],
    [-49, red],
    [-39, gold],
    [33, blue],
    [43, amber],
    [53, leaf],
  ]
    .map(
      ([x, colour]) =>
        box(Number(x), -114, 7, 13, 2, String(colour)) +
        box(Number(x), -84, 7, 11, 2, String(colour), { opacity: 0.75 }),
    )
    .join('') +
  keeper +
  box(-80, -42, 160, 10, 3, brown) +
  box(-74, -32, 148, 32, 2, '#c98a55') +
  line('M-50 -25V-6M-17 -25V-6M17 -25V-6M50 -25V-6', brown, 2, { opacity: 0.3 }) +
  Array.from({ length: 8 }, (_, i) =>
    path(`M${-80 + i * 20} -166h20v22a10 10 0 0 1 -20 0Z`, i % 2 ? white : stripe),
  ).join('') +
  box(-84, -174, 168, 11, 4, stripe);

/** A phone; its screen is 76 by 148 and begins at -38, -160. */
export const phone = (screen = '', ground = white) =>
  box(-45, -176, 90, 176, 14, ink) +
  box(-39, -166, 78, 156, 8, ground) +
  screen +
  box(-10, -172, 20, 3, 1.5, '#3d5a6b');

/**
 * Sizes and offsets are all shares of r, so the coin keeps its look at any radius. The inner discs
 * shift up and left by 0.07r, which leaves a thicker rim at the lower right; 0.9r plus the
 * diagonal shift of about 0.099r still just fits inside r. The petals are one upright oval turned
 * about the coin's centre, which must therefore stay at 0 0.
 */
export const coin = (r = 14) =>
  circle(0, 0, r, amber) +
  circle(-r * 0.07, -r * 0.07, r * 0.9, gold) +
  circle(-r * 0.07, -r * 0.07, r * 0.62, '#ffd57e') +
  [45, 135, 225, 315]
    .map((turn) => oval(0, -r * 0.27, r * 0.13, r * 0.22, amber, { transform: `rotate(${turn} 0 0)` }))
    .join('');

/**
 * Piles the coins upwards from the foot, 8 units each: i = 0 fills y -8 to 0 and i = 3 fills -32
 * to -24, so coins(4) is 32 tall. A count of 0 gives an empty string.
 */
export const coins = (count: number) =>
  Array.from(
    { length: count },
    (_, i) => box(-17, -8 - i * 8, 34, 8, 4, i % 2 ? gold : '#f7c768') + line(`M-8 ${-4 - i * 8}H8`, amber, 1.5),
  ).join('');

/**
 * The notes are drawn before the blue body, whose top at y -72 cuts them off: the green one, from
 * -88, shows 16 units above it and the gold one, from -82, shows 10.
 */
export const wallet = () =>
  path('M-58 -76L34 -94Q42 -95 44 -87L48 -66H-58Z', '#0a6fa4') +
  box(-44, -88, 74, 40, 4, green) +
  box(-44, -80, 74, 4, 0, white, { opacity: 0.45 }) +
  box(-36, -82, 74, 40, 4, gold) +
  box(-64, -72, 128, 72, 12, blue) +
  path('M52 -72H52Q64 -72 64 -60V-12Q64 0 52 0H30Q50 -30 40 -72Z', ink, { opacity: 0.1 }) +
  line('M-56 -64H30', white, 2, { 'stroke-dasharray': '5 5', opacity: 0.5 }) +
  box(26, -50, 46, 28, 10, deep) +
  circle(40, -36, 5.5, gold);

/**
 * The sheet is drawn twice, once filled and once as a bare outline. marks come last and count from
 * the foot: with the default size they have x -46 to 46 and y -120 to 0 to fill.
 */
export const paper = (marks = '', width = 92, height = 120) =>
  box(-width / 2, -height, width, height, 8, white) +
  box(-width / 2, -height, width, height, 8, 'none', { stroke: grey, 'stroke-width': 2 }) +
  marks;

/**
 * One stroke for each width, the row i lying at y + i * gap: widths [60, 40] from y -90 give rows
 * at -90 and -77. An empty list draws nothing.
 */
export const lines = (x: number, y: number, widths: number[], colour = grey, gap = 13) =>
  widths.map((width, i) => line(`M${x} ${y + i * gap}h${width}`, colour, 5)).join('');

/**
 * The second path repeats the right half of the outline to darken it, so both must change
 * together. mark is added after the shading and keeps its own colours.
 */
export const shield = (colour = blue, mark = '') =>
  path('M0 -64L30 -53V-30C30 -14 18 -5 0 2C-18 -5 -30 -14 -30 -30V-53Z', colour) +
  path('M0 -64L30 -53V-30C30 -14 18 -5 0 2Z', ink, { opacity: 0.12 }) +
  mark;

/**
 * x and y are near the middle of the mark, not its foot. size scales the arms and the stroke
 * alike.
 */
export const tick = (x: number, y: number, size = 1, colour = white) =>
  line(`M${x - 9 * size} ${y}L${x - 2.5 * size} ${y + 7 * size}L${x + 10 * size} ${y - 7 * size}`, colour, 5 * size);
/**
 * Takes the same arguments in the same order as tick, because badge picks one of the two and calls
 * it.
 */
export const cross = (x: number, y: number, size = 1, colour = white) =>
  line(
    `M${x - 7 * size} ${y - 7 * size}L${x + 7 * size} ${y + 7 * size}M${x + 7 * size} ${y - 7 * size}L${x - 7 * size} ${y + 7 * size}`,
    colour,
    5 * size,
  );
/**
 * Dividing r by 18 keeps the mark in proportion: r 18 draws it at size 1, r 36 at size 2. The
 * white ring stays 3 wide at any radius.
 */
export const badge = (kind: 'tick' | 'cross', r = 18) =>
  circle(0, 0, r + 3, white) +
  circle(0, 0, r, kind === 'tick' ? green : red) +
  (kind === 'tick' ? tick : cross)(0, 0, r / 18);

/**
 * The sheen ends in the same corner radius of 8 as the card; change one without the other and it
 * no longer follows the right edge.
 */
export const card = (colour = blue) =>
  box(-48, -60, 96, 60, 8, colour) +
  path('M10 -60H40Q48 -60 48 -52V-8Q48 0 40 0H-14Z', white, { opacity: 0.09 }) +
  box(-38, -48, 18, 13, 3, gold) +
  line('M-36 -22H-6M2 -22H20', white, 4, { opacity: 0.7 });

/**
 * The origin is the centre of the lens, not a foot. The handle goes first: its inner end at 22 22
 * is about 31 from the centre, under the rim, which covers 28 to 36.
 */
export const glass = () =>
  line('M22 22L46 46', brown, 12) +
  circle(0, 0, 32, white, { opacity: 0.55 }) +
  circle(0, 0, 32, 'none', { stroke: deep, 'stroke-width': 8 }) +
  line('M-18 -8A20 20 0 0 1 -6 -19', white, 4);

export const parcel = (colour = '#d9a066') =>
  box(-30, -48, 60, 48, 3, colour) +
  path('M8 -48H27Q30 -48 30 -45V-3Q30 0 27 0H14Z', ink, { opacity: 0.08 }) +
  box(-7, -48, 14, 20, 0, '#f4d5a6') +
  line('M-22 -10H-8', brown, 3, { opacity: 0.5 });

/**
 * The four columns are 46 tall, the same as the wall behind them, and fill the space from the
 * beam's lower edge at y -62 to the step at -16.
 */
export const bank = () =>
  path('M-58 -78L0 -110L58 -78V-70H-58Z', deep) +
  circle(0, -86, 7, gold) +
  box(-52, -70, 104, 8, 0, white) +
  box(-50, -62, 100, 46, 0, '#9cc7de') +
  [-42, -16, 10, 36].map((x) => box(x - 1, -62, 10, 46, 1, white)).join('') +
  box(-56, -16, 112, 8, 1, white) +
  box(-62, -8, 124, 8, 2, '#b9d2e0');

/**
 * The right side is darkened before the gold is drawn, so the band and the door keep their full
 * colour across the edge at x 14.
 */
export const kaaba = () =>
  box(-42, -78, 84, 78, 2, '#22282c') +
  path('M14 -78H40Q42 -78 42 -76V-2Q42 0 40 0H14Z', '#000', { opacity: 0.25 }) +
  box(-42, -60, 84, 10, 0, gold) +
  line('M-36 -55H36', amber, 2, { 'stroke-dasharray': '6 4' }) +
  box(10, -36, 18, 36, 1, gold) +
  box(13, -32, 12, 32, 1, amber);

/**
 * Faces right, with its nose at x 68, and lies around the origin: the near wing reaches down to y
 * 30.
 */
export const plane = () =>
  path('M-62 4Q-20 -22 46 -18Q66 -16 68 -8Q64 2 40 4L-30 14Q-54 16 -62 4Z', white) +
  path('M-62 4Q-54 16 -30 14L40 4Q64 2 68 -8Q30 4 -62 4Z', grey) +
  path('M-58 4L-74 -24H-62L-40 -5Z', blue) +
  path('M0 0L-28 30H-14L26 0Z', blue) +
  path('M0 -17L-14 -34H-4L20 -18Z', deep) +
  [-20, -8, 4, 16, 28].map((x) => circle(x, -8, 2.4, '#7fb8d8')).join('');

/**
 * The wheels reach y 2, slightly below the foot.
 */
export const suitcase = (colour = clay) =>
  line('M-12 -62V-78H12V-62', ink, 4) +
  box(-26, -62, 52, 58, 8, colour) +
  [-10, 2, 14].map((x) => line(`M${x - 2} -52V-14`, ink, 2.5, { opacity: 0.16 })).join('') +
  circle(-16, -2, 4, ink) +
  circle(16, -2, 4, ink);

/**
 * screen may fill x -60 to 60 and y -86 to -14. The base is drawn after it and covers anything
 * that hangs lower than y -8.
 */
export const laptop = (screen = '') =>
  box(-66, -92, 132, 84, 8, ink) +
  box(-60, -86, 120, 72, 4, white) +
  screen +
  path('M-80 -8H80Q78 2 68 2H-68Q-78 2 -80 -8Z', '#a9bcc8');

/**
 * The tail points down to the left and ends at -18 13, below the origin; inside is laid over the
 * body, whose middle is about 0 -19.
 */
export const bubble = (colour = white, inside = '') =>
  path('M-26 -40H26Q36 -40 36 -30V-8Q36 2 26 2H-6L-18 13V2H-26Q-36 2 -36 -8V-30Q-36 -40 -26 -40Z', colour) + inside;

export const basket = () =>
  path('M-24 -26H24L18 0H-18Z', '#c98a55') +
  line('M-20 -14H20', brown, 2, { opacity: 0.4 }) +
  circle(-12, -30, 8, red) +
  circle(2, -33, 9, green) +
  circle(15, -30, 7, gold);

/**
 * Lies around the origin, its point at y 14, so it suits a place in the air better than one on the
 * ground.
 */
export const heart = (colour = red) =>
  path('M0 14C-26 -4 -16 -22 -6 -18Q-1 -16 0 -10Q1 -16 6 -18C16 -22 26 -4 0 14Z', colour);
/**
 * Passed on from the kit for callers of this module; no picture above draws with them.
 */
export { put, pale };
