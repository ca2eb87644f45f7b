/*
 * Builds the brand's logos and app icons from one mark, a ring with an arch and a leaf, recoloured
 * through its parameters. The wordmarks set live text beside or below it, so their look depends on
 * the font found when they are rendered.
 */
import { blue, box, deep, green, ink, leaf, path, put, svg, white } from './kit.ts';

/** A ring around a window arch, with a leaf for its tail: a Q, 64 by 64. */
export const mark = (ring = blue, leafy: string = green, shade: string = leaf) =>
  `<path fill="${ring}" fill-rule="evenodd" d="M30 2a28 28 0 1 0 0 56a28 28 0 1 0 0 -56ZM30 12C35 20 44 22 44 33V44H16V33C16 22 25 20 30 12Z"/>` +
  path('M32 36C46 34 60 42 62 62C46 64 34 54 32 36Z', leafy) +
  path('M32 36C40 42 52 52 62 62C46 64 34 54 32 36Z', shade);
/**
 * Here y is the baseline of the text. The string in more goes into the tag as it is, so it must
 * begin with a space.
 */
const word = (x: number, y: number, size: number, colour: string, text = 'Qirana', more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="700" letter-spacing="-1.2" fill="${colour}"${more}>${text}</text>`;

/**
 * The ring's middle is at y 30, so moving the mark down by 2 centres it in the height of 64.
 */
const long = svg(226, 64, put(0, 2, mark()) + word(74, 49, 46, ink));
const landscapeWhite = svg(226, 64, put(0, 2, mark(white, '#b9ebb6', '#8fd98b')) + word(74, 49, 46, white));
const stacked = svg(160, 136, put(38, 4, mark(), 1.3) + word(80, 128, 36, ink, 'Qirana', ' text-anchor="middle"'));
/**
 * The second word starts at a fixed x of 232, not at the measured end of the first; a change of
 * font or size means moving it by hand.
 */
const paylater = svg(366, 64, put(0, 2, mark()) + word(74, 49, 46, ink) + word(232, 49, 32, blue, 'PayLater'));

/** The app's icon: the mark in white on the brand's blue; `room` is the free space around it. */
export const icon = (radius: number, room: number) =>
  svg(
    64,
    64,
    `<defs><linearGradient id="ground" x2="1" y2="1"><stop stop-color="#1592d0"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>` +
      box(0, 0, 64, 64, radius, 'url(#ground)') +
      put(room, room, mark(white, '#9be397', '#6fce6a'), (64 - 2 * room) / 64),
  );

/**
 * Widths keep the proportions of the drawings: 226 * 2.5 = 565 and 366 * 1.5 = 549. The largest
 * icon has square corners and more room, which scales its mark to 36 / 64 instead of 44 / 64.
 */
export const logos = {
  'images/logo/qirana-long.png': { svg: long, width: 565 },
  'images/logo/qirana-landscape-white.png': { svg: landscapeWhite, width: 452 },
  'images/logo/qirana.png': { svg: stacked, width: 320 },
  'images/logo/qirana-paylater.png': { svg: paylater, width: 549 },
  'images/icon/favicon.ico': { svg: icon(14, 10), width: 48 },
  'images/icon/app-192.png': { svg: icon(14, 10), width: 192 },
  'images/icon/app-512.png': { svg: icon(0, 14), width: 512 },
};
