/*
 * Draws the pilgrimage pictures in four formats: large scenes, small notices, wide banners and
 * little spots, each exported in a table of its own. A scene gets a named ground, a string for the
 * background and one for the foreground; people and things there mostly stand at y 292, with a
 * shadow put at the same point beforehand. Shapes are joined from back to front. Everything is
 * built once, when the module loads, so constants must be set before the drawings that use them.
 */
import {
  blue,
  box,
  circle,
  clay,
  gold,
  gradient,
  green,
  ink,
  kawung,
  line,
  notice,
  path,
  put,
  scene,
  shadow,
  spot,
  svg,
  white,
} from './kit.ts';
import { type Person, father, mother, person, skins, youth } from './people.ts';
import {
  badge,
  cloud,
  coin,
  coins,
  kaaba,
  lines,
  mosque,
  paper,
  phone,
  plane,
  plant,
  shield,
  suitcase,
  sun,
  terraces,
  tick,
  tree,
} from './things.ts';

const sand = '#f3dcae';
/**
 * Two ridges, the farther one paler and painted first. Both are closed down to y 300, so feet at
 * 292 stand on sand rather than at its edge.
 */
const dunes = () =>
  path('M40 250Q130 206 220 240Q290 214 360 242V300H40Z', '#f8e6c4') +
  path('M40 266Q150 236 250 262Q310 246 360 262V300H40Z', sand);
/**
 * Adds white clothing to the plain figure; the skin falls back to person's default unless it is
 * passed.
 */
const pilgrim = (more: Person = {}) => person({ head: 'short', top: white, legs: white, long: true, ...more });
/**
 * Goes through mother and so keeps her scarf, long dress and light skin, changing colours only.
 * The caller's fields still win, since they are spread last.
 */
const sister = (more: Person = {}) => mother({ cover: white, top: '#f3f6f8', legs: '#e6edf2', ...more });

/**
 * dunesSmall is called above its definition. That works because it is a function declaration,
 * which is available from the start of the module; as a const arrow function it would throw here
 * on loading. It also reads sand, which therefore has to be set above this line.
 */
const welcome = spot('#2f93c8', put(60, 112, dunesSmall()) + put(60, 96, kaaba(), 0.62) + put(24, 34, plane(), 0.3));
function dunesSmall() {
  return path('M-64 -18Q0 -36 64 -18V12H-64Z', sand);
}

/** Wide cards with free room on the left for the page's own words and buttons. */
const banner = (from: string, to: string, body: string) =>
  svg(
    350,
    160,
    `<defs>${gradient('ground', from, to, true)}${kawung('batik', white, 36, 0.08)}${kawung('shirt', gold, 12, 0.8)}<clipPath id="card"><rect width="350" height="160"/></clipPath></defs><g clip-path="url(#card)">` +
      box(0, 0, 350, 160, 0, 'url(#ground)') +
      box(0, 0, 350, 160, 0, 'url(#batik)') +
      body +
      '</g>',
  );
/**
 * The sand begins at x 110 and the objects further right, which keeps the left side free. The
 * card's clip path trims what runs over the edge. banner defines the shirt pattern itself, so a
 * figure with batik would find its paint here too.
 */
const hajjBanner = banner(
  '#0a6fa4',
  '#4fb0dc',
  put(292, 38, sun(15)) +
    path('M110 160Q220 112 350 132V160Z', sand) +
    put(262, 146, kaaba(), 0.95) +
    put(324, 156, sister(), 0.42) +
    put(200, 156, pilgrim(), 0.42) +
    put(160, 52, plane(), 0.4),
);
/**
 * The single coin shares x 196 with the pile, so that it appears to drop onto it; move both
 * together.
 */
const umrohBanner = banner(
  '#2b8435',
  '#8bd086',
  put(276, 40, sun(15)) +
    path('M110 160Q220 122 350 138V160Z', '#f5ecd0') +
    put(264, 148, mosque(), 0.82) +
    put(196, 152, coins(4), 0.8) +
    put(196, 118, coin(9)) +
    put(226, 154, suitcase(), 0.4),
);

/**
 * The loose coin hangs above the pile at the same x of 90.
 */
