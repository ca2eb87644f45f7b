/*
 * Draws pictures for states of the app, such as a lost connection or a needed update, as scenes
 * with a background and a foreground string. Figures stand at y 292, and phones and sheets carry
 * their contents in their own coordinates, so these scale together. Tools in a hand are passed
 * through holds and end up behind the fingers. Two tables export the results, divided by .svg and
 * .png paths.
 */
import {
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
  line,
  pale,
  path,
  put,
  scene,
  shadow,
  white,
} from './kit.ts';
import { father, mother, smallPhone, youth } from './people.ts';
import { badge, cloud, hills, lines, paper, phone, plant, sun, terraces } from './things.ts';

/**
 * Four bars through the centre, 45 degrees apart, give eight teeth because each sticks out at both
 * ends. With r 22 a bar is about 53.7 long, so a tooth stands 4.8 beyond the disc. The turning is
 * around 0,0, so draw the gear there and move it with put. The hole is white paint and not an
 * opening, which suits a white screen only.
 */
const gear = (r: number, colour: string) =>
  [0, 45, 90, 135]
    .map((turn) => box(-r * 0.2, -r * 1.22, r * 0.4, r * 2.44, r * 0.1, colour, { transform: `rotate(${turn})` }))
    .join('') +
  circle(0, 0, r, colour) +
  circle(0, 0, r * 0.42, white);

/**
 * The stripe's corners, 10 and 12.5 from the middle, follow the slope of the cone's sides; a new
 * outline needs new corners. The foot comes last and covers the lower edge.
 */
const cone = () =>
  path('M-6 -44H6L17 -5H-17Z', clay) + path('M-10 -30H10L12.5 -20H-12.500Z', white) + box(-23, -6, 46, 6, 2, '#c5603d');

/**
 * The spanner's shaft runs from 46,-124 to 54,-156 and passes the hand at 46,-136, so it seems to
 * be gripped. holds is plain markup and can take several joined shapes. The bar on the screen is
 * filled for 34 of 56, about three fifths.
 */
const maintenance = scene(
  'day',
  put(112, 110, cloud(), 0.8) + hills(),
  shadow(220, 292, 130) +
    put(
      216,
      292,
      phone(
        put(0, -96, gear(22, blue)) +
          put(20, -62, gear(12, gold)) +
          box(-28, -38, 56, 9, 4.5, pale) +
          box(-28, -38, 34, 9, 4.5, green),
      ),
      1.2,
    ) +
    shadow(112, 292, 64) +
    put(
      112,
      292,
      youth({
        head: 'cap',
        cover: gold,
        top: clay,
        right: [44, -108, 46, -136],
        holds:
          line('M46 -124L54 -156', grey, 7) + path('M46 -160L50 -172L56 -163L64 -167L62 -154Q54 -146 46 -160Z', grey),
      }),
    ) +
    put(306, 292, cone()) +
    put(344, 292, cone(), 0.8),
);

/**
 * The cable ends at 318,204, inside the plug that starts at x 314, and the plug is painted after
 * it to hide the end. The prongs begin at 336, the plug's right edge, so cable, plug and prongs
 * have to be moved together.
 */
const disconnect = scene(
  'day',
  put(280, 120, cloud(), 0.9) + hills(),
  shadow(206, 292, 110) +
    put(
      206,
      292,
      phone(
        path('M-30 -104A42 42 0 0 1 30 -104L23 -97A32 32 0 0 0 -23 -97Z', grey) +
          path('M-19 -92A27 27 0 0 1 19 -92L12 -85A17 17 0 0 0 -12 -85Z', grey) +
          circle(0, -75, 6, grey) +
          put(24, -70, badge('cross', 11)) +
          box(-24, -44, 48, 12, 6, '#d6e9f4'),
      ),
      1.2,
    ) +
    line('M262 250C300 250 286 200 318 204', ink, 5) +
    box(314, 194, 22, 18, 5, blue) +
    line('M336 199H344M336 207H344', ink, 3.5) +
    shadow(104, 292, 64) +
    put(
      104,
      292,
      mother({
        cover: clay,
        top: cream,
        legs: '#e8cfa4',
        left: [-42, -112, -20, -128],
        right: [38, -104, 30, -122],
        holds: smallPhone(30, -128),
      }),
    ),
);

/**
 * Each sparkle has long points 10 from its centre and inner corners 3 to the side and 3 up or
 * down. The defaults of 0 never apply to the three pairs listed; they let x and y count as numbers
 * under strict index checks, since the list is not typed as fixed pairs. The arrow, from -115 to
 * -78, fits in the disc around -96 with radius 27.
 */
