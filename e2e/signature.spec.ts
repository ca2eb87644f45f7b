/*
 * Draws a stroke across the signature pad, checks that its ink reaches the far corner of the
 * picture, and clears it again.
 */
import { expect, test } from './fixture.ts';

test('a signature fills its picture on a narrow screen too', async ({ app, page }) => {
  await app.open('signature-input-modal');
  const pad = page.locator('canvas');
  const ink = () =>
    pad.evaluate((canvas: HTMLCanvasElement) => {
      // Looks at x 360 to 400 and y 225 to 250, where the stroke must end if screen positions are
      // scaled to the picture.
      const { data } = canvas.getContext('2d')!.getImageData(360, 225, 40, 25);
      return data.some((value) => value > 0);
    });
  await expect(async () => {
    const { x, y, width, height } = (await pad.boundingBox())!;
    await page.mouse.move(x + 5, y + 5);
    await page.mouse.down();
    await page.mouse.move(x + width - 5, y + height - 5, { steps: 9 });
    await page.mouse.up();
    expect(await ink()).toBe(true);
  }).toPass();
  await page.getByRole('button', { name: 'Reset' }).click();
  expect(await ink()).toBe(false);
});
