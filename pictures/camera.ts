/*
 * Draws the pictures around taking a photo: glyphs for the camera's controls, two notices, and
 * numbered example photos of an identity card and of a face. Example photos go through frame,
 * which clips them to a rounded square of 160, while the notices use the shared frame of kit.ts.
 * Everything is an SVG string, built once when the module loads and exported under its file name.
 * Figures are drawn standing on their origin, with y negative upwards, and are then placed with
 * put.
 */
import {
  blue,
  box,
  circle,
  deep,
  gold,
  green,
  ink,
  kawung,
  line,
  notice,
  path,
  put,
  shadow,
  svg,
  white,
} from './kit.ts';
import { type Person, mother, skins, smallPhone, youth } from './people.ts';
import { lines, plant, sun } from './things.ts';

/**
 * frame calls svg directly, so it has to bring this pattern itself; notice in kit.ts already
 * defines it under the same id.
 */
const shirt = `<defs>${kawung('shirt', gold, 12, 0.8)}</defs>`;
/**
 * Here x and y are the upper left corner, not the middle, and size scales everything from there.
 * On the card, portrait(26, -16, 1) covers x 26 to 52 and y -16 to 16, inside the right edge at
 * 60.
 */
const portrait = (x: number, y: number, size: number) =>
  box(x, y, 26 * size, 32 * size, 3 * size, '#f2b8a4') +
  circle(x + 13 * size, y + 12 * size, 6.5 * size, '#b57a50') +
  path(`M${x + 2 * size} ${y + 32 * size}Q${x + 13 * size} ${y + 12 * size} ${x + 24 * size} ${y + 32 * size}Z`, blue);
/** An identity 120 by 76, around its middle. */
const identity = (front = true) =>
  box(-60, -38, 120, 76, 8, '#a9d9ef') +
  path('M-60 10Q-20 -12 20 12T60 8V30Q60 38 52 38H-52Q-60 38 -60 30Z', white, { opacity: 0.35 }) +
  (front
    ? lines(-50, -24, [60], deep) + lines(-50, -6, [54, 44, 50], '#5e9cbd', 11) + portrait(26, -16, 1)
    : box(-60, -22, 120, 14, 0, deep) + lines(-50, 8, [70, 54], '#5e9cbd', 12) + box(30, 4, 20, 20, 3, white));

/**
 * The dark layer comes after the body and inside the clipped group, so it dims the whole photo yet
 * keeps the rounded corners. The soft filter is defined here for any body that refers to it by id.
 */
const frame = (body: string, ground = '#eef6fb', dark = false) =>
  svg(
    160,
    160,
    `${shirt}<defs><clipPath id="photo"><rect width="160" height="160" rx="16"/></clipPath><filter id="soft"><feGaussianBlur stdDeviation="3"/></filter></defs><g clip-path="url(#photo)">${box(0, 0, 160, 160, 0, ground)}${body}${dark ? box(0, 0, 160, 160, 0, '#0b1c27', { opacity: 0.62 }) : ''}</g>`,
  );
const corners = line(
  'M24 44V32Q24 24 32 24H44M116 24H128Q136 24 136 32V44M136 116V128Q136 136 128 136H116M44 136H32Q24 136 24 128V116',
  white,
  4,
);

/**
 * The place in this list becomes the file number, so inserting or reordering entries renames the
 * pictures. They run: straight, with a glare, the back side, blurred, turned by 24 degrees, and
 * too small.
 */
const identities = [
  frame(put(80, 80, identity(), 1.08)),
  frame(put(80, 86, identity(), 0.94) + put(124, 34, sun(11)), '#fff6e2'),
  frame(put(80, 80, identity(false), 1.08)),
  frame(`<g filter="url(#soft)">${put(80, 80, identity(), 1.08)}</g>`),
  frame(put(80, 80, identity(), 1.02, -24)),
  frame(put(80, 84, identity(), 0.42)),
];

const self = (more: Person = {}) => youth({ skin: skins.warm, ...more });
/**
 * Brings the point 168 above the feet, at head height, to (80, 92). At size 2.3 the figure is
 * first moved down by 386.4, which puts that point on the origin; the outer put then turns around
 * it, so the head stays in place at any angle.
 */
