/*
 * Follows the dashboard's sheet by measuring the top edge of its box, for a guest, a company and a
 * person on a small phone. Where the resting places are known, the test polls for them; otherwise
 * it first measures where the sheet comes to rest. Replies held back by the back end let a test
 * measure the page before late data arrives and again afterwards.
 */
import type { Page } from '@playwright/test';

import { DashboardIDs } from '@/features/dashboard/DashboardIDs';
import { Endpoints } from '@/services/endpoints';

import { expect, test } from './journey';
import { logIn } from './logIn';
import { openApp } from './openApp';

const sheetOf = (page: Page) => page.getByTestId(DashboardIDs.sheet.testID);
/**
 * A sheet without a box gives NaN, which equals nothing, not even itself under `===`, so
 * `restingTopOf` looks again instead of taking it for a place.
 */
const topOf = async (page: Page) => Math.round((await sheetOf(page).boundingBox())?.y ?? NaN);

/**
 * Compares two readings 400 ms apart and starts again while they differ; a sheet that never rests
 * is stopped only by the test's time limit.
 */
async function restingTopOf(page: Page): Promise<number> {
  const top = await topOf(page);
  await page.waitForTimeout(400);
  return top === (await topOf(page)) ? top : restingTopOf(page);
}

/** A guest's sheet on a window of 390 × 812. */
const LOW = 470;
const RAISED = 88;
const restsAt = (page: Page, top: number) => expect.poll(() => topOf(page)).toBe(top);

test("the guest's sheet follows the wheel, the mouse and the keyboard", async ({ page }) => {
  await openApp(page);
  await restsAt(page, LOW);

  // At 250 the pointer is above the low sheet, whose top is at 470, but over the raised one, whose
  // top is at 88.
  await page.mouse.move(195, 250);
  await page.mouse.wheel(0, 100);
  await restsAt(page, RAISED);
  await page.mouse.wheel(0, -100);
  await restsAt(page, LOW);

  // Held by a tile, which the release must not press.
  await page.getByTestId(DashboardIDs.quickAction(0).testID).hover();
  await page.mouse.down();
  await page.mouse.move(195, 250, { steps: 12 });
  await page.mouse.up();
  await restsAt(page, RAISED);

  await page.getByTestId(DashboardIDs.sheetHandle.testID).press('Enter');
  await restsAt(page, LOW);
  await page.keyboard.press('Tab');
  await restsAt(page, RAISED);
  // Pressing on the handle focuses it first, so Shift+Tab steps back out of the sheet.
  await page.getByTestId(DashboardIDs.sheetHandle.testID).press('Shift+Tab');
  await expect(page.getByTestId(DashboardIDs.login.testID)).toBeFocused();
  await restsAt(page, LOW);
});

test("a company's cheque summary keeps its place when the limits above it arrive", async ({ page, backend }) => {
  const release = backend.hang(Endpoints.FinancialCompass.GetLimitRisk);
  await logIn(page, backend, backend.world.members[1]);
  const summary = page.getByText('Çek Özeti');
  await expect(summary).toBeVisible();
  // A box measured while the sheet still moves would differ later for that reason alone.
  await restingTopOf(page);
  const place = await summary.boundingBox();

  release();
  await expect(page.getByText('Nakdi Limitlerim', { exact: true })).toBeVisible();
  expect(await summary.boundingBox()).toEqual(place);
});

test.describe('by touch, on a small phone', () => {
  test.use({ hasTouch: true, viewport: { width: 360, height: 640 } });

  test('the sheet stays put while the score comes, rises, scrolls, and comes down from its top', async ({
    page,
    context,
    backend,
  }) => {
    const finger = await context.newCDPSession(page);
    const pull = async (from: number, to: number) => {
      await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 12, y: from }] });
      for (let step = 1; step <= 10; step++) {
        const y = from + ((to - from) * step) / 10;
        await finger.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 12, y }] });
      }
      await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    };
    // Takes the largest offset among all the divs, so the test need not know which one scrolls.
    const scrolled = () =>
      sheetOf(page).evaluate(sheet => Math.max(...[...sheet.querySelectorAll('div')].map(div => div.scrollTop)));

    const release = backend.hang(Endpoints.Dashboard.GetCreditNote);
    await logIn(page, backend);
    await page.getByText('Geçmiş Raporlar').waitFor();
    const low = await restingTopOf(page);
    release();
    await expect(page.getByTestId(DashboardIDs.score.testID)).toHaveText('1562');
    await expect(page.getByTestId('loading-overlay')).toBeHidden();
    expect(await topOf(page)).toBe(low);

    await pull(450, 150);
    expect(await restingTopOf(page)).toBeLessThan(100);
    await pull(450, 300);
    await expect.poll(scrolled).toBeGreaterThan(0);
    // One pull may only bring the content back to its top, and a later one then lowers the sheet,
    // so the pull is repeated until the sheet is low.
    await expect(async () => {
      await pull(150, 480);
      await expect.poll(() => topOf(page), { timeout: 1000 }).toBe(low);
    }).toPass();
    expect(await scrolled()).toBe(0);
  });
});
