/*
 * Checks by two frames on a 360 by 640 screen how screen positions become photo pixels.
 */
import { cropArea } from './crop';

const photo = { width: 1080, height: 1920 };

it.each([
  ['a card', { left: 36, top: 230, width: 288, height: 180 }, { left: 105, top: 621.97, width: 840, height: 486 }],
  [
    'a family letter',
    { left: 18, top: 17.5, width: 324, height: 520 },
    { left: 52.5, top: 47.32, width: 945, height: 1406 },
  ],
])('cuts out what lay in the frame: %s', (_, frame, expected) => {
  // Across, the factor is (1080 - 30) / 360, so 36 becomes 105; down it is 1920 / (640 + 70).
  const { left, top, ...size } = cropArea(photo, { width: 360, height: 640 }, frame);
  expect(left).toBeCloseTo(expected.left);
  expect(top).toBeCloseTo(expected.top);
  expect(size).toEqual({ width: expected.width, height: expected.height });
});
