/*
 * Builds small logo marks and two header backgrounds as SVG text and exports them in tables keyed
 * by image path. Shapes are strings joined with +, and the joining order is the painting order, so
 * later pieces cover earlier ones. Each entry pairs its drawing with a width that is a whole
 * multiple of the drawing's own: twice for most, three times for the 56 wide award and the 158
 * wide seal. A change to a drawing's width therefore needs the table's figure changed with it.
 */
import {
  amber,
  blue,
  box,
  circle,
  clay,
  deep,
  gold,
  green,
  grey,
  ink,
  kawung,
  leaf,
  line,
  path,
  put,
  svg,
  white,
} from './kit.ts';

/**
 * The text goes into the markup unescaped, so a label holding & or < would have to be escaped by
 * its caller. y is the baseline of the letters, not their top.
 */
const name = (x: number, y: number, size: number, text: string, colour = ink, anchor = 'start') =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="800" letter-spacing="-0.5" fill="${colour}" text-anchor="${anchor}">${text}</text>`;

/** A plain seal and the short name of an authority or association, never its own emblem. */
const seal = (colour: string, text: string, width: number) =>
  svg(
    width,
    56,
    circle(28, 28, 25, 'none', { stroke: colour, 'stroke-width': 4 }) +
      circle(28, 28, 18, colour) +
      put(28, 46, line('M-8 -19L-2.5 -13L9 -25', white, 4.5)) +
      name(62, 40, 34, text),
  );
/**
 * The ribbon comes first so that the two discs cover its upper end. The star is drawn around the
 * discs' centre at 28,22 and has to move with them.
 */
const award = svg(
  56,
  56,
  path('M18 30L12 54L28 46L44 54L38 30Z', blue) +
    circle(28, 22, 19, amber) +
    circle(28, 22, 15, gold) +
    path('M28 11L31.2 18L39 19L33.4 24.200L34.8 32L28 28.300L21.2 32L22.6 24.200L17 19L24.8 18Z', white),
);

/** A bank's or a courier's card with its short name. */
const plate = (text: string, bar: string, size = 40, second = '') =>
  svg(
    160,
    100,
    box(1.5, 1.5, 157, 97, 14, white, { stroke: '#dbe4ea', 'stroke-width': 3 }) +
      box(24, 22, 30, 7, 3.5, bar) +
      box(58, 22, 12, 7, 3.5, grey) +
      name(23, second ? 62 : 74, size, text) +
      (second && name(24, 84, 18, second, '#5b6b77')),
  );

/**
 * A seal's width is set by hand because nothing measures the text: letters start at x 62, so the
 * 136 of the first entry leaves 74 for its three letters. A longer name needs a larger width, and
 * a doubled figure beside it. The keys mix upper and lower case and are distinct strings as they
 * stand.
 */
export const marks = {
  'images/associates/ojk.png': { svg: seal(clay, 'OJK', 136), width: 272 },
  'images/associates/dsn-mui.png': { svg: seal(leaf, 'DSN-MUI', 238), width: 476 },
  'images/associates/afpi.png': { svg: seal(blue, 'AFPI', 146), width: 292 },
  'images/associates/kominfo.png': { svg: seal(deep, 'Kominfo', 204), width: 408 },
  'images/associates/logopertamadiindonesia.png': { svg: award, width: 168 },
  'images/umroh/logo-bpkh.png': { svg: seal(leaf, 'BPKH', 158), width: 474 },
  'banks/bni_rdl.png': { svg: plate('BNI', clay, 46), width: 320 },
  'banks/BNI_VA.png': { svg: plate('BNI', clay, 46), width: 320 },
  'banks/BNI_SHARIA_VA.png': { svg: plate('BNI', leaf, 38, 'Syariah'), width: 320 },
  'banks/bca_syariah.png': { svg: plate('BCA', blue, 38, 'Syariah'), width: 320 },
  'banks/mandiri_syariah.png': { svg: plate('Mandiri', gold, 30, 'Syariah'), width: 320 },
  'images/dropship/couriers/jne.png': { svg: plate('JNE', blue, 46), width: 320 },
  'images/dropship/couriers/grab.png': { svg: plate('Grab', green, 46), width: 320 },
};

/** Grounds that lie behind white text: the brand's blue with the batik of the other pictures in it. */
const arches = (x: number, y: number, size: number) =>
  put(
    x,
    y,
    path('M0 0V-60C0 -92 34 -104 62 -128C90 -104 124 -92 124 -60V0Z', white, { opacity: 0.07 }) +
      path('M18 0V-54C18 -78 42 -88 62 -104C82 -88 106 -78 106 -54V0Z', white, { opacity: 0.07 }),
    size,
  );
/**
 * The gradient and the batik are defined inside this drawing, and the two boxes find them by the
 * ids ground and batik, so an id must change in both places. The left arch starts at x -70 and is
 * meant to be cut by the edge of the picture.
 */
const header = svg(
  390,
  200,
  `<defs><linearGradient id="ground" x2="1" y2="1"><stop stop-color="#0b78b0"/><stop offset="1" stop-color="#085783"/></linearGradient>${kawung('batik', white, 44, 0.05)}</defs>` +
    box(0, 0, 390, 200, 0, 'url(#ground)') +
    box(0, 0, 390, 200, 0, 'url(#batik)') +
    arches(250, 200, 1.5) +
    arches(-70, 200, 1.1),
);
/**
 * In a mask, black hides and white shows. The gradient stays black for the first 30% of the
 * diagonal and then turns white, so batik and arches fade in towards the lower right corner. The
 * mask sits on their group only; put on the blue box as well, it would take away the ground
 * itself.
 */
const band = svg(
  390,
  260,
  `<defs>${kawung('batik', white, 44, 0.06)}<linearGradient id="fade" x2="1" y2="1"><stop offset=".3" stop-color="#000"/><stop offset="1" stop-color="#fff"/></linearGradient><mask id="corner"><rect width="390" height="260" fill="url(#fade)"/></mask></defs>` +
    box(0, 0, 390, 260, 0, blue) +
    `<g mask="url(#corner)">${box(0, 0, 390, 260, 0, 'url(#batik)')}${arches(222, 260, 1.5)}</g>`,
);
/**
 * The keys end in .jpg, a format without transparency, so both drawings begin with an opaque box
 * over their full size.
 */
export const grounds = {
  'images/bg-qirana.jpg': { svg: header, width: 780 },
  'images/bg-trending.jpg': { svg: band, width: 780 },
};
