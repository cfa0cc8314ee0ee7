import { chromium, type Browser } from '@playwright/test';

import { startBackend } from '../../backend/startBackend';
import { skipFirstRun } from '../../test/journeys/openApp';
import { browserLaunchOptions } from '../findBrowser';

export interface Start {
  /** Milliseconds from opening the address. */
  splashAt: number;
  usableAt: number;
  /** The paths of what had been asked for by then. */
  splashFiles: string[];
  usableFiles: string[];
}

export interface StartOptions {
  slowdown?: number;
  /** False for a page that never gets past its first drawing. */
  becomesUsable?: boolean;
}

// Text, not a function: the compiler's helpers would not reach the page.
const MARK_SPLASH = `new MutationObserver((_, observer) => {
  const isShown = document.querySelector('[data-testid="splash"]') !== null;
  const wasShown = performance.getEntriesByName('splash').length > 0;
  if (isShown && !wasShown) performance.mark('splash');
  if (!isShown && wasShown) { performance.mark('usable'); observer.disconnect(); }
}).observe(document, { childList: true, subtree: true })`;

/** One start with an empty cache, by a guest who has seen the first run. */
export async function watchStart(browser: Browser, site: string, options: StartOptions = {}): Promise<Start> {
  const { slowdown = 1, becomesUsable = true } = options;
  const backend = await startBackend({ site });
  const page = await browser.newPage({ viewport: { width: 390, height: 812 } });
  try {
    await skipFirstRun(page);
    await page.addInitScript(MARK_SPLASH);
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await page.goto(backend.address);
    const lastMark = becomesUsable ? 'usable' : 'splash';
    await page.waitForFunction(`performance.getEntriesByName('${lastMark}').length`, undefined, { polling: 200 });

    const { entries, scripts } = await page.evaluate(() => ({
      entries: performance.getEntries().map(({ name, entryType, startTime }) => ({ name, entryType, startTime })),
      scripts: [...document.querySelectorAll<HTMLScriptElement>('script[defer]')].map(script => script.src),
    }));
    const timeOf = (mark: string) => entries.find(entry => entry.name === mark)?.startTime ?? 0;
    const asked = entries.filter(entry => entry.entryType === 'resource' && entry.startTime <= timeOf(lastMark));
    return {
      splashAt: timeOf('splash'),
      usableAt: timeOf(lastMark),
      splashFiles: ['/index.html', ...scripts.map(address => new URL(address).pathname)],
      usableFiles: ['/index.html', ...new Set(asked.map(entry => new URL(entry.name).pathname))],
    };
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
