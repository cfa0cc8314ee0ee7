/*
 * Works out, in whole pixels, where to cut a photo and how large to draw it.
 */
import type { PhotoSize } from './photoTypes';

/**
 * A photo of 400 by 301 gives a side of 301 from x 49, y 0. Rounding the origin down keeps the
 * square inside the photo.
 */
export function middleSquare({ width, height }: PhotoSize) {
  const side = Math.min(width, height);
  return {
    originX: Math.floor((width - side) / 2),
    originY: Math.floor((height - side) / 2),
    width: side,
    height: side,
  };
}

/**
 * The tighter side decides: 4000 by 3000 in a box of 1000 by 1000 has the scale 0.25 and becomes
 * 1000 by 750. A photo smaller than the box is enlarged.
 */
export function fitInto({ width, height }: PhotoSize, box: PhotoSize): PhotoSize {
  const scale = Math.min(box.width / width, box.height / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
