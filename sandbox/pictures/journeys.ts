/*
 * Holds the drawings for journeys, as functions from a palette to SVG shapes, and the skies and
 * hills of a desert to set behind them. The drawings use a canvas 800 wide and 500 high, with
 * buildings standing at about y = 400, and share two helpers for towers and rows of arches. Shapes
 * are painted from back to front, so the ground comes after the buildings and covers their feet.
 */
import { each, type Motif } from './motifs.ts';
import type { Mood } from './scene.ts';

/**
 * Spread into each mood of the desert, so the buildings keep their colours while sky, sun and
 * hills change.
 */
const BASE = { main: '#0c80bc', second: '#2f9e57', warm: '#e0aa3e', light: '#fffaf0', dark: '#20303b' };

/** Desert light through the day. */
export const DESERT: Mood[] = [
  { ...BASE, sky: ['#fbd3a8', '#fff4e2'], sun: '#ffbf63', hills: ['#efd3aa', '#e3bf8d', '#d6ab76'] },
  { ...BASE, sky: ['#b5def3', '#fdf7ea'], sun: '#ffe7a6', hills: ['#ecdcbc', '#dfc698', '#d0b180'] },
  { ...BASE, sky: ['#7fb0d6', '#fcd9c2'], sun: '#ffd7a4', hills: ['#dcbba0', '#c9a083', '#b2876c'] },
  { ...BASE, sky: ['#173a5e', '#6f93b8'], sun: '#f6f0d8', hills: ['#4b6786', '#3d5775', '#304863'] },
];

/**
 * Here x is the middle and top the height from which all parts are measured, while the shaft
 * always reaches down to 400. With top 120 the shaft starts at 166 and the tip ends at 110.
 */
const minaret = (x: number, top: number, cap: string, light: string) => `
  <path d="M${x - 11} 400V${top + 46}h22V400z" fill="${light}"/><path d="M${x - 17} ${top + 110}h34v12h-34zM${x - 15} ${top + 44}h30v10h-30z" fill="${cap}"/>
  <path d="M${x - 8} ${top + 44}v-20q8-20 16 0v20z" fill="${light}"/><path d="M${x - 2} ${top + 12}v-22h4v22z" fill="${cap}"/>`;

/**
 * Each arch takes 44: 9 free, 26 open, 9 free. The openings rise to half the wall's height before
 * they curve, so a lower y makes wall and arches taller together.
 */
const arcade = (from: number, count: number, y: number, { light, warm }: { light: string; warm: string }) => `
  <path d="M${from} ${y}h${count * 44}v${400 - y}H${from}z" fill="${light}"/><path d="M${from} ${y}h${count * 44}v10H${from}z" fill="${warm}" opacity=".7"/>
  ${each(count, (i) => `<path d="M${from + 9 + i * 44} 400v-${(400 - y) * 0.5}q13-30 26 0v${(400 - y) * 0.5}z" fill="#7d94a3" opacity=".45"/>`)}`;

/**
 * The arcade spans 92 to 92 + 14 * 44 = 708 and is thus centred on 400. The 16 figures stand in
 * three staggered rows, and every fourth one is dark.
 */
const kaaba: Motif = ({ warm, light, dark }) => `
  ${minaret(150, 120, warm, light)}${minaret(650, 120, warm, light)}${arcade(92, 14, 312, { light, warm })}
  <path d="M0 396h800v104H0z" fill="#f6f1e6"/><ellipse cx="400" cy="424" rx="250" ry="36" fill="#fff"/>
  <path d="M300 206l96-18 104 18v214l-104 16-96-16z" fill="#171d22"/><path d="M396 188l104 18v214l-104 16z" fill="#262e35"/>
  <path d="M300 250l96-12 104 12v20l-104-12-96 12z" fill="${warm}"/><path d="M430 330l36 4v94l-36 5z" fill="${warm}"/>
  ${each(16, (i) => `<g transform="translate(${160 + i * 32} ${452 + (i % 3) * 12})"><path d="M-8 14q0-22 8-22t8 22z" fill="${i % 4 ? '#fff' : dark}"/><circle cy="-13" r="5" fill="#c98c63"/></g>`)}`;

