import { chromium, type Browser, type Page } from '@playwright/test';

import { startBackend, type Backend } from '../../backend/startBackend';
import { demoSettings } from '../../backend/terminal';
import { skipFirstRun } from '../../test/journeys/openApp';
import { browserLaunchOptions } from '../findBrowser';

export interface Conditions {
  /** How many times slower the processor runs. */
  slowdown?: number;
  /** Milliseconds that each request takes at least. */
  roundTrip?: number;
}

/** One visit with an empty cache, by a guest who has seen the first run, to the back end of `npm start`. */
export async function visit<Result>(
  browser: Browser,
  site: string,
  { slowdown = 1, roundTrip = 0 }: Conditions,
  work: (page: Page, backend: Backend) => Promise<Result>,
) {
  const backend = await startBackend({ site, ...demoSettings() });
  const page = await browser.newPage({ viewport: { width: 390, height: 812 }, baseURL: backend.address });
  try {
    await skipFirstRun(page);
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await devTools.send('Network.enable');
    await devTools.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: roundTrip,
      downloadThroughput: -1,
      uploadThroughput: -1,
    });
    return await work(page, backend);
  } finally {
    await page.close();
    await backend.stop();
  }
}

export async function withBrowser<Result>(work: (browser: Browser) => Promise<Result>) {
  const browser = await chromium.launch(browserLaunchOptions());
  try {
    return await work(browser);
  } finally {
    await browser.close();
  }
}
