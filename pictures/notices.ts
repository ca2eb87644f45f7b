/*
 * Composes small pictures for messages, each a call to notice with a background colour and one
 * string of shapes. A shadow at 140,196 is laid first, and the objects are then put on or near
 * that ground line, from the back to the front. Figures and things come from the sibling modules,
 * and only what is peculiar to one picture is drawn here. The results are exported in two tables,
 * split by whether the image path ends in .svg or .png.
 */
import {
  blue,
  box,
  brown,
  circle,
  deep,
  gold,
  green,
  ink,
  line,
  notice,
  path,
  put,
  red,
  shadow,
  white,
} from './kit.ts';
import { youth } from './people.ts';
import { badge, bubble, cloud, coin, coins, glass, lines, paper, phone, plant, shop, wallet } from './things.ts';

/**
 * The padlock is painted after the phone so that it lies over its lower right part. Its shackle
 * ends at y -44 while the red body starts at -46, so the body hides both ends; lowering the body's
 * top by more than 2 would expose them. The faint ink path repeats the body's corner radius of 9
 * to shade its right side.
 */
const blocked = notice(
  '#fdeceb',
  shadow(140, 196, 110) +
    put(128, 196, phone(circle(0, -104, 16, '#dbe6ed') + path('M-24 -60Q0 -96 24 -60Z', '#dbe6ed')), 0.92) +
    put(
      178,
      186,
      line('M-16 -44V-58A16 16 0 0 1 16 -58V-44', ink, 7) +
        box(-29, -46, 58, 46, 9, red) +
        path('M8 -46H20Q29 -46 29 -37V-9Q29 0 20 0H2Z', ink, { opacity: 0.1 }) +
        circle(0, -26, 6, white) +
        line('M0 -24V-13', white, 5),
    ),
);

/**
 * The sheet is painted before the folder, so it seems to stick out from behind it. Within the
 * folder the darker back comes first and the lighter front flap covers its lower part.
 */
const noRecord = notice(
  '#e6f2f9',
  shadow(140, 196, 130) +
    put(118, 190, paper(lines(-32, -96, [42, 62, 54, 62], '#d3e0e8')), 1.05) +
    put(
      170,
      186,
      put(
        0,
        0,
        path('M-52 -58H-14L-6 -48H48Q54 -48 54 -42V-4Q54 2 48 2H-52Q-58 2 -58 -4V-52Q-58 -58 -52 -58Z', blue) +
          path('M-46 -40H46Q52 -40 54 -34L58 -4Q58 2 52 2H-52Q-58 2 -57 -4L-52 -34Q-51 -40 -46 -40Z', '#2796cf') +
          box(-18, -26, 36, 9, 4.5, white, { opacity: 0.35 }),
      ),
    ),
);

/**
 * The magnifying glass has to follow the paper, or the sheet would hide it.
 */
const lookup = notice(
  '#e6f2f9',
  shadow(140, 196, 110) +
    put(
      112,
      192,
      paper(
        circle(-24, -94, 9, '#b5d8ea') +
          lines(-4, -98, [32, 22], '#d3e0e8', 10) +
          lines(-32, -66, [64, 64, 40], '#d3e0e8'),
      ),
      1.08,
    ) +
    put(176, 118, glass(), 1.15) +
    put(236, 196, plant(), 0.7),
);

const walletPicture = notice(
  '#e6f2f9',
  shadow(140, 196, 150) +
    put(134, 194, wallet(), 1.2) +
    put(112, 74, coin(13)) +
    put(146, 54, coin(16)) +
    put(180, 76, coin(11)),
);
/**
 * This wallet is drawn here and does not use wallet(), so a change to that shape reaches the other
 * two wallet pictures but not this one. The dark back spans y -74 to -60 and the blue front starts
 * at -66, which leaves a strip of 8 showing as the open mouth. The clasp runs to x 72, 8 beyond
 * the front's right edge at 64.
 */
