/*
 * Brings a picked photo under the size limit by making smaller copies at falling quality.
 */
import { photos } from '@/platform/photo/photos';
import type { PickedImage } from '@/platform/photo/photoTypes';

export const PHOTO_RESOLUTION = { default: { width: 400, height: 400 } };

const MAX_BYTES = 2 * 1024 * 1024;
const QUALITIES = [80, 70, 60, 50, 40, 30, 20];

export class PhotoTooLargeError extends Error {}

/** The path of a file that the server accepts: the photo's own, or that of a smaller copy. */
export async function compressImage(image: PickedImage): Promise<string> {
  const { width, height } = PHOTO_RESOLUTION.default;
  // Caps each side by itself, so the box is never larger than the photo.
  const box = { width: Math.min(image.width, width), height: Math.min(image.height, height) };

  async function shrink(path: string, [quality, ...lower]: number[]): Promise<string> {
    // Measured before the quality is looked at, so the copy made at 20 is still checked before
    // giving up.
    if ((await photos.sizeOf(path)) <= MAX_BYTES) return path;
    if (quality === undefined) throw new PhotoTooLargeError('Görsel 2MB altına düşürülemiyor.');
    // Shrinks the latest copy, not the original, and passes on the remaining qualities.
    return shrink(await photos.resize(path, box, quality), lower);
  }

  return shrink(image.path, QUALITIES);
}
