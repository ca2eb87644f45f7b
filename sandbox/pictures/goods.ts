/**
 * Draws pictures of goods as SVG text, without any image files. Each entry of a table turns a set
 * of four colours into shapes on a square of 200, and the exported function picks colours and
 * ground from the id, then wraps the shapes in a scaled group with a shadow under them. The same
 * arguments always give the same picture. Within a drawing the order of the shapes matters,
 * because later ones cover earlier ones.
 */
interface Colors {
  main: string;
  dark: string;
  light: string;
  warm: string;
}

/**
 * Returns bare shapes without an svg element around them; good adds that together with the ground.
 * A drawing may ignore colours that it has no use for.
 */
type Good = (colors: Colors) => string;

/** Things to sell, 200 wide and high, standing at 170. */
const goods: Record<string, Good> = {
  // The relative steps go down one side and come back mirrored about x = 100; the hem lies at 68 +
  // 102 = 170.
  dress: ({ main, dark, light }) =>
    `<path d="M78 34l14-8h16l14 8 30 30-16 16-14-12 22 102H56l22-102-14 12-16-16z" fill="${main}"/><path d="M92 26q8 14 16 0l6 6q-14 22-28 0z" fill="${light}"/><path d="M78 92h44l2 10H76z" fill="${dark}"/><path d="M66 152h68M70 136h60" stroke="${light}" stroke-width="4" stroke-dasharray="2 9" stroke-linecap="round"/>`,
  // The buttons are strokes of length 1 whose round caps swell them into dots. They come after the
  // light strip, which would hide them.
  shirt: ({ main, dark, light }) =>
    `<path d="M74 36l26 10 26-10 40 26-16 32-18-8v84H68V86l-18 8-16-32z" fill="${main}"/><path d="M86 40l14 22 14-22-14 6z" fill="${light}"/><path d="M100 62v70" stroke="${light}" stroke-width="10"/><path d="M100 76v1m0 18v1m0 18v1" stroke="${dark}" stroke-width="5" stroke-linecap="round"/>`,
  // The translucent fold is drawn over the lower rim of the face opening, so that the cloth seems
  // to close under the chin.
  scarf: ({ main, dark, light, warm }) =>
    `<path d="M100 28q52 0 52 58 0 30 20 78H28q20-48 20-78 0-58 52-58z" fill="${main}"/><ellipse cx="100" cy="84" rx="30" ry="36" fill="${light}"/><path d="M62 108q38 36 76 0l22 56H40z" fill="${dark}" opacity=".28"/><path d="M46 150q54 14 108 0" stroke="${warm}" stroke-width="4" fill="none" stroke-dasharray="2 8" stroke-linecap="round"/>`,
  // Three folded pieces from the bottom up, each overlapping the one below by 8: the middle one
  // ends at 84 + 42 = 126, while the lowest starts at 118.
  cloth: ({ main, dark, light }) =>
    `<rect x="40" y="118" width="120" height="50" rx="14" fill="${main}"/><rect x="46" y="84" width="108" height="42" rx="14" fill="${light}"/><rect x="52" y="54" width="96" height="38" rx="14" fill="${dark}"/><path d="M46 142h108M52 106h96" stroke="#fff" stroke-width="4" stroke-dasharray="10 8" opacity=".6"/>`,
  // The band starts at 126 and so covers the crown's straight lower edge at 134.
  cap: ({ main, dark, light }) =>
    `<path d="M46 134q-6-78 54-78t54 78z" fill="${main}"/><path d="M42 126h116v26H42z" fill="${dark}"/><path d="M62 96h76M56 112h88" stroke="${light}" stroke-width="4" stroke-dasharray="4 8"/>`,
  // The handle comes first and ends at 82, so the body, which starts at 78, hides its ends. The
  // stripes widen from 116 to 128 with the sloping sides.
  bag: ({ main, dark, warm }) =>
    `<path d="M70 82q0-46 30-46t30 46" fill="none" stroke="${dark}" stroke-width="9"/><path d="M44 78h112l10 92H34z" fill="${warm}"/><path d="M42 98h116M40 118h120M38 138h124M36 156h128" stroke="${main}" stroke-width="6" stroke-dasharray="14 12"/>`,
  // The sole starts at 146 and overlaps the upper by 2, which leaves no gap between them.
  shoe: ({ main, dark, warm }) =>
    `<path d="M28 148q4-40 46-44l30-24q22 32 58 38 16 6 12 30z" fill="${warm}"/><path d="M26 146h150v14q0 8-8 8H34q-8 0-8-8z" fill="${dark}"/><path d="M74 104q24 6 46 30M92 92q20 8 40 26" stroke="${main}" stroke-width="9" fill="none"/>`,
  // The label is 100 wide, just as wide as the body below its shoulders.
  jar: ({ main, dark, light, warm }) =>
    `<rect x="62" y="34" width="76" height="24" rx="7" fill="${dark}"/><path d="M58 64q0-8 8-8h68q8 0 8 8l8 18v76q0 12-12 12H62q-12 0-12-12V82z" fill="${warm}"/><rect x="50" y="94" width="100" height="48" fill="${light}"/><path d="M82 118q18-26 36 0-18 22-36 0z" fill="${main}"/>`,
  pouch: ({ main, dark, light, warm }) =>
    `<path d="M52 40h96l10 124q0 6-6 6H48q-6 0-6-6z" fill="${main}"/><path d="M50 40h100v16H49z" fill="${dark}"/><circle cx="100" cy="106" r="30" fill="${light}"/><path d="M100 84q-26 20 0 44 26-24 0-44zm0 4q-10 18 0 36" fill="${warm}" stroke="${dark}" stroke-width="3"/>`,
  // Also the fallback for a drawing name that the table lacks, so this key must stay. The right
  // side is the main colour darkened by a translucent layer.
  box: ({ main, dark, light, warm }) =>
    `<path d="M40 78l60-22 60 22v70l-60 24-60-24z" fill="${main}"/><path d="M40 78l60 22 60-22-60-22z" fill="${light}"/><path d="M100 100v72l60-24V78z" fill="${dark}" opacity=".35"/><path d="M66 67l60 22v28l12-5V84L78 62z" fill="${warm}"/>`,
  // The cap reaches down to 52 and the neck begins at 50, so the two join without a seam.
  bottle: ({ main, dark, light }) =>
    `<rect x="84" y="24" width="32" height="28" rx="5" fill="${dark}"/><path d="M88 50h24v10q26 10 26 34v64q0 12-12 12H74q-12 0-12-12V94q0-24 26-34z" fill="${main}"/><rect x="62" y="102" width="76" height="42" fill="${light}"/><path d="M78 116h44M78 130h28" stroke="${dark}" stroke-width="5" stroke-linecap="round"/>`,
  // Stands on its cap, which runs from 138 to 138 + 32 = 170.
  tube: ({ main, dark, light }) =>
    `<path d="M66 30h68l-8 108H74z" fill="${main}"/><path d="M64 30h72v10H64z" fill="${dark}"/><rect x="78" y="138" width="44" height="32" rx="5" fill="${dark}"/><path d="M86 62h28M88 76h24" stroke="${light}" stroke-width="6" stroke-linecap="round"/><circle cx="100" cy="106" r="11" fill="${light}"/>`,
  // The glow is translucent and lies under the stem, which therefore keeps its full colour.
  lamp: ({ main, dark, warm }) =>
    `<path d="M72 42h56l24 54H48z" fill="${main}"/><path d="M48 96h104l18 60H30z" fill="${warm}" opacity=".3"/><path d="M100 96v64" stroke="${dark}" stroke-width="9"/><rect x="68" y="156" width="64" height="14" rx="7" fill="${dark}"/>`,
  // Both ends of the handle lie inside the body, which is drawn later and hides them.
  mug: ({ main, dark, light }) =>
    `<path d="M130 84q40-4 36 28t-44 28" fill="none" stroke="${dark}" stroke-width="11"/><path d="M44 66h92v78q0 26-26 26H70q-26 0-26-26z" fill="${main}"/><ellipse cx="90" cy="66" rx="46" ry="10" fill="${light}"/><path d="M44 108h92" stroke="${light}" stroke-width="9" stroke-dasharray="12 9"/><path d="M76 46q-8-10 0-20m28 20q-8-10 0-20" stroke="${light}" stroke-width="5" fill="none" stroke-linecap="round"/>`,
  // The two handles are one bar from 22 to 178; the body covers it between 42 and 158.
  pot: ({ main, dark, light }) =>
    `<path d="M22 98h156" stroke="${dark}" stroke-width="12" stroke-linecap="round"/><path d="M42 86h116v60q0 24-24 24H66q-24 0-24-24z" fill="${main}"/><path d="M40 86q8-30 60-30t60 30z" fill="${light}"/><circle cx="100" cy="50" r="9" fill="${dark}"/>`,
  // The four marks start 44 from the centre at 100, 102 and run inwards for 6.
  clock: ({ main, dark, light, warm }) =>
    `<circle cx="100" cy="102" r="66" fill="${warm}"/><circle cx="100" cy="102" r="52" fill="${light}"/><path d="M100 102V68m0 34l24 14" stroke="${dark}" stroke-width="7" stroke-linecap="round"/><path d="M100 58v6m0 76v6m-44-44h6m76 0h6" stroke="${main}" stroke-width="6"/>`,
  mat: ({ main, dark, light, warm }) =>
    `<path d="M56 28h88v136H56z" fill="${main}"/><path d="M66 38h68v116H66z" fill="none" stroke="${warm}" stroke-width="4"/><path d="M76 146V92q0-26 24-38 24 12 24 38v54z" fill="${light}"/><path d="M100 54v20m-9 0h18l-4 18h-10z" stroke="${dark}" stroke-width="3" fill="${warm}"/><path d="M58 168h84" stroke="${warm}" stroke-width="9" stroke-dasharray="3 5"/>`,
  book: ({ main, dark, light, warm }) =>
    `<path d="M52 34h88q10 0 10 10v116H62q-10 0-10-10z" fill="${main}"/><path d="M52 150q0-12 12-12h86v32H64q-12 0-12-20z" fill="${light}"/><path d="M52 34h14v104q-14 0-14 12z" fill="${dark}"/><path d="M108 58l9 18 20 3-14 14 3 20-18-9-18 9 3-20-14-14 20-3z" fill="${warm}"/>`,
  // The divisor 2.865 makes each step about 20 degrees, so 18 beads close the ring; another count
  // needs another divisor. Bead 0 sits on top, at 100, 34, and beads 0, 6 and 12 take the main
  // colour.
  beads: ({ main, dark, warm }) =>
    `${Array.from({ length: 18 }, (_, i) => `<circle cx="${100 + 50 * Math.sin(i / 2.865)}" cy="${84 - 50 * Math.cos(i / 2.865)}" r="9" fill="${i % 6 ? warm : main}"/>`).join('')}<path d="M100 136v14" stroke="${dark}" stroke-width="5"/><path d="M92 148h16l6 24H86z" fill="${main}"/>`,
  // The wheels have radius 20 around y = 150 and so touch the ground at 170.
  toy: ({ main, dark, light, warm }) =>
    `<path d="M30 96h82l22 22h34q8 0 8 8v24H30z" fill="${main}"/><path d="M44 70h54v26H44z" fill="${warm}"/><path d="M104 70h24l22 48h-46z" fill="${light}"/>${[62, 140].map((x) => `<circle cx="${x}" cy="150" r="20" fill="${dark}"/><circle cx="${x}" cy="150" r="8" fill="${light}"/>`).join('')}`,
  blocks: ({ main, dark, light, warm }) =>
    `<rect x="36" y="110" width="60" height="60" rx="8" fill="${main}"/><rect x="104" y="110" width="60" height="60" rx="8" fill="${warm}"/><rect x="70" y="42" width="60" height="60" rx="8" fill="${dark}"/><circle cx="100" cy="72" r="14" fill="${light}"/><path d="M54 152l12-26 12 26zM122 128h24v24h-24z" fill="${light}"/>`,
  phone: ({ main, dark, light, warm }) =>
    `<rect x="60" y="30" width="80" height="140" rx="14" fill="${dark}"/><rect x="68" y="40" width="64" height="120" rx="7" fill="${main}"/><path d="M106 66l-22 38h16l-6 30 24-40h-17z" fill="${warm}"/><path d="M90 40h20" stroke="${light}" stroke-width="4"/>`,
  // The cups start at 106, above the ends of the band at 116, and cover them.
  headset: ({ main, dark, light }) =>
    `<path d="M44 116q0-74 56-74t56 74" fill="none" stroke="${dark}" stroke-width="11"/><rect x="32" y="106" width="34" height="56" rx="15" fill="${main}"/><rect x="134" y="106" width="34" height="56" rx="15" fill="${main}"/><path d="M49 120v26m102-26v26" stroke="${light}" stroke-width="6" stroke-linecap="round"/>`,
  // One blade turned three times about the hub at 100, 82; the hub comes last to hide where the
  // blades meet.
  fan: ({ main, dark, light }) =>
    `<path d="M100 124v40" stroke="${dark}" stroke-width="11"/><rect x="66" y="158" width="68" height="12" rx="6" fill="${dark}"/><circle cx="100" cy="82" r="54" fill="${light}" stroke="${main}" stroke-width="7"/>${[0, 120, 240].map((turn) => `<path d="M100 82q-26-12-14-42 32-4 14 42z" fill="${main}" transform="rotate(${turn} 100 82)"/>`).join('')}<circle cx="100" cy="82" r="9" fill="${dark}"/>`,
  speaker: ({ main, dark, light, warm }) =>
    `<rect x="56" y="30" width="88" height="140" rx="16" fill="${dark}"/><circle cx="100" cy="118" r="34" fill="${main}"/><circle cx="100" cy="118" r="14" fill="${light}"/><circle cx="100" cy="60" r="15" fill="${warm}"/>`,
  // The lid is wider than the box by 8 on each side, and the ribbon runs over both.
  gift: ({ main, dark, light, warm }) =>
    `<rect x="44" y="92" width="112" height="78" rx="7" fill="${main}"/><rect x="36" y="70" width="128" height="28" rx="7" fill="${dark}"/><path d="M90 70h20v100H90z" fill="${warm}"/><path d="M100 70q-46-4-36-32 22-14 36 32 14-46 36-32 10 28-36 32z" fill="${light}" stroke="${warm}" stroke-width="6"/>`,
};