const emptyWallet = notice(
  '#fff1d9',
  shadow(140, 196, 150) +
    put(
      134,
      194,
      path('M-64 -60Q-64 -74 -50 -74H40Q54 -74 54 -62L-58 -60Z', deep) +
        box(-64, -66, 128, 66, 12, blue) +
        line('M-56 -56H30', white, 2, { 'stroke-dasharray': '5 5', opacity: 0.5 }) +
        box(26, -48, 46, 28, 10, deep) +
        circle(40, -34, 5.5, gold),
      1.2,
    ) +
    put(176, 60, cloud(), 0.6) +
    put(226, 190, coin(9)),
);
const noWithdrawal = notice(
  '#fdeceb',
  shadow(140, 196, 150) + put(126, 194, wallet(), 1.1) + put(196, 84, badge('cross', 25)),
);
/**
 * The two brown bars come last to hide the rough ends of the glass: its top edge at -120 lies
 * under the bar from -128 to -117, and its bottom edge at -2 under the bar from -6 to 5. Placed at
 * y 190, the lower bar ends at 195, just above the shadow's centre at 196.
 */
const runOut = notice(
  '#fff1d9',
  shadow(140, 196, 120) +
    put(
      126,
      190,
      path('M-36 -120H36V-106Q36 -84 8 -62Q36 -40 36 -16V-2H-36V-16Q-36 -40 -8 -62Q-36 -84 -36 -106Z', white) +
        path('M-26 -94H26Q20 -78 0 -66Q-20 -78 -26 -94Z', gold) +
        path('M-28 -6Q-20 -24 0 -30Q20 -24 28 -6Z', gold) +
        line('M0 -64V-32', gold, 3) +
        box(-44, -128, 88, 11, 5, brown) +
        box(-44, -6, 88, 11, 5, brown),
    ) +
    put(202, 196, coins(2)) +
    put(226, 120, coin(11)),
);
/**
 * The question mark is an open stroke with fill none, since a fill would close the curve into a
 * blob. Its dot is a separate circle. Both are given in the bubble's own coordinates and grow with
 * it.
 */
const questions = notice(
  '#e6f2f9',
  shadow(140, 196, 130) +
    put(92, 196, youth({ right: [42, -112, 34, -140] }), 0.82) +
    put(
      178,
      96,
      bubble(
        white,
        path('M-9 -24Q-9 -34 1 -34Q11 -34 11 -25Q11 -19 5 -16Q2 -14 2 -10', 'none', {
          stroke: blue,
          'stroke-width': 5,
          'stroke-linecap': 'round',
        }) + circle(2, -2, 3, blue),
      ),
      1.3,
    ) +
    put(216, 196, plant(), 0.8),
);

/**
 * Bars stand on y 0 and grow upwards, so each y is the negative of its height: 30, 46 and 66. They
 * are 12 wide and start 18 apart, leaving gaps of 6 and a total width of 48.
 */
const chartRise = (x: number) =>
  box(x, -30, 12, 30, 3, '#9fd0e8') + box(x + 18, -46, 12, 46, 3, blue) + box(x + 36, -66, 12, 66, 3, green);
const investment = notice(
  '#e3f3e1',
  shadow(140, 196, 150) + put(110, 194, shop(), 0.72) + put(182, 194, chartRise(0)) + put(216, 100, coin(13)),
);
/**
 * The star is drawn around 0,0 like the disc beneath it, so one put moves both together.
 */
const newInvestment = notice(
  '#fff1d9',
  shadow(140, 196, 150) +
    put(120, 194, shop('', green), 0.8) +
    put(196, 70, circle(0, 0, 24, red) + path('M0 -14L4 -5L13 -4L6 3L8 12L0 7L-8 12L-6 3L-13 -4L-4 -5Z', white)) +
    put(226, 196, plant(), 0.7),
);

/**
 * Kept apart from the table below by file ending. The values are the same kind of string from
 * notice; only the paths differ.
 */
export const svgNotices = {
  'images/icon/investment.svg': investment,
  'images/icon/new-investment.svg': newInvestment,
  'images/icon/questions.svg': questions,
};
export const notices = {
  'images/icon/blocked.png': blocked,
  'images/no-record.png': noRecord,
  'images/lookup.png': lookup,
  'images/wallet.png': walletPicture,
  'images/no-money.png': emptyWallet,
  'images/no-withdrawal.png': noWithdrawal,
  'images/run-out.png': runOut,
};
