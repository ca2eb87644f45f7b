/*
 * Composes a complete 800 by 500 SVG from sky, sun, three layers of hills and one motif in front.
 * `scene` and `journey` differ just in the moods and motifs they hand to `landscape`. There the
 * seed alone settles the mood, the positions and the mirroring.
 */
import { Chance } from '../core/chance.ts';
import { DESERT, journeys } from './journeys.ts';
import { motifs, type Colors, type Motif } from './motifs.ts';

export interface Mood extends Colors {
  sky: [string, string];
  sun: string;
  hills: [string, string, string];
}

const BASE = { main: '#0c80bc', second: '#49ba44', warm: '#e5a93c', light: '#fff4de', dark: '#27485a' };

const MOODS: Mood[] = [
  { ...BASE, sky: ['#cfeaf8', '#f3fafd'], sun: '#ffe6a3', hills: ['#b9ddd6', '#8ccba0', '#6bb778'] },
  { ...BASE, sky: ['#fde3bd', '#fff6e6'], sun: '#ffc86b', hills: ['#f0cda2', '#c9c98c', '#8fb573'], warm: '#d9804a' },
  { ...BASE, sky: ['#d9f0dd', '#f6fcf3'], sun: '#fff0ba', hills: ['#b4ddc4', '#86c7a0', '#57a878'] },
  { ...BASE, sky: ['#b9dcf0', '#fbe9d6'], sun: '#ffd9a0', hills: ['#a9c7d6', '#7fb3b4', '#5f9f86'], warm: '#dd8f50' },
];

/** A calm picture for a subject; the same number always gives the same one. */
export const scene = (subject: string, seed: number): string =>
  landscape(MOODS, motifs[subject] ?? motifs['Sosial'], seed);

/** A place or a stage of a journey to Mecca. */
export const journey = (place: string, seed: number): string => landscape(DESERT, journeys[place], seed);

function landscape(moods: Mood[], motif: Motif | undefined, seed: number): string {
  const chance = new Chance(seed * 7919);
  // Neighbouring seeds get different moods: with four of them, seed 6 takes index 2 and seed 7
  // index 3.
  const mood = moods[seed % moods.length] as Mood;
  const [far, middle, near] = mood.hills;
  const x = chance.whole(120, 680);
  // These draws share one sequence with the sun's place and the mirroring, so adding or reordering
  // one changes existing pictures. `a` must not fall below 120, as the path writes a minus sign
  // before `a - 120`.
  const [a, b, c] = [chance.whole(190, 250), chance.whole(230, 300), chance.whole(330, 370)];
  // Mirrors the motif alone, about x 400: a point at 300 lands on 500.
  const turned = chance.next() < 0.5 ? 'translate(800 0) scale(-1 1)' : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 500" preserveAspectRatio="xMidYMid slice">
<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${mood.sky[0]}"/><stop offset="1" stop-color="${mood.sky[1]}"/></linearGradient></defs>
<rect width="800" height="500" fill="url(#s)"/>
<circle cx="${x}" cy="110" r="92" fill="${mood.sun}" opacity=".35"/><circle cx="${x}" cy="110" r="54" fill="${mood.sun}"/>
<path d="M0 ${a + 60}q140-${a - 120} 300-10t260-30 240 30v300H0z" fill="${far}"/>
<path d="M0 ${b + 40}q180-90 380-10t420-40v300H0z" fill="${middle}"/>
<path d="M0 ${c + 26}q200-46 420-6t380-10v180H0z" fill="${near}"/>
<g transform="${turned}">${motif?.(mood) ?? ''}</g></svg>`;
}
