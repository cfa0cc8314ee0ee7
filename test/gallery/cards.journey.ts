/*
 * Drives the gallery's cards with a real browser mouse and keyboard, and checks how far each card
 * has slid from its resting place. `hold` leaves the button pressed, so its caller has to release
 * it.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../journeys/journey';

const MARGIN = 24;
const OPEN = -124;

/**
 * Polls, since the card is still moving after the release. A closed card at x 24 gives 0, and an
 * open one at x -100 gives -124.
 */
const offsetOf = (page: Page, id: string) =>
  expect.poll(async () => Math.round((await page.getByTestId(`${id}_card`).boundingBox())!.x) - MARGIN);

async function hold(page: Page, id: string) {
  const { y } = (await page.getByTestId(id).boundingBox())!;
  await page.mouse.move(200, y + 20);
  await page.mouse.down();
  return y + 20;
}

/** Rests before letting go, so that the distance counts and not the speed. */
async function drag(page: Page, id: string, distance: number) {
  const y = await hold(page, id);
  await page.mouse.move(200 + distance, y, { steps: 2 });
  await page.waitForTimeout(200);
  await page.mouse.move(200 + distance, y + 1);
  await page.mouse.up();
}

test.beforeEach(({ page }) => page.goto('/?page=Cards'));

test('a card opens by a long enough drag or a long press, and only one is open', async ({ page }) => {
  // 59 pixels are too few and the card slides back; 150 are enough, and it settles at -124, not
  // where it was let go.
  await drag(page, 'a', -59);
  await offsetOf(page, 'a').toBe(0);
  await drag(page, 'a', -150);
  await offsetOf(page, 'a').toBe(OPEN);

  // Card b opens while the button is still down, so the press alone does it. Its opening closes
  // card a.
  await hold(page, 'b');
  await offsetOf(page, 'b').toBe(OPEN);
  await page.mouse.up();
  await offsetOf(page, 'a').toBe(0);

  await drag(page, 'b', 30);
  await offsetOf(page, 'b').toBe(0);
});

test("the keyboard reaches a card's action", async ({ page }) => {
  await page.getByTestId('a_action_button').focus();
  await offsetOf(page, 'a').toBe(OPEN);
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('a')).toBeHidden();
});
