import { iconPictures, icons } from './icons.ts';
import { logos } from './logo.ts';
import { onboarding } from './start.ts';
import { largeStates, states, svgStates } from './states.ts';
import { tutorial } from './tutorial.ts';

type Pictures = Record<string, { svg: string; width: number }>;
const sized = (width: number, drawings: Record<string, string>): Pictures =>
  Object.fromEntries(Object.entries(drawings).map(([name, svg]) => [name, { svg, width }]));

/** Every picture by its name under src/assets, with its width in pixels. */
export const pictures: Pictures = {
  ...logos,
  ...iconPictures,
  ...sized(0, { ...icons, ...svgStates }),
  ...sized(560, states),
  ...sized(720, { ...onboarding, ...tutorial, ...largeStates }),
};