/**
 * Five paints against six grounds: with consecutive ids, a pair of paint and ground comes back
 * only after 30.
 */
const PAINTS: Colors[] = [
  { main: '#0c80bc', dark: '#0b4e74', light: '#f3fafd', warm: '#f0b64a' },
  { main: '#49a06a', dark: '#1f5c3f', light: '#f3faf1', warm: '#e8a75c' },
  { main: '#d9704f', dark: '#7d3a2a', light: '#fff6ee', warm: '#f2c66d' },
  { main: '#7a78c0', dark: '#3d3b78', light: '#f6f5fd', warm: '#f0b48a' },
  { main: '#2c9a94', dark: '#135652', light: '#effaf8', warm: '#eeb75e' },
];
const GROUNDS = ['#dcecf5', '#e3f1e0', '#fbe9d7', '#e7e6f6', '#dff0ee', '#f8ecd0'];

/** A thing on a quiet ground. Further pictures of the same one show it from nearer and in another light. */
export function good(drawing: string, id: number, index = 0): string {
  // Id 7 takes paint 7 % 5 = 2. The id has to be a whole number from 0 up, as a negative or broken
  // one would find no paint.
  const colors = PAINTS[id % PAINTS.length] as Colors;
  // Index 0 shows the whole thing at 0.86, index 1 comes nearer at 1.12, and index 5 starts over.
  const size = [0.86, 1.12, 0.7, 1.3, 0.95][index % 5] ?? 1;
  // Keeps the middle in place while scaling: for 0.86 the shift is 14, and 14 + 0.86 * 100 is 100
  // again.
  const shift = 100 - 100 * size;
  // Ground and light stay outside the scaled group, so they fill the square at any size. For id 7
  // and index 1 the ground is (7 + 2) % 6 = 3 and the light stands at 60 + 257 % 90 = 137.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" preserveAspectRatio="xMidYMid slice"><rect width="200" height="200" fill="${GROUNDS[(id + index * 2) % GROUNDS.length]}"/><circle cx="${60 + ((id * 31 + index * 40) % 90)}" cy="70" r="92" fill="#fff" opacity=".4"/><g transform="translate(${shift} ${shift}) scale(${size})"><ellipse cx="100" cy="172" rx="66" ry="7" fill="#16303f" opacity=".13"/>${(goods[drawing] ?? goods['box']!)(colors)}</g></svg>`;
}
