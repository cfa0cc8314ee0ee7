import { encode } from 'jpeg-js';
import { PNG } from 'pngjs';

export const PUZZLE = { width: 300, height: 180, piece: 52 };

/** Pixels for each unit, so that the pictures are sharp on a phone. */
const DENSITY = 2;

type Colour = [number, number, number];

const WHITE: Colour = [255, 255, 255];
const NIGHT: Colour = [6, 20, 56];

const clamp = (share: number) => Math.max(0, Math.min(1, share));

const mix = (a: Colour, b: Colour, share: number): Colour => {
  const s = clamp(share);
  return [a[0] + (b[0] - a[0]) * s, a[1] + (b[1] - a[1]) * s, a[2] + (b[2] - a[2]) * s];
};

const RIDGES: { level: number; colour: Colour }[] = [
  { level: 98, colour: [110, 122, 235] },
  { level: 124, colour: [64, 76, 205] },
  { level: 152, colour: [28, 38, 140] },
];

/** Hills at sunrise; another `seed` moves sun and hills. */
function landscape(x: number, y: number, seed: number): Colour {
  const fromSun = Math.hypot(x - 60 - 180 * seed, y - 62);
  let colour = mix([150, 176, 255], [255, 222, 196], y / 110);
  colour = mix(colour, WHITE, 0.35 * clamp(1 - Math.abs((fromSun % 20) - 10)));
  colour = mix(colour, [255, 122, 26], (20 - fromSun) * DENSITY);
  for (const { level, colour: hill } of RIDGES) {
    const phase = level * (1 + seed);
    const ridge = level + 13 * Math.sin(x / 41 + phase) + 5 * Math.sin(x / 17 + 2 * phase);
    colour = mix(colour, hill, (y - ridge) * DENSITY);
  }
  return colour;
}

/** How far a point of the piece's box lies inside its outline: a square with two knobs and a notch. */
function depthInPiece(x: number, y: number) {
  const square = 20 - Math.max(Math.abs(x - 21), Math.abs(y - 31));
  const knobs = 7 - Math.min(Math.hypot(x - 21, y - 8), Math.hypot(x - 44, y - 31));
  return Math.min(Math.max(square, knobs), Math.hypot(x - 4, y - 31) - 7);
}

function paint(width: number, height: number, pixelAt: (x: number, y: number) => number[]) {
  const picture = new PNG({ width: width * DENSITY, height: height * DENSITY });
  for (let y = 0; y < picture.height; y++) {
    for (let x = 0; x < picture.width; x++) {
      picture.data.set(pixelAt(x / DENSITY, y / DENSITY), (y * picture.width + x) * 4);
    }
  }
  return picture;
}

/** A picture with a gap at the given place and the piece that fills it, both as data addresses. */
export function puzzlePictures(gapX: number, gapY: number) {
  const seed = Math.random();
  const background = paint(PUZZLE.width, PUZZLE.height, (x, y) => {
    const depth = depthInPiece(x - gapX, y - gapY);
    const shaded = mix(landscape(x, y, seed), NIGHT, 0.6 * clamp(depth * DENSITY));
    return [...mix(shaded, WHITE, 0.8 - Math.abs(depth)), 255];
  });
  const piece = paint(PUZZLE.piece, PUZZLE.piece, (x, y) => {
    const depth = depthInPiece(x, y);
    return [
      ...mix(WHITE, landscape(x + gapX, y + gapY, seed), (depth - 1) * DENSITY),
      255 * clamp(depth * DENSITY + 1),
    ];
  });
  return {
    background: `data:image/jpeg;base64,${encode(background, 85).data.toString('base64')}`,
    piece: `data:image/png;base64,${PNG.sync.write(piece).toString('base64')}`,
  };
}