const update = scene(
  'dawn',
  put(288, 104, sun(18)) + hills(),
  shadow(210, 292, 110) +
    put(
      210,
      292,
      phone(
        circle(0, -96, 27, '#dcf1da') +
          path('M0 -115L17 -96H7V-78H-7V-96H-17Z', green) +
          box(-28, -52, 56, 9, 4.5, '#dbe6ed') +
          box(-18, -36, 36, 9, 4.5, '#dbe6ed'),
      ),
      1.2,
    ) +
    [
      [150, 98],
      [276, 76],
      [286, 186],
    ]
      .map(([x = 0, y = 0]) =>
        path(
          `M${x} ${y - 10}L${x + 3} ${y - 3}L${x + 10} ${y}L${x + 3} ${y + 3}L${x} ${y + 10}L${x - 3} ${y + 3}L${x - 10} ${y}L${x - 3} ${y - 3}Z`,
          gold,
        ),
      )
      .join('') +
    shadow(108, 292, 64) +
    put(108, 292, father({ right: [42, -114, 50, -140] })) +
    put(330, 292, plant()),
);

/**
 * The three rows lie at y -48, -31 and -14. The first two have green dots and the last a grey one,
 * a check that is not yet complete; the middle line stops at 20 instead of 32 so that the rows
 * look like writing.
 */
const checkup = scene(
  'day',
  put(112, 112, cloud(), 0.8) + hills(),
  shadow(226, 292, 120) +
    put(
      226,
      286,
      paper(
        circle(-22, -96, 13, '#b5d8ea') +
          path('M-40 -68Q-22 -92 -4 -68Z', '#b5d8ea') +
          lines(8, -104, [26, 20, 26], '#d3e0e8', 12) +
          [0, 1, 2]
            .map(
              (row) =>
                circle(-32, -48 + row * 17, 5.5, row < 2 ? green : '#dbe6ed') +
                line(`M-18 ${-48 + row * 17}H${row === 1 ? 20 : 32}`, '#d3e0e8', 5),
            )
            .join(''),
      ),
      1.7,
    ) +
    shadow(104, 292, 64) +
    put(104, 292, mother({ right: [44, -108, 52, -134], holds: line('M52 -128L62 -158', clay, 6) })) +
    put(344, 292, plant()),
);
/**
 * The signature is in the sheet's coordinates but the pen is in the scene's. At 1.7 the stroke's
 * end at 32,-32 comes to about 280,232, close to the pen's nib, so moving or resizing the sheet
 * means placing the pen again.
 */
const sign = scene(
  'dawn',
  hills(),
  shadow(226, 292, 120) +
    put(
      226,
      286,
      paper(
        lines(-34, -104, [68, 60, 68, 44], '#d3e0e8') +
          line('M-30 -26C-20 -52 -12 -50 -14 -32C-16 -18 -4 -22 2 -34C8 -44 12 -24 20 -30L32 -32', blue, 3.5) +
          line('M-34 -14H34', '#c9d6df', 2),
      ),
      1.7,
    ) +
    put(288, 226, line('M0 0L34 -62', deep, 11) + path('M-5 -2L5 3L-6 14Z', gold)) +
    shadow(104, 292, 64) +
    put(104, 292, father({ right: [42, -114, 50, -138] })) +
    put(350, 292, plant(gold)),
);
/**
 * The woman's hands end at x 136 and 264, the men's inner hands at 142 and 258 and only 4 lower,
 * so the three seem to hold hands. Changing one x or one arm breaks the chain. She is painted
 * first, and the men's hands lie over hers.
 */
const starting = scene(
  'dawn',
  put(200, 116, sun(26)) + terraces(),
  [118, 200, 282].map((x) => shadow(x, 292, 64)).join('') +
    put(200, 292, mother({ left: [-40, -106, -64, -104], right: [40, -106, 64, -104] })) +
    put(118, 292, father({ left: [-40, -130, -34, -164], right: [30, -106, 24, -100] })) +
    put(282, 292, youth({ right: [40, -130, 34, -164], left: [-30, -106, -24, -100] })) +
    put(352, 292, plant()) +
    put(48, 292, plant(gold), 0.8),
);

/**
 * The update picture is stored under the path for the minimum version; the constant's name does
 * not appear in it.
 */
export const svgStates = { 'images/icon/disconnect.svg': disconnect, 'images/minimum-version.svg': update };
export const states = {
  'images/maintenance.png': maintenance,
  'images/profile-checkup.png': checkup,
  'images/sign.png': sign,
  'images/starting.png': starting,
};
