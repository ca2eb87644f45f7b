/**
 * Draws the app's pictures into src/assets and the phone projects: `npm run pictures`, or `npm run pictures umroh` for those whose name
 * contains a word. Chromium does the drawing.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { chromium } from '@playwright/test';
import { pictures } from '../pictures/index.ts';
import { encodePng } from './png.ts';
import { findBrowser } from './setup.mjs';

const face = await readFile(
  'node_modules/@fontsource-variable/plus-jakarta-sans/files/plus-jakarta-sans-latin-wght-normal.woff2',
  'base64',
);
const style = `<style>@font-face{font-family:Jakarta;font-weight:200 800;src:url(data:font/woff2;base64,${face})}text{font-family:Jakarta}</style>`;

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();

/** Draws at the given width; a JPEG comes finished out of the browser, everything else as plain pixels. */
const draw = async (svg: string, width: number, jpeg: boolean) => {
  const source = svg.includes('<text') ? svg.replace('>', `>${style}`) : svg;
  const drawn = await page.evaluate(
    async ({ source, width, jpeg }) => {
      const image = new Image();
      image.src = URL.createObjectURL(new Blob([source], { type: 'image/svg+xml' }));
      await image.decode();
      const height = Math.round((width * image.height) / image.width);
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      const context = canvas.getContext('2d');
      if (!context) throw new Error('no canvas');
      if (jpeg) {
        context.fillStyle = '#fff';
        context.fillRect(0, 0, width, height);
      }
      context.drawImage(image, 0, 0, width, height);
      if (jpeg) return { height, data: canvas.toDataURL('image/jpeg', 0.84).split(',')[1] ?? '' };
      const pixels = context.getImageData(0, 0, width, height).data;
      let text = '';
      for (let i = 0; i < pixels.length; i += 8192) text += String.fromCharCode(...pixels.subarray(i, i + 8192));
      return { height, data: btoa(text) };
    },
    { source, width, jpeg },
  );
  return { height: drawn.height, data: Buffer.from(drawn.data, 'base64') };
};

const png = async (svg: string, width: number) => {
  const { height, data } = await draw(svg, width, false);
  return encodePng(data, width, height);
};

/** An icon file holds the same picture in several sizes. */
const ico = async (svg: string, sizes: number[]) => {
  const images = await Promise.all(sizes.map((size) => png(svg, size)));
  const head = Buffer.alloc(6 + 16 * sizes.length);
  head.writeUInt16LE(1, 2);
  head.writeUInt16LE(sizes.length, 4);
  let offset = head.length;
  images.forEach((image, i) => {
    const entry = 6 + 16 * i;
    head.set([sizes[i] ?? 0, sizes[i] ?? 0, 0, 0, 1, 0, 32, 0], entry);
    head.writeUInt32LE(image.length, entry + 8);
    head.writeUInt32LE(offset, entry + 12);
    offset += image.length;
  });
  return Buffer.concat([head, ...images]);
};

const word = process.argv[2] ?? '';
let total = 0;
for (const [name, { svg, width }] of Object.entries(pictures)) {
  if (!name.includes(word)) continue;
  const file = /^(android|ios)\//.test(name) ? name : `src/assets/${name}`;
  const content = /\.(svg|xml)$/.test(name)
    ? Buffer.from(svg)
    : name.endsWith('.jpg')
      ? (await draw(svg, width, true)).data
      : name.endsWith('.ico')
        ? await ico(svg, [16, 32, 48])
        : await png(svg, width);
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, content);
  total += content.length;
  console.log(`${(content.length / 1024).toFixed(1).padStart(6)} kB  ${name}`);
}
console.log(`${(total / 1024).toFixed(0).padStart(6)} kB  in all`);
await browser.close();