const financing = spot(
  '#dcf0fa',
  path('M0 92Q60 76 120 92V120H0Z', sand) +
    put(54, 96, kaaba(), 0.72) +
    put(90, 100, coins(4), 0.7) +
    put(90, 58, coin(9)),
);
/**
 * The calendar's cells are 9 by 7 and start 14 and 12 apart. Row 1, column 2 is the green day, at
 * x -26 + 28 = 2 and y -38 + 12 = -26. Both joins use an empty separator because an array added to
 * a string would bring commas into the markup.
 */
const planning = spot(
  '#fff0d2',
  put(
    56,
    100,
    box(-34, -62, 68, 62, 7, white) +
      box(-34, -62, 68, 17, 6, clay) +
      line('M-18 -68V-56M18 -68V-56', ink, 4) +
      [0, 1, 2]
        .map((row) =>
          [0, 1, 2, 3]
            .map((column) =>
              box(-26 + column * 14, -38 + row * 12, 9, 7, 2, row === 1 && column === 2 ? green : '#dbe6ed'),
            )
            .join(''),
        )
        .join(''),
  ) + put(88, 100, kaaba(), 0.34),
);
const travel = spot(
  '#dff3dc',
  put(60, 104, mosque(), 0.62) + put(48, 32, plane(), 0.42) + put(94, 106, suitcase(), 0.36),
);

/**
 * The tick is given in the shield's coordinates, so the 1.2 enlarges both and keeps it in the
 * middle.
 */
const safe = spot('#dcf0fa', put(60, 97, shield(blue, tick(0, -32)), 1.2));
/**
 * Disc and tick share the centre 0,-96 on the phone's screen; the tick's third argument enlarges
 * it to suit the disc's radius of 30.
 */
const simple = spot('#fff0d2', put(60, 111, phone(circle(0, -96, 30, green) + tick(0, -96, 1.6)), 0.56));
const seat = spot(
  '#e3f3e1',
  put(54, 98, paper(lines(-28, -92, [56, 40, 48], '#b5d8ea', 18)), 0.66) + put(84, 88, badge('tick', 17)),
);
const lawful = spot('#dff3dc', put(60, 100, mosque(), 0.66));

/**
 * The coin is placed in the figure's coordinates, 10 above the hand at 50,-136, so a new pose for
 * the arm needs a new place for the coin.
 */
const savings = scene(
  'dawn',
  put(286, 100, sun(20)) + dunes(),
  shadow(226, 292, 150) +
    put(226, 288, kaaba(), 1.55) +
    put(322, 292, coins(7), 1.05) +
    put(322, 214, coin(13)) +
    shadow(108, 292, 64) +
    put(108, 292, mother({ right: [42, -112, 50, -136], holds: put(54, -146, coin(12)) })) +
    put(160, 96, plane(), 0.6),
);
/**
 * The sheet is passed through holds and so lies behind the right hand, which looks as if it grips
 * the paper.
 */
const loan = scene(
  'day',
  put(120, 104, cloud(), 0.7) + dunes(),
  shadow(216, 292, 150) +
    put(226, 288, kaaba(), 1.5) +
    put(290, 150, shield(green, tick(0, -32)), 0.9) +
    shadow(108, 292, 64) +
    put(
      108,
      292,
      father({
        right: [40, -106, 44, -118],
        holds: put(48, -100, paper(lines(-28, -96, [40, 56, 30], '#d3e0e8')), 0.42),
      }),
    ) +
    put(352, 292, suitcase()),
);
/**
 * The raised hand at 34,-160 is beside the face, and with this head the arm is painted after it,
 * so the arm stays visible.
 */
const ready = scene(
  'day',
  put(276, 84, plane(), 0.75) + put(120, 130, cloud(), 0.7) + dunes(),
  put(222, 288, kaaba(), 1.2) +
    shadow(120, 292, 64) +
    put(120, 292, pilgrim({ skin: skins.warm, right: [40, -126, 34, -160] })) +
    shadow(306, 292, 64) +
    put(306, 292, sister({ skin: skins.light })) +
    put(352, 292, suitcase(blue)),
);
/**
 * The four piles stand at x 150, 196, 242 and 288, with coins called for 2, 5, 8 and 11. The gold
 * plant shares the last pile's x and is set at y 168 by hand, so a change to the pile's height
 * means moving the plant too.
 */
