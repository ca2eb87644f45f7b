interface Size {
  width: number;
  height: number;
}

interface Area extends Size {
  left: number;
  top: number;
}

/** What the camera shows reaches beyond the viewport: by so many of the photo's pixels, and of the screen's. */
const BESIDE = 30;
const BELOW = 70;

/** Where in the photo lies what the user saw inside the frame. */
export function cropArea(photo: Size, viewport: Size, frame: Area): Area {
  const across = (photo.width - BESIDE) / viewport.width;
  const down = photo.height / (viewport.height + BELOW);
  return {
    left: frame.left * across,
    top: frame.top * down,
    width: Math.floor(frame.width * across),
    height: Math.floor(frame.height * down),
  };
}

/** Both pictures are addresses that hold them. */
export async function crop(photo: string, frame: Area): Promise<string> {
  const image = new Image();
  image.src = photo;
  await image.decode();
  const viewport = { width: innerWidth, height: innerHeight };
  const size = { width: image.naturalWidth, height: image.naturalHeight };
  const { left, top, width, height } = cropArea(size, viewport, frame);
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  canvas.getContext('2d')!.drawImage(image, left, top, width, height, 0, 0, width, height);
  return canvas.toDataURL('image/jpeg', 0.7);
}
