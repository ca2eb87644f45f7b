import { chromium } from '@playwright/test';
import { findBrowser } from '../setup.mjs';

/** A browser that makes photos of the sandbox's drawings, each once. */
export async function hirePhotographer() {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const page = await browser.newPage({ viewport: { width: 480, height: 300 } });
  const photos = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();
  const photograph = (svg: string) =>
    page.evaluate(async (drawing) => {
      const image = new Image();
      image.src = URL.createObjectURL(new Blob([drawing], { type: 'image/svg+xml' }));
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: image.width, height: image.height });
      canvas.getContext('2d')!.drawImage(image, 0, 0);
      return canvas.toDataURL('image/jpeg', 0.8).split(',')[1]!;
    }, svg);
  return {
    photograph(svg: string) {
      const photo = photos.get(svg) ?? photograph(svg).then((base64) => new Uint8Array(Buffer.from(base64, 'base64')));
      photos.set(svg, photo);
      return photo;
    },
    close: () => browser.close(),
  };
}
