/*
 * Builds small SVG pictures as text: faces, logos with initials, bank logos and wide banners.
 * Colours come from short lists indexed by the id, so the same person or company looks the same on
 * every request without anything being stored. The banner alone is asynchronous; it puts a scene
 * from the neighbouring module under a title and carries its own font inside.
 */
import { readFileSync } from 'node:fs';
import { html, raw } from 'hono/html';
import { scene } from './scene.ts';

const BACKS = ['#cfe8f5', '#d8f0d6', '#fbe6bf', '#f6d6c6', '#dcdff3', '#d3ece8'];
const CLOTHES = ['#0c80bc', '#49ba44', '#e5a93c', '#d9704f', '#6b6fb5', '#2c8f88'];
const SKINS = ['#e9b890', '#d9a077', '#c98c63', '#f0c6a2'];

/**
 * Wraps around the list, so any whole id from 0 up finds a colour.
 */
const pick = (rows: string[], id: number) => rows[id % rows.length] ?? '';

/** A woman with a headscarf, a man with short hair or a cap. */
export function avatar(id: number, gender: number): string {
  // Different multipliers keep the three choices from moving in step: id 2 takes back 2, cloth 11
  // % 6 = 5 and skin 6 % 4 = 2.
  const [back, cloth, skin] = [pick(BACKS, id), pick(CLOTHES, id * 5 + 1), pick(SKINS, id * 3)];
  const smile = '<path d="M86 104q14 14 28 0" stroke="#7d4a34" stroke-width="4" fill="none" stroke-linecap="round"/>';
  const eyes = '<circle cx="85" cy="84" r="4.5" fill="#3a2a26"/><circle cx="115" cy="84" r="4.5" fill="#3a2a26"/>';
  // Any gender other than 0 gets the headscarf. Without one, ids divisible by 3 wear the cap and
  // the others have hair.
  const head = gender
    ? `<path d="M48 90q0-56 52-56t52 56q0 40 22 64H26q22-24 22-64z" fill="${cloth}"/><ellipse cx="100" cy="90" rx="32" ry="37" fill="${skin}"/>`
    : `<path d="M86 120h28v30H86z" fill="${skin}"/><ellipse cx="100" cy="88" rx="36" ry="40" fill="${skin}"/><path d="${
        id % 3 ? 'M60 84q-4-48 40-48t40 48q-10-22-40-24-30 2-40 24z' : 'M62 68q2-34 38-34t38 34q-38-12-76 0z'
      }" fill="#2f2a2b"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><rect width="200" height="200" fill="${back}"/><path d="M22 200q4-60 78-60t78 60z" fill="${cloth}"/>${head}${eyes}${smile}</svg>`;
}

/** The initials of a name on a quiet shape. */
export function logo(name: string, id: number): string {
  // Takes the last two words that start with a capital from A to Z, so PT Maju Jaya gives MJ. A
  // name without such words gives an empty logo.
  const initials = name
    .split(' ')
    .filter((word) => /^[A-Z]/.test(word))
    .slice(-2)
    .map((word) => word[0])
    .join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><rect width="200" height="200" fill="#fff"/><path d="M100 18l71 41v82l-71 41-71-41V59z" fill="${pick(CLOTHES, id)}"/><path d="M100 18l71 41v82L29 59z" fill="#fff" opacity=".14"/><text x="100" y="120" font-family="Plus Jakarta Sans,Arial,sans-serif" font-size="56" font-weight="700" text-anchor="middle" fill="#fff">${initials}</text></svg>`;
}

export function bankLogo(name: string, id: number): string {
  // Only the first word is shown, and more than four letters get the smaller type to fit the
  // width.
  const [short = ''] = name.split(' ');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 100"><rect width="160" height="100" rx="12" fill="#fff"/><path d="M0 80h160v8q0 12-12 12H12Q0 100 0 88z" fill="${pick(CLOTHES, id)}"/><text x="80" y="56" font-family="Plus Jakarta Sans,Arial,sans-serif" font-size="${short.length > 4 ? 30 : 42}" font-weight="800" text-anchor="middle" fill="#27485a">${short}</text></svg>`;
}

/** A picture has no access to the fonts of the page that it stands in. */
const face = readFileSync(
  new URL(
    import.meta.resolve('@fontsource-variable/plus-jakarta-sans/files/plus-jakarta-sans-latin-wght-normal.woff2'),
  ),
  'base64',
);

/** A wide picture with a title on it. */
export async function banner(title: string, subject: string, id: number): Promise<string> {
  // Breaks at spaces into lines of up to 16 characters: Pendanaan syariah untuk semua becomes
  // Pendanaan, syariah untuk and semua. An empty title matches nothing and gives no lines.
  const lines = title.match(/.{1,16}(?= |$)/g)?.map((line) => line.trim()) ?? [];
  // Keeps the block centred however many lines there are: three start at 112 and one at 152, so
  // the middle baseline stays at 152.
  const top = 172 - 20 * lines.length;
  // Places the scene as a nested svg in the right part; only the first svg tag is changed.
  const picture = scene(subject, id).replace('<svg ', '<svg x="290" width="340" height="310" ');
  // The html helper escapes the title lines, while the finished picture has to pass through raw to
  // stay markup. The gradient is solid up to 49 percent, or 294, and so hides the picture's left
  // edge at 290.
  return String(
    await html`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 310">
      <defs>
        <style>
          @font-face {
            font-family: Jakarta;
            font-weight: 200 800;
            src: url(data:font/woff2;base64,${face});
          }
        </style>
        <linearGradient id="b">
          <stop offset=".49" stop-color="#0b6fa4" />
          <stop offset=".86" stop-color="#0b6fa4" stop-opacity="0" />
        </linearGradient>
      </defs>
      ${raw(picture)}
      <rect width="600" height="310" fill="url(#b)" />
      <g font-family="Jakarta" font-size="30" font-weight="700" fill="#fff">
        ${lines.map((line, index) => html`<text x="32" y="${top + 40 * index}">${line}</text>`)}
      </g>
      <rect x="32" y="${top + 40 * lines.length - 18}" width="64" height="7" rx="3.5" fill="#f4c04d" />
    </svg>`,
  );
}
