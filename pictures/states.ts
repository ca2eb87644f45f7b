import {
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
  line,
  notice,
  pale,
  path,
  put,
  red,
  scene,
  shadow,
  white,
} from './kit.ts';
import { father, mother, smallPhone, youth } from './people.ts';
import {
  badge,
  bubble,
  cloud,
  coin,
  coins,
  glass,
  hills,
  lines,
  paper,
  phone,
  plant,
  shop,
  sun,
  terraces,
  wallet,
} from './things.ts';

const gear = (r: number, colour: string) =>
  [0, 45, 90, 135]
    .map((turn) => box(-r * 0.2, -r * 1.22, r * 0.4, r * 2.44, r * 0.1, colour, { transform: `rotate(${turn})` }))
    .join('') +
  circle(0, 0, r, colour) +
  circle(0, 0, r * 0.42, white);

const cone = () =>
  path('M-6 -44H6L17 -5H-17Z', clay) + path('M-10 -30H10L12.5 -20H-12.500Z', white) + box(-23, -6, 46, 6, 2, '#c5603d');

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

const chartRise = (x: number) =>
  box(x, -30, 12, 30, 3, '#9fd0e8') + box(x + 18, -46, 12, 46, 3, blue) + box(x + 36, -66, 12, 66, 3, green);
const investment = notice(
  '#e3f3e1',
  shadow(140, 196, 150) + put(110, 194, shop(), 0.72) + put(182, 194, chartRise(0)) + put(216, 100, coin(13)),
);
const newInvestment = notice(
  '#fff1d9',
  shadow(140, 196, 150) +
    put(120, 194, shop('', green), 0.8) +
    put(196, 70, circle(0, 0, 24, red) + path('M0 -14L4 -5L13 -4L6 3L8 12L0 7L-8 12L-6 3L-13 -4L-4 -5Z', white)) +
    put(226, 196, plant(), 0.7),
);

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

export const svgStates = {
  'images/icon/disconnect.svg': disconnect,
  'images/minimum-version.svg': update,
  'images/icon/investment.svg': investment,
  'images/icon/new-investment.svg': newInvestment,
  'images/icon/questions.svg': questions,
};
export const largeStates = {
  'images/maintenance.jpg': maintenance,
  'images/profile-checkup.png': checkup,
  'images/sign.png': sign,
  'images/starting.png': starting,
};
export const states = {
  'images/icon/blocked.png': blocked,
  'images/no-record.png': noRecord,
  'images/lookup.png': lookup,
  'images/wallet.png': walletPicture,
  'images/no-money.png': emptyWallet,
  'images/no-withdrawal.png': noWithdrawal,
  'images/run-out.png': runOut,
};
