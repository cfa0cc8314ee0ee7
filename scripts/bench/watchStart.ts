import type { Page } from '@playwright/test';

export interface Start {
  /** Milliseconds from opening the address. */
  splashAt: number;
  usableAt: number;
  /** The paths of what had been asked for by then. */
  splashFiles: string[];
  usableFiles: string[];
  /** The bytes that came over the line for each path. */
  sent: Map<string, number>;
  /** The paths that the browser may keep for good. */
  immutableFiles: Set<string>;
}

// Text, not a function: the compiler's helpers would not reach the page.
const MARK_SPLASH = `new MutationObserver((_, observer) => {
  const isShown = document.querySelector('[data-testid="splash"]') !== null;
  const wasShown = performance.getEntriesByName('splash').length > 0;
  if (isShown && !wasShown) performance.mark('splash');
  if (!isShown && wasShown) { performance.mark('usable'); observer.disconnect(); }
}).observe(document, { childList: true, subtree: true })`;

const pathOf = (address: string) => new URL(address).pathname.replace(/^\/$/, '/index.html');

/** `lastMark` is 'splash' for a page that never gets past its first drawing. */
export async function watchStart(page: Page, lastMark: 'splash' | 'usable' = 'usable'): Promise<Start> {
  const immutableFiles = new Set<string>();
  page.on('response', response => {
    if (response.headers()['cache-control']?.includes('immutable')) immutableFiles.add(pathOf(response.url()));
  });
  await page.addInitScript(MARK_SPLASH);
  await page.goto('/');
  await page.waitForFunction(`performance.getEntriesByName('${lastMark}').length`, undefined, { polling: 200 });
  // A file is listed only once it has arrived.
  await page.waitForLoadState('networkidle');

  const { entries, scripts } = await page.evaluate(() => ({
    entries: performance.getEntries().map(entry => entry.toJSON() as PerformanceResourceTiming),
    scripts: [...document.querySelectorAll<HTMLScriptElement>('script[defer]')].map(script => script.src),
  }));
  const timeOf = (mark: string) => entries.find(entry => entry.name === mark)?.startTime ?? 0;
  const asked = entries.filter(entry => 'encodedBodySize' in entry && entry.startTime <= timeOf(lastMark));
  const sent = new Map(asked.map(entry => [pathOf(entry.name), entry.encodedBodySize]));
  return {
    splashAt: timeOf('splash'),
    usableAt: timeOf(lastMark),
    splashFiles: ['/index.html', ...scripts.map(pathOf)],
    usableFiles: [...sent.keys()],
    sent,
    immutableFiles,
  };
}
