/*
 * Moves the dashboard's row of compass cards by finger, mouse and keyboard in a real browser. Each
 * test starts logged in, with the debt total shown and card 0 uncovered, and polls after a move
 * until card 1 stands in the middle of the window. A card counts as opened once it is hidden.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './journey';
import { logIn } from './logIn';

const card = (page: Page, id: number) => page.getByTestId(`dashboard_btn_financialCompassSliderItemButton_${id}`);

/**
 * The point lies 30 pixels below the card's top edge, not halfway down. A card that is not
 * rendered has no box, and the destructuring throws.
 */
async function middleOf(page: Page, id: number) {
  const { x, y, width } = (await card(page, id).boundingBox())!;
  return { x: Math.round(x + width / 2), y: y + 30 };
}

/**
 * The match is exact: in a window 390 wide the rounded middle must become 195, so an odd width
 * could never pass.
 */
const expectCentred = (page: Page, id: number) =>
  expect.poll(async () => (await middleOf(page, id)).x).toBe(page.viewportSize()!.width / 2);

test.use({ hasTouch: true });

test.beforeEach(async ({ page, backend }) => {
  await logIn(page, backend);
  await expect(page.getByText('Toplam Borç: 200.129,67 TL')).toBeVisible();
  // Waits until nothing covers the card.
  await card(page, 0).hover();
});

test('a finger moves the compass on by one card', async ({ page, context }) => {
  const { x, y } = await middleOf(page, 0);
  const screen = await context.newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: x + 120, y }] });
  // Twelve moves of 20 carry the finger from 120 right of the middle to 120 left of it.
  for (let travel = 20; travel <= 240; travel += 20) {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: x + 120 - travel, y }] });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expectCentred(page, 1);
});

test('a mouse drags the compass without opening a card, and a click opens it', async ({ page }) => {
  const { x, y } = await middleOf(page, 0);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 80, y, { steps: 6 });
  await page.mouse.up();
  await expectCentred(page, 1);

  await card(page, 1).click();
  await expect(card(page, 1)).toBeHidden();
});

test('the keyboard brings each card into view and opens it', async ({ page }) => {
  await card(page, 0).focus();
  await page.keyboard.press('Tab');
  await expectCentred(page, 1);

  await page.keyboard.press('Enter');
  await expect(card(page, 1)).toBeHidden();
});
