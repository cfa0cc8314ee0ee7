import type { Page } from '@playwright/test';

import { expect } from './journey';

/** As on a device on which the notification page and the slides have been seen. */
export async function skipFirstRun(page: Page) {
  await page.addInitScript(() => {
    // The script runs in every document, and neither an agreement's frame nor the blank tab has a storage.
    if (window !== top || origin === 'null') return;
    localStorage.setItem('onboarding-storage\\notificationCompleted', 'true');
    localStorage.setItem('onboarding-storage\\onboardingCompleted', 'true');
  });
}

export async function splashGone(page: Page) {
  await expect(page.getByTestId('app-root')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByTestId('splash')).toBeHidden({ timeout: 30_000 });
}

/** The page's clock runs behind until its first request: then the splash's minimum time seems to be over. */
async function shortenSplash(page: Page) {
  await page.addInitScript(() => {
    const { now } = Date;
    const { fetch } = window;
    let lag = 2500;
    Date.now = () => now() - lag;
    window.fetch = (...request) => {
      lag = 0;
      return fetch(...request);
    };
  });
}

/** Starts the application past its first run, and returns when its first screen can be pressed. */
export async function openApp(page: Page, path = '/') {
  await skipFirstRun(page);
  await shortenSplash(page);
  await page.goto(path);
  await splashGone(page);
}

export const setVisibility = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** A link that reaches the running application. */
export const followLink = (page: Page, path: string) =>
  page.evaluate(address => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);
