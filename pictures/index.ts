/*
 * Gathers the drawings of all the picture modules into one record, from file name to SVG source
 * and width. Some modules bring their own widths and are spread in as they are; the rest are bare
 * strings that sized wraps with a width for the whole group. Names must be unique across the
 * modules, since a later spread silently replaces an earlier entry.
 */
import { cameraExamples, cameraGlyphs } from './camera.ts';
import { instructions, topUpChannels, topUpOnline } from './channels.ts';
import { creditSpots } from './credit.ts';
import { iconPictures, icons } from './icons.ts';
import { logos } from './logo.ts';
import { grounds, marks } from './marks.ts';
import { notices, svgNotices } from './notices.ts';
import { phones } from './phones.ts';
import { pilgrimage, pilgrimageBanners, pilgrimageNotices, pilgrimageSpots } from './pilgrimage.ts';
import { reseller, resellerFlow } from './reseller.ts';
import { onboarding } from './start.ts';
import { states, svgStates } from './states.ts';
import { tutorial } from './tutorial.ts';

type Pictures = Record<string, { svg: string; width: number }>;
/**
 * Gives a whole group one width: sized(320, cameraExamples) turns each string into { svg, width:
 * 320 }. The width does not alter the SVG itself, which keeps the size it was drawn at.
 */
const sized = (width: number, drawings: Record<string, string>): Pictures =>
  Object.fromEntries(Object.entries(drawings).map(([name, svg]) => [name, { svg, width }]));

/** Every picture by its name under src/assets or its place in a phone project, with its width in pixels. */
export const pictures: Pictures = {
  ...logos,
  ...phones,
  ...iconPictures,
  ...marks,
  ...grounds,
  ...sized(0, { ...icons, ...svgStates, ...svgNotices, ...topUpOnline, ...cameraGlyphs }),
  ...sized(240, { ...creditSpots, ...pilgrimageSpots }),
  ...sized(320, cameraExamples),
  ...sized(560, { ...notices, ...topUpChannels, ...instructions, ...pilgrimageNotices }),
  ...sized(700, { ...pilgrimageBanners, ...resellerFlow }),
  ...sized(720, { ...onboarding, ...tutorial, ...states, ...pilgrimage, ...reseller }),
};
