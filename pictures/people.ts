/*
 * Draws standing people as SVG text from a small set of options. person fills in the defaults and
 * paints shoes, legs, far arm, body, head and near arm in an order that decides what covers what;
 * three presets call it with fixed clothes that a caller can override. Coordinates are the
 * figure's own: x 0 is the middle, y 0 the ground, and upwards is negative. Poses and held things
 * use these same numbers, so they stay together when the whole figure is placed or scaled.
 */
import { blue, box, circle, gold, green, ink, leaf, line, oval, path } from './kit.ts';

export const skins = { light: '#e9b48c', warm: '#d39a6e', deep: '#b57a50' };

/** An arm from the shoulder by way of its elbow to the hand. */
type Arm = [elbowX: number, elbowY: number, handX: number, handY: number];

/**
 * Each field may be left out, and person then supplies its default. Colours are written into the
 * markup as given.
 */
export interface Person {
  skin?: string;
  head?: 'hijab' | 'peci' | 'short' | 'bun' | 'cap';
  /** Colour of the scarf, the hat or the hair. */
  cover?: string;
  top?: string;
  legs?: string;
  /** A long dress or a sarong in place of trousers. */
  long?: boolean;
  /**
   * Lays the paint url(#shirt) over the colour of the top. The surrounding drawing must define a
   * pattern with that id, as banner in pilgrimage.ts does.
   */
  batik?: boolean;
  /**
   * Left and right are as the viewer sees them: the left shoulder is at x -17 and the right at 17.
   * The left arm is painted behind the body, the right arm in front.
   */
  left?: Arm;
  right?: Arm;
  /**
   * Moves each foot outwards by this much and the bend of each trouser leg by half. A stride of 8
   * puts the feet at x -18 and 18 and the bends at -14 and 14.
   */
  stride?: number;
  /** What the hands hold, drawn behind the right arm. */
  holds?: string;
}

/**
 * The small oval leaves room for a scarf around it. Eyes, mouth and cheeks keep their places at
 * both sizes, so they must fit the narrower face, 24 wide.
 */
const face = (skin: string, small = false) =>
  oval(0, -171, small ? 12 : 15, small ? 14.5 : 17.5, skin) +
  circle(-5, -171, 1.6, ink) +
  circle(5, -171, 1.6, ink) +
  line('M-4.5 -164.5Q0 -160.5 4.5 -164.5', ink, 1.7) +
  circle(-8, -166, 2.6, '#d9624a', { opacity: 0.22 }) +
  circle(8, -166, 2.6, '#d9624a', { opacity: 0.22 });

/**
 * person picks a function here by the value of head, so a new style needs an entry here and its
 * name in Person. Order matters in each: the scarf goes under the face and frames it, while hats
 * and short hair go over it. The bun has hair on both sides of the face, a mass behind and a
 * fringe in front.
 */
const heads = {
  hijab: (skin: string, cover: string) =>
    path(
      'M0 -194C-20 -194 -23 -176 -20 -161C-21 -147 -27 -140 -29 -127Q0 -108 29 -127C27 -140 21 -147 20 -161C23 -176 20 -194 0 -194Z',
      cover,
    ) +
    face(skin, true) +
    line('M-13 -160Q0 -148 14 -158', ink, 2, { opacity: 0.14 }) +
    line('M-18 -138Q2 -128 22 -140', ink, 2, { opacity: 0.14 }),
  peci: (skin: string, cover: string) =>
    circle(-15, -170, 3.5, skin) +
    circle(15, -170, 3.5, skin) +
    face(skin) +
    path('M-16 -176V-180L-14 -195Q0 -200 14 -195L16 -180V-176Q0 -182 -16 -176Z', cover),
  short: (skin: string, cover: string) =>
    circle(-15, -170, 3.5, skin) +
    circle(15, -170, 3.5, skin) +
    face(skin) +
    path(
      'M-16.5 -171C-20 -186 -12 -195 2 -194C14 -194 20 -184 16.5 -171L13.5 -171C13.5 -177 11 -181 8 -182C0 -180 -8 -181 -11 -180Q-13.5 -177 -13.5 -171Z',
      cover,
    ),
  bun: (skin: string, cover: string) =>
    circle(0, -196, 8, cover) +
    path('M-18 -160C-24 -184 -14 -194 0 -194C14 -194 24 -184 18 -160Z', cover) +
    face(skin) +
    path('M-15 -174C-14 -188 14 -188 15 -174C8 -180 0 -184 -15 -174Z', cover),
  cap: (skin: string, cover: string) =>
    circle(-15, -170, 3.5, skin) +
    circle(15, -170, 3.5, skin) +
    face(skin) +
    path('M-16 -177C-17 -200 17 -200 16 -177Q0 -182 -16 -177Z', cover) +
    path('M0 -180Q20 -184 25 -174Q12 -176 0 -176Z', cover),
};

