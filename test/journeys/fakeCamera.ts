import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import type { Page } from '@playwright/test';
import { encode } from 'uqr';

import { browserLaunchOptions } from '../../scripts/findBrowser';

const WIDTH = 640;
const HEIGHT = 480;
const PIXELS_PER_MODULE = 4;
const [INK, PAPER, NO_COLOUR] = [20, 230, 128];

/** One for each worker, as its browser is. The browser reads it anew whenever the camera starts. */
const FILM = path.join(tmpdir(), `veltora-camera-${process.pid}.y4m`);

const usual = browserLaunchOptions();

/** For `test.use`: a browser whose camera is allowed, and sees what `holdUp` says. */
export const withFakeCamera = {
  launchOptions: {
    ...usual,
    args: [
      ...usual.args,
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${FILM}`,
    ],
  },
};

/** Puts a QR code before the camera, or blank paper. Call it before the scanner opens. */
export function holdUp(text?: string) {
  const { size, data } = text ? encode(text) : { size: 0, data: [] };
  const moduleAt = (pixel: number, length: number) => Math.floor((pixel - length / 2) / PIXELS_PER_MODULE + size / 2);
  const brightness = Uint8Array.from({ length: WIDTH * HEIGHT }, (_, pixel) =>
    data[moduleAt(Math.floor(pixel / WIDTH), HEIGHT)]?.[moduleAt(pixel % WIDTH, WIDTH)] ? INK : PAPER,
  );
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\nFRAME\n`);
  writeFileSync(FILM, Buffer.concat([header, brightness, Buffer.alloc((WIDTH * HEIGHT) / 2, NO_COLOUR)]));
}

/** From now on a camera is allowed, but does not come on before `finishStarting`, which tells how its tracks are left. */
export async function slowCamera(page: Page) {
  await page.context().grantPermissions(['camera']);
  const waiting = await page.evaluateHandle(() => {
    const starts: (() => Promise<MediaStream>)[] = [];
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = constraints =>
      new Promise(deliver => starts.push(() => open(constraints).then(stream => (deliver(stream), stream))));
    return starts;
  });
  return {
    starting: () => waiting.evaluate(starts => starts.length),
    finishStarting: () =>
      waiting.evaluate(async starts => {
        const streams = await Promise.all(starts.map(start => start()));
        await new Promise(resolve => setTimeout(resolve));
        return streams.flatMap(stream => stream.getTracks().map(track => track.readyState));
      }),
  };
}
