/** A QR code of the smallest size (21 modules, low error correction): up to 17 characters. */
export function qrCode(text: string): string {
  const dark = modules(codewords(text));
  // Each dark module becomes a unit square. The shift of 4 leaves an empty margin on every side: 4
  // + 21 + 4 = 29, the size of the view box.
  const squares = dark.flatMap((row, y) => row.flatMap((on, x) => (on ? [`M${x + 4} ${y + 4}h1v1h-1z`] : [])));
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 29 29" shape-rendering="crispEdges"><path fill="#fff" d="M0 0h29v29H0z"/><path d="${squares.join('')}"/></svg>`;
}

const SIZE = 21;
const DATA = 19;
/** Exponents of the generator for seven check words. */
const GENERATOR = [87, 229, 146, 149, 238, 102, 21];
/** Low correction, first mask; the longest power first. */
const FORMAT = '111011111000100';

function codewords(text: string): number[] {
  const bytes = [...Buffer.from(text, 'latin1')];
  if (bytes.length > 17) throw new RangeError('Too long for this size');
  // The two 4-bit ends and the whole bytes between them always add up to full words. Three
  // characters give 4 + 8 + 24 + 4 = 40 bits, or 5 words, leaving 14 to pad; 17 characters fill
  // all 19.
  const bits = ['0100', ...[bytes.length, ...bytes].map((byte) => byte.toString(2).padStart(8, '0')), '0000'].join('');
  const words = (bits.match(/.{8}/g) ?? []).map((word) => parseInt(word, 2));
  for (let pad = 0; words.length < DATA; pad += 1) words.push(pad % 2 ? 17 : 236);
  return [...words, ...checkWords(words)];
}

function checkWords(words: number[]): number[] {
  const power: number[] = [];
  for (let value = 1; power.length < 255; value = (value << 1) ^ (value & 128 ? 285 : 0)) power.push(value);
  const rest = [...words, ...GENERATOR.map(() => 0)];
  for (let index = 0; index < words.length; index += 1) {
    const lead = rest[index] ?? 0;
    // Zero is no power of 2 in this field, so `indexOf` would give -1; there is also nothing to
    // cancel.
    if (!lead) continue;
    for (const [offset, exponent] of GENERATOR.entries()) {
      const at = index + 1 + offset;
      rest[at] = (rest[at] ?? 0) ^ (power[(power.indexOf(lead) + exponent) % 255] ?? 0);
    }
  }
  return rest.slice(words.length);
}

function modules(words: number[]): boolean[][] {
  const grid: (boolean | undefined)[][] = Array.from({ length: SIZE }, () => Array<undefined>(SIZE).fill(undefined));
  const set = (x: number, y: number, on: boolean) => {
    const row = grid[y];
    if (row && x >= 0 && x < SIZE) row[x] = on;
  };
  for (let index = 8; index < 13; index += 1)
    for (const [x, y] of [
      [index, 6],
      [6, index],
    ] as const)
      set(x, y, index % 2 === 0);
  for (const [left, top] of [
    [0, 0],
    [SIZE - 7, 0],
    [0, SIZE - 7],
  ] as const) {
    for (let y = -1; y < 8; y += 1)
      for (let x = -1; x < 8; x += 1) {
        // Distance from the centre of the corner square: 0, 1 and 3 are dark, 2 and 4 light. Ring
        // 4 partly falls outside the grid, where `set` ignores it.
        const ring = Math.max(Math.abs(x - 3), Math.abs(y - 3));
        set(left + x, top + y, ring !== 2 && ring !== 4);
      }
  }
  // Leaves out 6, which belongs to the dotted timing lines.
  const around = [0, 1, 2, 3, 4, 5, 7, 8];
  for (const [index, bit] of [...FORMAT].entries()) {
    const on = bit === '1';
    const [x, y] = index < 8 ? [around[index] ?? 0, 8] : [8, around[14 - index] ?? 0];
    set(x, y, on);
    if (index < 7) set(8, SIZE - 1 - index, on);
    else set(SIZE - 15 + index, 8, on);
  }
  set(8, SIZE - 8, true);

  const bits = words.map((word) => word.toString(2).padStart(8, '0')).join('');
  let next = 0;
  // Goes through pairs of columns from the right, alternately up and down. After 8 it jumps to 5
  // to step over the timing column at 6.
  for (let right = SIZE - 1, up = true; right > 0; right -= right === 8 ? 3 : 2, up = !up)
    for (let step = 0; step < SIZE; step += 1)
      for (const x of [right, right - 1]) {
        const y = up ? SIZE - 1 - step : step;
        // A defined cell belongs to a fixed pattern, so those have to be set before the data.
        // Skipping it uses up no bit.
        if (grid[y]?.[x] !== undefined) continue;
        set(x, y, (bits[next] === '1') !== ((x + y) % 2 === 0));
        next += 1;
      }
  return grid.map((row) => row.map(Boolean));
}
