/*
 * Draws the pictures that explain reselling: two large scenes and one wide strip of three steps.
 * The scenes are built from a background and a foreground string, with figures standing at y 292,
 * while the strip sets its own size of 360 by 170 and places its parts directly. That is why the
 * strip is exported apart from the scenes.
 */
import { blue, box, circle, clay, cream, gold, green, line, put, scene, shadow, svg, white } from './kit.ts';
import { mother, youth } from './people.ts';
import { badge, cloud, coin, coins, hills, house, parcel, phone, plant, shop, sun } from './things.ts';

/**
 * Starts at x,y and runs 22 to the right, then steps back 8 to draw the head through the tip. In
 * the strip, discs of radius 50 at 62 and 180 leave a gap from 112 to 130; the arrow from 110 to
 * 132 overlaps each by 2.
 */
const arrow = (x: number, y: number) => line(`M${x} ${y}h22m-8 -8l8 8l-8 8`, blue, 4);

/**
 * The small parcel is painted after the woman and not passed through holds, so it covers her
 * hands, which end near 134,200 and 100,202. The shop and tiles are in the phone's coordinates and
 * grow with it.
 */
const introduction = scene(
  'dawn',
  put(286, 100, sun(20)) + hills(),
  shadow(210, 292, 120) +
    put(
      210,
      292,
      phone(
        put(0, -84, shop('', green), 0.36) +
          box(-28, -70, 26, 26, 4, '#dff0f9') +
          box(2, -70, 26, 26, 4, '#fff0d2') +
          box(-28, -38, 56, 14, 7, green),
      ),
      1.2,
    ) +
    shadow(106, 292, 64) +
    put(
      106,
      292,
      mother({ cover: clay, top: cream, legs: '#e8cfa4', right: [34, -104, 28, -92], left: [-34, -104, -6, -90] }),
    ) +
    put(118, 208, parcel(), 0.72) +
    put(314, 292, parcel(), 1.1) +
    put(306, 239, parcel(gold), 0.8) +
    put(356, 292, plant(), 0.9),
);

/** From the catalogue in the phone by way of the parcel to the buyer's door. */
const flow = svg(
  360,
  170,
  [62, 180, 298].map((x, i) => circle(x, 84, 50, ['#dff0f9', '#fff0d2', '#dff3dc'][i] ?? white)).join('') +
    arrow(110, 84) +
    arrow(228, 84) +
    put(
      62,
      130,
      phone(
        box(-28, -146, 26, 26, 4, '#bfe0f0') +
          box(2, -146, 26, 26, 4, '#ffe2a8') +
          box(-28, -112, 26, 26, 4, '#ffd0c0') +
          box(2, -112, 26, 26, 4, '#c9ebc6') +
          box(-28, -46, 56, 18, 9, green),
      ),
      0.52,
    ) +
    put(180, 112, parcel(), 1.05) +
    put(206, 112, badge('tick', 10)) +
    put(298, 122, house(), 0.95) +
    [62, 180, 298].map((x, i) => circle(x - 40 + i, 44, 0, white)).join(''),
);

/**
 * The seller is drawn inside the shop, so the two sizes multiply: 0.66 times 1.05 is about 0.69,
 * which makes a figure of 200 roughly 139 high.
 */
const benefit = scene(
  'field',
  put(120, 110, cloud(), 0.8) + hills(),
  shadow(246, 292, 170) +
    put(246, 292, shop(put(0, -2, youth(), 0.66), green), 1.05) +
    put(116, 96, coin(11)) +
    put(150, 76, coin(13)) +
    shadow(98, 292, 64) +
    put(98, 292, mother({ left: [-44, -130, -36, -164], right: [34, -108, 28, -96] })) +
    put(352, 292, coins(6)),
);

export const reseller = {
  'images/dropship/what-is-reseller.png': introduction,
  'images/dropship/reseller-benefit.png': benefit,
};
export const resellerFlow = { 'images/dropship/flow-dropship.png': flow };
