import type { Camera } from './camera-preview';

const { style } = document.documentElement;
let running = false;
let shots = 0;

/** Lets one try the camera's pages in a browser, before a drawn table with a card. Each picture has a number. */
export const CameraStandIn: Camera = {
  start() {
    running = true;
    style.background = `url(${draw('')}) 0 0 / calc(100vw * 1080 / 1050) calc(100vh + 70px)`;
    return Promise.resolve();
  },
  capture: () => Promise.resolve({ value: draw(`Foto ${++shots}`).replace(/^.*,/, '') }),
  flip: () => Promise.resolve(),
  stop() {
    if (!running) return Promise.reject(new Error('The camera is off'));
    running = false;
    style.background = '';
    return Promise.resolve();
  },
};

function draw(text: string): string {
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [1080, 1920];
  const context = canvas.getContext('2d')!;
  const fill = (color: string, ...box: [number, number, number, number]) => {
    context.fillStyle = color;
    context.fillRect(...box);
  };
  fill('#7d6754', 0, 0, 1080, 1920);
  fill('#bfe3f5', 150, 730, 780, 310);
  fill('#8fa9b8', 710, 790, 150, 180);
  context.fillStyle = '#16303f';
  context.font = '64px sans-serif';
  context.fillText(text, 200, 850);
  return canvas.toDataURL('image/jpeg', 0.5);
}
