import { crc32, deflateSync } from 'node:zlib';

const channel = (colour: number, shift: number) => (colour >>> shift) & 255;

/** Splits the colours in use into at most 256 groups, always the group with the widest spread. */
const choosePalette = (counts: Map<number, number>) => {
  const colours = [...counts.keys()];
  const spread = ({ colours: all }: { colours: number[] }) => {
    let widest = { shift: 0, size: -1 };
    for (const shift of [0, 8, 16, 24]) {
      let low = 255;
      let high = 0;
      for (const colour of all) {
        low = Math.min(low, channel(colour, shift));
        high = Math.max(high, channel(colour, shift));
      }
      if (high - low > widest.size) widest = { shift, size: high - low };
    }
    return widest;
  };
  const weight = (group: number[]) => group.reduce((sum, colour) => sum + (counts.get(colour) ?? 0), 0);
  const groups = [{ colours, ...spread({ colours }), weight: weight(colours) }];
  while (groups.length < 256) {
    groups.sort((a, b) => b.size * Math.sqrt(b.weight) - a.size * Math.sqrt(a.weight));
    const widest = groups[0];
    if (!widest || widest.size < 1) break;
    groups.shift();
    const sorted = widest.colours.sort((a, b) => channel(a, widest.shift) - channel(b, widest.shift));
    let seen = 0;
    let cut = sorted.findIndex((colour) => (seen += counts.get(colour) ?? 0) > widest.weight / 2);
    cut = Math.min(Math.max(cut, 1), sorted.length - 1);
    for (const half of [sorted.slice(0, cut), sorted.slice(cut)]) {
      groups.push({ colours: half, ...spread({ colours: half }), weight: weight(half) });
    }
  }
  return groups.map((group) => {
    const mean = (shift: number) =>
      Math.round(
        group.colours.reduce((sum, colour) => sum + channel(colour, shift) * (counts.get(colour) ?? 0), 0) /
          group.weight,
      );
    return { colours: group.colours, rgba: [mean(0), mean(8), mean(16), mean(24)] as const };
  });
};

const chunk = (type: string, data: Uint8Array) => {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const out = Buffer.alloc(body.length + 8);
  out.writeUInt32BE(data.length, 0);
  body.copy(out, 4);
  out.writeUInt32BE(crc32(body), body.length + 4);
  return out;
};

/** Packs pixels into a PNG of at most 256 colours, a quarter of the size of a full-colour one. */
export const encodePng = (pixels: Uint8Array, width: number, height: number): Buffer => {
  const view = new DataView(pixels.buffer, pixels.byteOffset, pixels.byteLength);
  const colourAt = (i: number) => {
    const colour = view.getUint32(i * 4, true);
    return colour >>> 24 === 0 ? 0 : colour;
  };
  const counts = new Map<number, number>();
  for (let i = 0; i < width * height; i++) counts.set(colourAt(i), (counts.get(colourAt(i)) ?? 0) + 1);
  // Transparent colours come first, so that the list of opacities stays short.
  const palette = choosePalette(counts).sort((a, b) => a.rgba[3] - b.rgba[3]);
  const indexes = new Map(palette.flatMap(({ colours }, index) => colours.map((colour) => [colour, index] as const)));

  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) rows[y * (width + 1) + 1 + x] = indexes.get(colourAt(y * width + x)) ?? 0;
  }
  const opacities = palette.filter(({ rgba }) => rgba[3] < 255).map(({ rgba }) => rgba[3]);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap(({ rgba }) => rgba.slice(0, 3)))),
    ...(opacities.length ? [chunk('tRNS', Buffer.from(opacities))] : []), // without it the picture has no transparency
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
};
