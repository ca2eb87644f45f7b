import {
  blue,
  box,
  circle,
  clay,
  gold,
  green,
  ink,
  line,
  oval,
  pale,
  path,
  put,
  red,
  shadow,
  svg,
  white,
} from './kit.ts';
import { mother } from './people.ts';
import { bubble, parcel, shop } from './things.ts';

/**
 * Drawn for a square of 24 and symmetric around x 12, the line along which the half star is cut.
 */
const star = 'M12 2.6l2.8 6 6.5.8-4.8 4.5 1.3 6.500L12 17.2 6.2 20.400l1.3-6.500L2.7 9.400l6.5-.8z';
const small = (body: string, size = 24) => svg(size, size, body);

// Still, as a list shows many: each frame of a moving one would draw them all anew.
const loader = small([6, 16, 26].map((x) => circle(x, 16, 3, '#a9bccb')).join(''), 32);
/**
 * Needs !important: the universal selector is weaker than the circle rule that starts the
 * animation.
 */
const still = '@media(prefers-reduced-motion:reduce){*{animation:none!important}}';
/**
 * Each dot starts 0.15 seconds after the one before, at 0, 0.15 and 0.3, so the beat travels from
 * left to right. With the animation off, all three stay fully visible.
 */
const dots = svg(
  60,
  30,
  `<style>circle{animation:beat 1.200s ease-in-out infinite}@keyframes beat{0%,60%,to{opacity:.25}30%{opacity:1}}${still}</style>` +
    [15, 30, 45].map((x, i) => circle(x, 15, 4.5, blue, { style: `animation-delay:${i * 0.15}s` })).join(''),
);

const missing = small(
  box(0, 0, 120, 120, 0, pale) +
    box(36, 41, 48, 38, 6, 'none', { stroke: '#a9bac6', 'stroke-width': 3 }) +
    circle(48, 53, 4, '#a9bac6') +
    path('M40 74L53 61L61 68L70 57L80 69V73Q80 75 78 75H41Z', '#a9bac6'),
  120,
);
const profile = small(
  box(0, 0, 120, 120, 0, '#dceaf3') +
    circle(60, 47, 20, '#8fb3c9') +
    path('M22 120C22 90 40 76 60 76S98 90 98 120Z', '#8fb3c9'),
  120,
);
/**
 * Four rows of windows, 16 apart from y 40; the last ends at 97, just above the door at 104. A
 * fifth row would run into it.
 */
const office = small(
  box(0, 0, 120, 120, 0, '#dceaf3') +
    box(34, 30, 52, 90, 4, '#8fb3c9') +
    [0, 1, 2, 3]
      .map((row) => [43, 56, 69].map((x) => box(x, 40 + row * 16, 8, 9, 1.5, white, { opacity: 0.85 })).join(''))
      .join('') +
    box(54, 104, 12, 16, 1, white),
  120,
);

const shopIcon = small(circle(60, 60, 60, '#dff0f9') + put(60, 98, shop(), 0.5), 120);
const chat = small(
  circle(24, 24, 24, green) +
    put(24, 30, bubble(white, circle(-14, -19, 4, green) + circle(0, -19, 4, green) + circle(14, -19, 4, green)), 0.42),
  48,
);
const photo = small(
  box(0, 0, 48, 48, 14, clay) +
    box(11, 15, 26, 20, 5, white) +
    box(19, 11, 10, 7, 2, white) +
    circle(24, 25, 6.5, clay) +
    circle(24, 25, 3, white),
  48,
);
/**
 * Not square: at 48 by 64, a width of 96 means a height of 128 if the shape is kept. The tip is at
 * (24, 60), not on the lower edge, which matters when the pin is anchored to a place. The second
 * path darkens only the right half, away from the light.
 */
const pin = svg(
  48,
  64,
  oval(24, 60, 9, 3, ink, { opacity: 0.2 }) +
    path('M24 60C10 42 4 34 4 22A20 20 0 0 1 44 22C44 34 38 42 24 60Z', red) +
    path('M24 2A20 20 0 0 1 44 22C44 34 38 42 24 60Z', ink, { opacity: 0.1 }) +
    circle(24, 22, 8, white),
);
/**
 * The ground is white at an opacity of 0.16 and the arrow is plain white, so this one only shows
 * on a coloured surface.
 */
const trending = small(
  circle(45, 45, 45, white, { opacity: 0.16 }) +
    box(22, 50, 11, 18, 3, '#bfe3f5') +
    box(39.5, 40, 11, 28, 3, white) +
    box(57, 28, 11, 40, 3, gold) +
    line('M22 38L38 26L48 32L66 16M55 15H67V27', white, 4),
  90,
);
/**
 * The parcel is drawn after the woman so that it lies over her and seems to be carried.
 */
const reseller = small(
  circle(80, 88, 66, '#d8edf8') +
    shadow(80, 152, 90) +
    put(70, 152, mother({ right: [34, -104, 30, -92], left: [-34, -104, -4, -90] }), 0.7) +
    put(84, 98, parcel(), 0.75) +
    put(122, 152, parcel(gold), 0.8),
  160,
);

/**
 * The half star is a full grey star with the left half in gold on top. Its path repeats the left
 * points of star and closes along x 12, so a change to star must be made there too.
 */
export const icons = {
  'images/icon/loader.svg': loader,
  'images/icon/loader-estimate.svg': dots,
  'images/icon/picture.svg': missing,
  'images/icon/online-shop.svg': shopIcon,
  'images/icon/whatsapp.svg': chat,
  'images/icon/rating-full.svg': small(path(star, gold)),
  'images/icon/rating-half.svg': small(
    path(star, '#d5dee4') + path('M12 2.600V17.200L6.2 20.400l1.3-6.500L2.7 9.400l6.5-.8z', gold),
  ),
  'images/icon/rating-none.svg': small(path(star, '#d5dee4')),
};
/**
 * The profile and office drawings fill their whole square with colour, which the JPG needs, as
 * that format has no transparency.
 */
export const iconPictures = {
  'images/icon/user-profile.jpg': { svg: profile, width: 240 },
  'images/icon/default-office.png': { svg: office, width: 240 },
  'images/icon/instagram.png': { svg: photo, width: 96 },
  'images/icon/map-pin.png': { svg: pin, width: 96 },
  'images/icon/trending-icon.png': { svg: trending, width: 135 },
  'images/icon/dropshipper.png': { svg: reseller, width: 240 },
};
