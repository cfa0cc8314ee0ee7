/*
 * Checks when a member is logged out without asking: after too long without activity, and after
 * too long in the background. The page runs on Playwright's clock, so minutes pass at once.
 * Whether the session ended is read from the browser's storage and from the logout requests at the
 * backend.
 */
import type { Page } from '@playwright/test';

import { Endpoints } from '@/services/endpoints';

import { expect, test } from './journey';
import { logInAndSettle } from './logIn';
import { setVisibility } from './openApp';

// The limits of .env.example.
const IDLE_LIMIT_MS = 300_000;
const BACKGROUND_LIMIT_MS = 120_000;

/**
 * Only the presence of the key counts, not its value. The doubled backslash stands for a single
 * one in the key.
 */
const hasSession = (page: Page) => page.evaluate(() => 'main-storage\\session_active' in localStorage);

test.beforeEach(async ({ page, backend }) => {
  // The clock must be installed before the app loads, or its timers would run on real time.
  await page.clock.install();
  // A late reply to the dashboard would count as activity.
  await logInAndSettle(page, backend);
});

test('a press anywhere and all that a reader does keep a member logged in, a moving mouse does not', async ({
  page,
  backend,
}) => {
  // A screen reader scrolls to what it reads, moves the focus, and enters what it was told.
  for (const deed of ['pointerdown', 'scroll', 'focusin', 'input']) {
    // Each jump is 210 of the 300 seconds. Two in a row make 420, so every deed has to restart the
    // count for the member to stay.
    await page.clock.fastForward(IDLE_LIMIT_MS * 0.7);
    await page.locator('body').dispatchEvent(deed);
  }
  await page.clock.fastForward(IDLE_LIMIT_MS * 0.7);
  await page.mouse.move(200, 300, { steps: 3 });
  expect(backend.requests(Endpoints.Auth.Logout)).toHaveLength(0);

  // Another 120 seconds make 330 since the last deed, which is over the limit. Had the mouse
  // counted, only 120 would have passed.
  await page.clock.fastForward(IDLE_LIMIT_MS * 0.4);
  await expect.poll(() => hasSession(page)).toBe(false);
  expect(backend.requests(Endpoints.Auth.Logout)).toHaveLength(1);
});

test('after too long away the cover stays until the member is logged out', async ({ page, backend }) => {
  const cover = page.getByTestId('banking-security-blackout');
  // With the logout unanswered, the moment between request and end can be observed, in which the
  // cover must not lift.
  backend.hang(Endpoints.Auth.Logout);

  await setVisibility(page, 'hidden');
  // Jumps to the end of the background limit and stops the clock there, so no timer runs on while
  // the cover is checked.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + BACKGROUND_LIMIT_MS);
  await setVisibility(page, 'visible');
  await expect.poll(() => backend.requests(Endpoints.Auth.Logout)).toHaveLength(1);
  await expect(cover).toBeVisible();

  // The backend still does not answer; after three more seconds the app has to finish the logout
  // by itself.
  await page.clock.fastForward(3000);
  await page.clock.resume();
  await expect(cover).toBeHidden();
  expect(await hasSession(page)).toBe(false);
  await expect(page).toHaveURL('/');
});