/**
 * Nine arches from 202 reach 598, again centred on 400. The canopies are 128 wide at steps of 160,
 * which leaves 32 between them.
 */
const madinah: Motif = ({ second, warm, light }) => `
  ${minaret(176, 70, second, light)}${minaret(624, 70, second, light)}${minaret(262, 150, second, light)}
  ${arcade(202, 9, 290, { light, warm })}<path d="M352 292v-32h96v32z" fill="${light}"/><path d="M346 262q-12-78 54-96 66 18 54 96z" fill="${second}"/><path d="M398 168v-30h4v30z" fill="${warm}"/>
  <path d="M0 398h800v102H0z" fill="#f4eddd"/>
  ${each(5, (i) => `<g transform="translate(${80 + i * 160} 372)"><path d="M-3 0h6v74h-6z" fill="${warm}"/><path d="M-64-6L0-26 64-6 0 6z" fill="#fff"/><path d="M-64-6L0 6 64-6v7L0 14-64 1z" fill="#dfe6ea"/></g>`)}`;

/**
 * The aircraft is drawn around its own origin, so the turn of -8 lifts the nose on the right
 * without moving it away. One bank of clouds goes before it and one after, which puts it between
 * them.
 */
const flight: Motif = ({ main, second, light }) => `
  <path d="M0 500V410q90-60 190-10 60-66 170-22 90-54 190 6 120-50 250 12v104z" fill="#fff" opacity=".85"/>
  <g transform="translate(400 262) rotate(-8)"><path d="M-210-16q20-30 70-30h270q70 0 96 40-30 36-96 36h-250q-60 0-90-46z" fill="${light}"/>
  <path d="M-196-30l-44-74h44l62 60z" fill="${main}"/><path d="M-30 10l-90 112h48L82 14z" fill="${main}"/><path d="M10-40l-52-66h34l86 64z" fill="#cfdde6"/>
  <path d="M-204-6q140 24 426 2-22 34-92 34h-250q-54 0-84-36z" fill="${second}" opacity=".85"/>${each(9, (i) => `<rect x="${-110 + i * 30}" y="-26" width="14" height="16" rx="6" fill="#5f87a0"/>`)}</g>
  <path d="M0 500v-44q120-40 260-4 130-46 280 4 130-36 260 0v44z" fill="#fff"/>`;

/**
 * The windows fill 4 columns by 6 rows and 3 columns by 4 rows; a changed count needs a look at
 * the room below, as the last row of the tall part ends at 346, where the awning begins. Every
 * fifth or fourth window is lit.
 */
const hotel: Motif = ({ main, second, warm, light, dark }) => `
  <path d="M250 400V176h120V120h150v280z" fill="${light}"/><path d="M370 120h150v16H370zM250 176h120v14H250z" fill="${warm}"/>
  ${each(24, (i) => `<rect x="${388 + (i % 4) * 32}" y="${154 + Math.floor(i / 4) * 34}" width="20" height="22" rx="3" fill="${i % 5 ? main : '#ffd98a'}" opacity=".8"/>`)}
  ${each(12, (i) => `<rect x="${268 + (i % 3) * 32}" y="${208 + Math.floor(i / 3) * 34}" width="20" height="22" rx="3" fill="${i % 4 ? main : '#ffd98a'}" opacity=".8"/>`)}
  <path d="M340 400v-42h90v42z" fill="${dark}"/><path d="M326 346h118v14H326z" fill="${warm}"/><path d="M0 398h800v102H0z" fill="#efe3c8"/>
  ${[190, 590, 660].map((x) => `<g transform="translate(${x} 404)"><path d="M-5 0q8-60 0-112h12q4 56 0 112z" fill="#9a7048"/><path d="M2-110q-46-30-76 8 40-16 76-8-20 22-18 52 22-22 18-52 4 30 28 48-4-32-28-48 40-6 66 14-20-46-66-14z" fill="${second}"/></g>`).join('')}`;

/**
 * The value type includes undefined, so whoever looks up a name has to handle one that is not
 * here.
 */
export const journeys: Record<string, Motif | undefined> = { makkah: kaaba, madinah, flight, hotel };