/**
 * The arm is a quadratic curve with the elbow as its control point, so it bends towards the elbow
 * without passing through it. Cutting such a curve at 0.8 by repeated interpolation gives a new
 * control point and end that lie exactly on the old course, apart from rounding to one decimal.
 */
const arm = (side: number, [elbowX, elbowY, handX, handY]: Arm, sleeve: string, skin: string) => {
  const x = side * 17;
  const y = -134;
  // The sleeve covers the first four fifths of the same curve.
  const along = (from: number, to: number) => +(from + (to - from) * 0.8).toFixed(1);
  // For the default right arm, from 17,-134 by 31,-108 to 27,-80, the bend is 28.2,-113.2 and the
  // cuff 27.9,-91.1. The hand stays bare beyond that.
  const bendX = along(x, elbowX);
  const bendY = along(y, elbowY);
  const cuffX = along(bendX, along(elbowX, handX));
  const cuffY = along(bendY, along(elbowY, handY));
  // The sleeve comes last and is wider, 13 against 9.5, so it fully covers the skin beneath it.
  return (
    line(`M${x} ${y}Q${elbowX} ${elbowY} ${handX} ${handY}`, skin, 9.5) +
    circle(handX, handY, 6, skin) +
    line(`M${x} ${y}Q${bendX} ${bendY} ${cuffX} ${cuffY}`, sleeve, 13)
  );
};

/** A standing figure, 200 high, with its feet on the origin. */
export const person = ({
  skin = skins.warm,
  head = 'short',
  cover = ink,
  top = blue,
  legs = '#2b4a5c',
  long = false,
  batik = false,
  left = [-31, -108, -27, -80],
  right = [31, -108, 27, -80],
  stride = 0,
  holds = '',
}: Person) => {
  // The shoes are painted first so that trouser legs or a hem fall over them.
  const shoes =
    path(`M${-16 - stride} 0V-5Q${-10 - stride} -11 ${-3 - stride} -6V0Z`, ink) +
    path(`M${3 + stride} 0V-6Q${10 + stride} -11 ${17 + stride} -4V0Z`, ink);
  // The long garment has a fixed shape and takes no account of stride, which then moves the shoes
  // alone.
  const lower = long
    ? path('M-19 -92L-27 -8Q0 -2 27 -8L19 -92Z', legs) + line('M6 -70L10 -12', ink, 2, { opacity: 0.12 })
    : line(`M-9 -84Q${-10 - stride / 2} -44 ${-10 - stride} -9`, legs, 17) +
      line(`M9 -84Q${10 + stride / 2} -44 ${10 + stride} -9`, legs, 17);
  // One outline serves both the plain colour and the batik, which keeps the pattern exactly within
  // the garment.
  const body = 'M-23 -136Q-20 -146 0 -147Q20 -146 23 -136L20 -80Q0 -74 -20 -80Z';
  // What the hands hold always comes just before the right arm, so the hand closes over it. With a
  // scarf both are painted before the head, and the scarf covers whatever reaches under it; with
  // the other heads they come after, so a raised hand or object passes in front of the face.
  return (
    shoes +
    lower +
    arm(-1, left, top, skin) +
    path(body, top) +
    (batik ? path(body, 'url(#shirt)') : '') +
    path('M14 -145Q21 -143 23 -136L20 -80Q16 -77.5 12 -77Z', ink, { opacity: 0.07 }) +
    box(-6, -158, 12, 16, 5, skin) +
    // A scarf falls over the shoulders.
    (head === 'hijab'
      ? holds + arm(1, right, top, skin) + heads.hijab(skin, cover)
      : heads[head](skin, cover) + holds + arm(1, right, top, skin))
  );
};

/** The three people who appear throughout. */
export const mother = (more: Person = {}) =>
  person({ head: 'hijab', cover: gold, top: green, legs: leaf, long: true, skin: skins.light, ...more });
/**
 * The caller's fields are spread last and win over the preset. A field passed as undefined also
 * replaces it, and person's own default applies then: a top of undefined gives blue, not brown.
 */
export const father = (more: Person = {}) => person({ head: 'peci', top: '#8a4f33', batik: true, ...more });
export const youth = (more: Person = {}) => person({ top: blue, skin: skins.deep, ...more });

/**
 * Takes the figure's coordinates and is meant for holds. It reaches from y - 15 to y + 12, so at
 * 30,-132 its lower edge is at -120 and a hand at 30,-126 overlaps it.
 */
export const smallPhone = (x: number, y: number) =>
  box(x - 8, y - 15, 16, 27, 3, ink) + box(x - 6, y - 12, 12, 20, 1, '#a9d4ec');
