/*
 * Renders a short text as a noisy JPEG, pixel by pixel and without a canvas. Each character
 * becomes a set of line segments with a random tilt and height, and each pixel is then coloured by
 * its distance to the nearest segment.
 */
import { encode } from 'jpeg-js';

const WIDTH = 480;
const HEIGHT = 144;
/**
 * Centres lie at 62, 147, 232 and 317 for four characters.
 */
const FIRST_CENTRE = 62;
const PITCH = 85;

/** Strokes in a box of 4 by 6, as "x y x y …" lines. Only characters that nobody mistakes for another. */
const GLYPHS: Record<string, string[]> = {
  A: ['0 6 2 0 4 6', '0.8 4 3.2 4'],
  E: ['4 0 0 0 0 6 4 6', '0 3 3 3'],
  F: ['4 0 0 0 0 6', '0 3 3 3'],
  H: ['0 0 0 6', '4 0 4 6', '0 3 4 3'],
  K: ['0 0 0 6', '4 0 0 3.6', '1.3 2.5 4 6'],
  L: ['0 0 0 6 4 6'],
  M: ['0 6 0 0 2 4 4 0 4 6'],
  N: ['0 6 0 0 4 6 4 0'],
  T: ['0 0 4 0', '2 0 2 6'],
  X: ['0 0 4 6', '4 0 0 6'],
  Y: ['0 0 2 3.2 4 0', '2 3.2 2 6'],
  4: ['3 6 3 0 0 4.2 4 4.2'],
  7: ['0 0 4 0 1.5 6'],
};

export const DRAWABLE_CHARACTERS = Object.keys(GLYPHS);

type Point = { x: number; y: number };
type Stroke = [Point, Point];

function strokesOf(character: string, place: number): Stroke[] {
  const tilt = (Math.random() - 0.5) * 0.5;
  const centre = { x: FIRST_CENTRE + place * PITCH, y: HEIGHT / 2 + (Math.random() - 0.5) * 20 };
  // Turns a glyph point around the box's middle, (2, 3), and scales it by 12, so an upright
  // character measures 48 by 72 pixels.
  const toPicture = (x = 0, y = 0): Point => ({
    x: centre.x + 12 * ((x - 2) * Math.cos(tilt) - (y - 3) * Math.sin(tilt)),
    y: centre.y + 12 * ((x - 2) * Math.sin(tilt) + (y - 3) * Math.cos(tilt)),
  });
  return (GLYPHS[character] ?? []).flatMap(line => {
    const n = line.split(' ').map(Number);
    // A line of n points gives n - 1 segments: the eight numbers of "4 0 0 0 0 6 4 6" make three.
    return Array.from({ length: n.length / 2 - 1 }, (_, i): Stroke => [
      toPicture(n[2 * i], n[2 * i + 1]),
      toPicture(n[2 * i + 2], n[2 * i + 3]),
    ]);
  });
}

function distance(x: number, y: number, [from, to]: Stroke) {
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  // The position of the closest point on the segment, from 0 to 1. Both ends must differ, or this
  // divides by zero.
  const along = Math.max(0, Math.min(1, ((x - from.x) * dx + (y - from.y) * dy) / (dx * dx + dy * dy)));
  return ((x - from.x - along * dx) ** 2 + (y - from.y - along * dy) ** 2) ** 0.5;
}

/** Four tilted characters on wavy lines, as Base64 JPEG. The right end stays free for the refresh button. */
export function textPicture(text: string): string {
  const characters = text.split('').map(strokesOf);
  const data = Buffer.alloc(WIDTH * HEIGHT * 4);
  for (let y = 0; y < HEIGHT; y++) {
    for (let x = 0; x < WIDTH; x++) {
      const bent = x + 3 * Math.sin(y / 11);
      // Only the character whose centre is closest is measured. Beside the text there is none, so
      // the distance stays infinite and just the waves show.
      const strokes = characters[Math.round((bent - FIRST_CENTRE) / PITCH)] ?? [];
      const nearest = strokes.reduce((least, stroke) => Math.min(least, distance(bent, y, stroke)), Infinity);
      const wave = Math.sin((y + 14 * Math.sin(x / 45)) / 3.5) > 0.9 ? 0.16 : 0;
      // Ink is full up to 4 pixels from a stroke and fades out at 5, which smooths the edges.
      const ink = Math.max(wave, Math.min(1, 5 - nearest));
      data.set([234 - 226 * ink, 237 - 201 * ink, 248 - 158 * ink, 255], (y * WIDTH + x) * 4);
    }
  }
  return encode({ width: WIDTH, height: HEIGHT, data }, 80).data.toString('base64');
}
