/** The palette and the small shapes that every picture shares. Light falls from the upper left. */
export const ink = '#16303f';
export const blue = '#0c80bc';
export const deep = '#075a86';
export const sky = '#dceef8';
export const mist = '#eef6fb';
export const green = '#49ba44';
export const leaf = '#2f8f3a';
export const meadow = '#cfe9c6';
export const gold = '#f2b84b';
export const amber = '#d9912a';
export const cream = '#fff3dc';
export const clay = '#e07f5a';
export const brown = '#8a4f33';
export const red = '#e5484d';
export const grey = '#c9d6df';
export const pale = '#eef2f5';
export const white = '#ffffff';

type Attributes = Record<string, string | number | undefined>;
const write = (attributes: Attributes) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

export const path = (d: string, fill: string, more: Attributes = {}) => `<path d="${d}"${write({ fill, ...more })}/>`;
export const line = (d: string, stroke: string, width = 3, more: Attributes = {}) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${write(more)}/>`;
export const circle = (x: number, y: number, r: number, fill: string, more: Attributes = {}) =>
  `<circle cx="${x}" cy="${y}" r="${r}"${write({ fill, ...more })}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more: Attributes = {}) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"${write({ fill, ...more })}/>`;
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  r: number,
  fill: string,
  more: Attributes = {},
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}"${write({ fill, ...more })}/>`;

/** Moves, sizes and turns a drawing that was made around its own origin. */
export const put = (x: number, y: number, drawing: string, size = 1, turn = 0) =>
  `<g transform="translate(${x} ${y})${turn ? ` rotate(${turn})` : ''}${size === 1 ? '' : ` scale(${size})`}">${drawing}</g>`;
export const mirror = (x: number, y: number, drawing: string, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${-size} ${size})">${drawing}</g>`;

export const shadow = (x: number, y: number, width: number) => oval(x, y, width / 2, 5, ink, { opacity: 0.1 });

/** Four-petalled kawung, the batik motif that runs through the family. */
export const kawung = (id: string, colour: string, size: number, opacity = 1) => {
  const petal = (turn: number) =>
    `<ellipse cx="${size / 2}" cy="${size / 4}" rx="${size * 0.13}" ry="${size * 0.21}" transform="rotate(${turn} ${size / 2} ${size / 2})"/>`;
  return `<pattern id="${id}" width="${size}" height="${size}" patternUnits="userSpaceOnUse"><g fill="${colour}" opacity="${opacity}">${[45, 135, 225, 315].map(petal).join('')}</g></pattern>`;
};

export const gradient = (id: string, from: string, to: string, across = false) =>
  `<linearGradient id="${id}" x2="${across ? 1 : 0}" y2="${across ? 0 : 1}"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

export const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${body}</svg>`;

const arch = 'M62 292V146C62 84 138 66 200 20C262 66 338 84 338 146V292Z';
const lights = { day: ['#cfe8f6', '#f3fafd'], dawn: ['#ffe3b8', '#fff8ec'], field: ['#d2ecd0', '#f5fbf2'] } as const;

/** The frame of the large pictures: a window arch with a sky in it, the ground, and the scene in front. */
export const scene = (light: keyof typeof lights, behind: string, front: string) =>
  svg(
    400,
    320,
    `<defs>${gradient('sky', lights[light][0], lights[light][1])}${kawung('batik', white, 26, 0.5)}${kawung('shirt', gold, 12, 0.8)}<clipPath id="arch"><path d="${arch}"/></clipPath></defs>` +
      path(arch, 'url(#sky)') +
      path(arch, 'url(#batik)', { opacity: 0.55 }) +
      `<g clip-path="url(#arch)">${behind}</g>` +
      line('M28 292H372', ink, 2.5, { opacity: 0.18 }) +
      front,
  );

/** A smaller frame than the arch, for empty lists, notices and panels: a soft disc with one thing in it. */
export const notice = (ground: string, body: string) =>
  svg(
    280,
    220,
    `<defs>${kawung('shirt', gold, 12, 0.8)}</defs>` +
      oval(140, 112, 124, 96, ground) +
      line('M24 196H256', ink, 2.5, { opacity: 0.16 }) +
      body,
  );

/** A round picture for list entries, drawn at 60 to 80 pixels. */
export const spot = (ground: string, body: string) =>
  svg(
    120,
    120,
    `<defs>${kawung('shirt', gold, 12, 0.8)}<clipPath id="disc"><circle cx="60" cy="60" r="58"/></clipPath></defs>` +
      circle(60, 60, 58, ground) +
      `<g clip-path="url(#disc)">${body}</g>`,
  );