const close = (figure: string, turn = 0, size = 2.3) =>
  put(80, 92, `<g transform="translate(0 ${168 * size})">${put(0, 0, figure, size)}</g>`, 1, turn);
/**
 * Drawn in the figure's own coordinates, so it must be joined to the figure before close enlarges
 * both. At y -171 and size 2.3 the lenses land 6.9 above the centre that close uses.
 */
const glasses =
  line('M-11 -171H-9.500M9.5 -171H11M-1.5 -171H1.5', ink, 1.5) +
  [-5.5, 5.5]
    .map((x) => circle(x, -171, 4.2, white, { 'fill-opacity': 0.35, stroke: ink, 'stroke-width': 1.5 }))
    .join('');
/**
 * Numbered by position, like the identities. The seventh is a photo of a printed photo and needs a
 * second clip with its own id; there 236 - 168 * 1.4 = 0.8 puts the head near the middle of the
 * sheet.
 */
const selfies = [
  frame(close(self()) + corners, '#cfe8f6'),
  frame(close(self() + glasses), '#cfe8f6'),
  frame(close(self()) + put(112, 128, identity(), 0.6, -8), '#cfe8f6'),
  frame(close(self(), 24), '#cfe8f6'),
  frame(close(self()), '#cfe8f6', true),
  frame(
    close(self() + box(-12, -167, 24, 14, 5, '#e6f2f9') + line('M-12 -163L-15 -166M12 -163L15 -166', white, 1.5)),
    '#cfe8f6',
  ),
  frame(
    put(
      80,
      80,
      box(-48, -58, 96, 116, 4, white) +
        `<clipPath id="inner"><rect x="-40" y="-50" width="80" height="100"/></clipPath><g clip-path="url(#inner)">` +
        box(-40, -50, 80, 100, 0, '#cfe8f6') +
        put(0, 236, self(), 1.4) +
        '</g>',
      1,
      -14,
    ),
    '#ffe9c4',
  ),
  frame(close(self(), 90), '#cfe8f6'),
];

/**
 * At 1.3 the card is 156 wide and spans x 62 to 218, so the corner marks at 46 and 234 leave 16
 * free on each side.
 */
const idCard = notice(
  '#e6f2f9',
  put(140, 104, identity(), 1.3) +
    line(
      'M46 66V48Q46 38 56 38H76M204 38H224Q234 38 234 48V66M234 142V160Q234 170 224 170H204M76 170H56Q46 170 46 160V142',
      blue,
      5,
    ),
);
const selfie = notice(
  '#fff1d9',
  shadow(140, 196, 110) +
    put(112, 196, mother({ right: [46, -128, 54, -152], holds: put(58, -160, smallPhone(0, 0)) }), 0.86) +
    put(210, 196, plant(), 0.8) +
    path('M176 40L179 48L187 51L179 54L176 62L173 54L165 51L173 48Z', gold),
);

const glyph = (body: string) => svg(48, 48, body);
export const cameraGlyphs = {
  'camera/camera.svg': glyph(
    path('M8 15H15L18 10H30L33 15H40Q43 15 43 18V36Q43 39 40 39H8Q5 39 5 36V18Q5 15 8 15Z', white) +
      circle(24, 26, 7, ink) +
      circle(24, 26, 4, white),
  ),
  'camera/close.svg': glyph(line('M12 12L36 36M36 12L12 36', white, 5)),
  'camera/continue.svg': glyph(circle(24, 24, 22, green) + line('M14 25L21 32L35 17', white, 5)),
  'camera/reverse-camera.svg': glyph(
    line('M8 22A16.5 16.5 0 0 1 38 15M40 26A16.5 16.5 0 0 1 10 33M38 6V15H29M10 42V33H19', white, 4.5),
  ),
  'camera/shutter-button.svg': glyph(
    circle(24, 24, 22, 'none', { stroke: white, 'stroke-width': 3 }) + circle(24, 24, 17, white),
  ),
  'camera/id-card.svg': idCard,
  'camera/selfie.svg': selfie,
};
/**
 * Numbers start at 1: the first identity becomes camera/identity/1.png.
 */
const numbered = (folder: string, drawings: string[]) =>
  Object.fromEntries(drawings.map((drawing, i) => [`camera/${folder}/${i + 1}.png`, drawing]));
export const cameraExamples = { ...numbered('identity', identities), ...numbered('selfie', selfies) };
