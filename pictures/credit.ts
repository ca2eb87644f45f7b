/*
 * Draws the round pictures that explain paying later: speed, no interest, sharia, ease, a large
 * limit and a low rate. Each is a spot from kit.ts, 120 by 120 and clipped to a disc, so drawings
 * may run past its edge. The clock and the percent sign are made around their own origin and
 * placed with put.
 */
import { blue, circle, deep, gold, green, ink, line, path, put, red, spot, white } from './kit.ts';
import { card, coin, mosque, phone, shield, wallet } from './things.ts';

/**
 * All parts follow r: at 25 the face has radius 20 and the hands are 3.25 thick.
 */
const clock = (r: number) =>
  circle(0, 0, r, deep) + circle(0, 0, r * 0.8, white) + line(`M0 ${-r * 0.5}V0L${r * 0.38} ${r * 0.2}`, ink, r * 0.13);
const percent = (colour: string) =>
  line('M-8 10L8 -10', colour, 5) + circle(-8, -7, 4.5, colour) + circle(8, 7, 4.5, colour);

/**
 * Calls percentMark above its definition, which works because function declarations are hoisted;
 * as a const it would throw while the module loads.
 */
export const creditSpots = {
  'images/paylater/cepat.png': spot(
    '#dff0f9',
    put(50, 112, phone('', '#eaf5fb'), 0.5) + put(78, 74, clock(25)) + line('M14 56H26M10 68H24M16 80H26', blue, 4),
  ),
  'images/paylater/tanpa-bunga.png': spot('#fff0d2', put(60, 98, shield(green, percentMark()), 1.15)),
  'images/paylater/syariah.png': spot(
    '#dff3dc',
    put(60, 96, mosque(), 0.68) + put(60, 100, path('M-62 -4Q0 -12 62 -4V24H-62Z', '#a9d8a3')),
  ),
  'images/paylater/paylater-cepat-mudah.png': spot(
    '#dff0f9',
    put(60, 82, card(blue), 0.85) + path('M74 46L60 70H72L66 92L86 64H73L80 46Z', gold),
  ),
  'images/paylater/paylater-limit-besar.png': spot('#dff3dc', put(54, 88, wallet(), 0.62) + put(60, 28, coin(10))),
  'images/paylater/paylater-bunga.png': spot(
    '#fff0d2',
    put(60, 58, coin(30)) +
      put(84, 84, circle(0, 0, 20, white) + circle(0, 0, 17, green) + put(0, 0, percent(white), 0.8)),
  ),
};
/**
 * The red stroke runs from (-17, -17) to (17, -47), so its middle is (0, -32), exactly where the
 * percent sign is put. Move both together.
 */
function percentMark() {
  return put(0, -32, percent(white)) + line('M-17 -17L17 -47', red, 5);
}
