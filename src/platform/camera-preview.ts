import type { CameraPosition, CameraPreviewPlugin } from '@capacitor-community/camera-preview';
import { isIos, isNative } from './platform';

export type { CameraPosition };
export type Camera = Pick<CameraPreviewPlugin, 'start' | 'capture' | 'flip' | 'stop'>;

/** In a record, as a promise of the plugin itself never comes true: the plugin answers to any name, `then` included. */
async function load(): Promise<{ camera: Camera }> {
  if (STAND_INS && !isNative) return { camera: (await import('./camera-preview-stand-in')).CameraStandIn };
  return { camera: (await import('@capacitor-community/camera-preview')).CameraPreview };
}

let last: Promise<unknown> = Promise.resolve();

/** A camera that is still being started can't be stopped. */
function inTurn(step: (camera: Camera) => Promise<void>): Promise<void> {
  const result = last.then(async () => step((await load()).camera));
  last = result.catch(() => undefined);
  return result;
}

/** Shows what the camera sees, as large as the screen: in front of the app, or behind it where the app is clear. */
export function startCamera(position: CameraPosition, behind = false): Promise<void> {
  const { width, height } = screen;
  return inTurn((camera) => camera.start({ x: 0, y: 0, width, height, position, toBack: behind, disableAudio: true }));
}

/** A JPEG picture in Base64, as large as the camera likes or within a square. */
export async function takePicture(side?: number): Promise<string> {
  const { camera } = await load();
  const quality = isIos ? 100 : 50; // an iPhone takes anything less for the worst
  const { value } = await camera.capture({ quality, ...(side && { width: side, height: side }) });
  return value;
}

/** From the rear camera to the front one, and back. */
export async function switchCamera(): Promise<void> {
  await (await load()).camera.flip();
}

/** Fails when no camera is on. */
export function stopCamera(): Promise<void> {
  return inTurn((camera) => camera.stop());
}