const bitByBit = scene(
  'field',
  terraces(),
  [0, 1, 2, 3].map((i) => put(150 + i * 46, 292, coins(2 + i * 3), 1.2)).join('') +
    put(288, 168, plant(gold), 0.7) +
    put(196, 150, coin(11)) +
    put(150, 182, coin(9)) +
    shadow(90, 292, 64) +
    put(90, 292, youth({ right: [38, -112, 46, -136] })) +
    put(346, 292, tree()),
);

/**
 * The white disc under the green one is 3 larger in radius and gives the plus sign a rim that sets
 * it off from the paper.
 */
const fresh = notice(
  '#e6f2f9',
  shadow(140, 196, 140) +
    put(
      126,
      192,
      paper(
        circle(-24, -94, 10, '#b5d8ea') +
          lines(-4, -98, [34, 22], '#d3e0e8', 10) +
          lines(-32, -66, [64, 64, 40], '#d3e0e8'),
      ),
      1.1,
    ) +
    put(182, 92, circle(0, 0, 23, white) + circle(0, 0, 20, green) + line('M-9 0H9M0 -9V9', white, 5)) +
    put(212, 196, kaaba(), 0.6),
);
/**
 * The plain sheet is painted first and stands further left, so it shows from behind the filled
 * one.
 */
const again = notice(
  '#e3f3e1',
  shadow(140, 196, 140) +
    put(104, 186, paper(lines(-32, -96, [42, 62, 54], '#d3e0e8')), 1) +
    put(
      146,
      192,
      paper(
        circle(-24, -94, 10, '#b5e0b2') +
          lines(-4, -98, [34, 22], '#d3e0e8', 10) +
          lines(-32, -66, [64, 64, 40], '#d3e0e8'),
      ),
      1.08,
    ) +
    put(206, 98, badge('tick', 19)) +
    put(226, 196, kaaba(), 0.5),
);
/**
 * The two figures mirror each other: her raised left arm and his raised right arm have the same
 * numbers with the sign of x turned. To change the pose, change both.
 */
const done = scene(
  'dawn',
  put(200, 116, sun(30)) + dunes(),
  shadow(200, 292, 110) +
    put(
      200,
      292,
      phone(circle(0, -100, 26, green) + tick(0, -100, 1.3) + lines(-24, -58, [48, 34], '#d3e0e8', 14)),
      1.15,
    ) +
    shadow(104, 292, 64) +
    put(104, 292, mother({ left: [-44, -130, -36, -164], right: [36, -108, 40, -120] })) +
    shadow(298, 292, 64) +
    put(298, 292, father({ right: [44, -130, 36, -164], left: [-36, -108, -40, -120] })) +
    put(352, 292, suitcase()),
);

/**
 * The tables follow the format, so this one holds scenes only; a picture rebuilt in another format
 * belongs in another table.
 */
export const pilgrimage = {
  'images/umroh/tabungan-umrah.png': savings,
  'images/hajj/pembiayaan-haji.png': loan,
  'images/umroh/benefit-planner-1.png': ready,
  'images/umroh/benefit-planner-2.png': bitByBit,
  'images/umroh/transaksi.png': done,
};
export const pilgrimageNotices = {
  'images/umroh/pengajuan-baru.png': fresh,
  'images/umroh/pengajuan-langsung.png': again,
};
export const pilgrimageBanners = {
  'images/umroh/background-banner-hajj.png': hajjBanner,
  'images/umroh/background-banner-umroh.png': umrohBanner,
};
/**
 * The paths do not follow the names of the constants, so find a drawing by its entry here.
 */
export const pilgrimageSpots = {
  'images/umroh/icon-banner-umroh.png': welcome,
  'images/umroh/aman-terpercaya.png': safe,
  'images/umroh/cara-termudah.png': simple,
  'images/umroh/biaya-rendah.png': seat,
  'images/umroh/sesuai-syariah.png': lawful,
  'images/umroh/pembiayaan-haji.png': financing,
  'images/umroh/perencanaan-haji.png': planning,
  'images/umroh/umrah-wisata-halal.png': travel,
};
