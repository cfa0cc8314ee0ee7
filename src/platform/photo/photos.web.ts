/*
 * Picks and resizes photos in a browser. A file input supplies the file, an image element decodes
 * it, and a canvas draws the wanted part at the wanted size. The result is a JPEG data address,
 * which serves as the path that `resize`, `sizeOf` and `readBase64` take in turn.
 */
import { fitInto, middleSquare } from './photoGeometry';
import type { Photos, PhotoSize, PhotoSource } from './photoTypes';

// A page has no files of its own: here a photo's path is its data address.

const PICKED_QUALITY = 0.8;

function chooseFile(source: PhotoSource) {
  const field = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*', hidden: true });
  if (source === 'camera') field.setAttribute('capture', 'user');
  // Safari tells a field outside the page of no choice.
  document.body.append(field);

  // The listeners are in place before the click opens the chooser. Either event settles the
  // promise, and only then does the field leave the page.
  return new Promise<File | undefined>(resolve => {
    field.addEventListener('change', () => resolve(field.files?.[0]));
    field.addEventListener('cancel', () => resolve(undefined));
    field.click();
  }).finally(() => field.remove());
}

/**
 * Waits until the pixels are ready, since drawing an image that has not loaded would leave the
 * canvas without it. Rejects when the browser cannot read the file as an image.
 */
async function decode(address: string) {
  const image = Object.assign(new Image(), { src: address });
  await image.decode();
  return image;
}

/**
 * Scales the part `cut` of the image to fill a canvas of `size`. The two need the same shape, or
 * the photo is distorted. `quality` goes from 0 to 1.
 */
function drawJpeg(image: HTMLImageElement, cut: ReturnType<typeof middleSquare>, size: PhotoSize, quality: number) {
  const canvas = Object.assign(document.createElement('canvas'), size);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser cannot draw a photo.');
  // What is transparent would turn black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, size.width, size.height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(image, cut.originX, cut.originY, cut.width, cut.height, 0, 0, size.width, size.height);
  return canvas.toDataURL('image/jpeg', quality);
}

/**
 * The data follows the first comma of a data address. Without a comma `indexOf` gives -1, so the
 * slice starts at 0 and the text comes back whole.
 */
const base64Of = (path: string) => path.slice(path.indexOf(',') + 1);

export const photos: Photos = {
  async pick(source, side) {
    const file = await chooseFile(source);
    if (!file) return undefined;
    const address = URL.createObjectURL(file);
    // The image loads from this address, so it is released only once decoding has ended, and also
    // when that fails. Otherwise the page would hold on to the file.
    const image = await decode(address).finally(() => URL.revokeObjectURL(address));
    const size = { width: side, height: side };
    return { ...size, path: drawJpeg(image, middleSquare(image), size, PICKED_QUALITY) };
  },
  async resize(path, box, quality) {
    const image = await decode(path);
    const whole = { originX: 0, originY: 0, width: image.width, height: image.height };
    return drawJpeg(image, whole, fitInto(image, box), quality / 100);
  },
  // Base64 writes 3 bytes as 4 characters, so the text is decoded to count the bytes of the photo
  // itself.
  sizeOf: async path => atob(base64Of(path)).length,
  readBase64: async path => base64Of(path),
};
