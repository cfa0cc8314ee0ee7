import type { Page } from '@playwright/test';

/** Returns the wait until nothing is on its way, and nothing has been for `quietMs` after the page fell idle. */
export function watchTraffic(page: Page, quietMs = 50) {
  let running = 0;
  let changes = 0;
  const count = (step: number) => () => {
    running += step;
    changes += 1;
  };
  page.on('request', count(1)).on('requestfinished', count(-1)).on('requestfailed', count(-1));

  return async () => {
    for (let seen = -1; seen !== changes || running > 0;) {
      seen = changes;
      await page.evaluate(
        wait => new Promise(done => requestIdleCallback(() => setTimeout(done, wait), { timeout: 2000 })),
        quietMs,
      );
    }
  };
}
