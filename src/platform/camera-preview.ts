import type { CameraPosition } from '@capacitor-community/camera-preview';

const plugin = () => import('@capacitor-community/camera-preview').then(({ CameraPreview }) => CameraPreview);

/** Shows what the camera sees, as large as the screen. */
export async function startCamera(position: CameraPosition): Promise<void> {
  const { width, height } = screen;
  await (await plugin()).start({ x: 0, y: 0, width, height, position, toBack: false, disableAudio: true });
}

/** A JPEG picture in Base64. */
export async function takePicture(): Promise<string> {
  return (await (await plugin()).capture({ width: 1280, height: 1280, quality: 50 })).value;
}

export async function stopCamera(): Promise<void> {
  await (await plugin()).stop();
}
