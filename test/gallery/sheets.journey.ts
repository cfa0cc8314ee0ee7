/*
 * Drives the gallery's sheets with keys, mouse, wheel and touch, and measures what can be seen.
 * Every test starts on a freshly loaded page. Most open a sheet through `openSheet`, which returns
 * once it has come to rest; `heightShown` and the outcome text then tell whether it moved, closed
 * or chose something.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from '../journeys/journey';

/**
 * Counts from the sheet's upper edge to the bottom of a window 812 high, so what hangs below the
 * window is left out. An edge at 162 gives 650. A sheet that is not drawn has no box, and this
 * throws.
 */
const heightShown = async (sheet: Locator) => Math.round(812 - (await sheet.boundingBox())!.y);

/**
 * Works only while no other sheet is open, since the locator must match a single dialog. The ratio
 * makes it wait until the sheet has slid in almost entirely.
 */
async function openSheet(page: Page, name: string) {
  await page.getByText(name, { exact: true }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeInViewport({ ratio: 0.999 });
  return sheet;
}

/** Drags with the mouse and rests before letting go, so that the distance counts and not the speed. */
async function drag(page: Page, from: Locator, distance: number) {
  // Hovering scrolls the element into view and waits until it holds still, so the box read next is
  // where the mouse already is.
  await from.hover();
  const { x, y, width, height } = (await from.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + height / 2 + distance, { steps: 8 });
  await page.waitForTimeout(200);
  // One more pixel after the rest gives the page a late move event, from which it can see that the
  // pointer has slowed down.
  await page.mouse.move(x + width / 2 + 1, y + height / 2 + distance);
  await page.mouse.up();
}

test.beforeEach(({ page }) => page.goto('/?page=Sheets'));

test('the focus enters a sheet, stays in the top one and comes back', async ({ page }) => {
  const opener = page.getByRole('button').filter({ hasText: 'Uzun metin' });
  await opener.press('Enter');
  // `first` keeps pointing at the lower sheet after the confirmation has added a second dialog.
  const lower = page.getByRole('dialog').first();
  await expect(lower).toBeFocused();

  const remove = lower.getByRole('button', { name: 'Sil' });
  await remove.press('Enter');
  await expect(page.getByTestId('confirmation')).toBeFocused();
  // The close button stands at both ends of the list: the fourth Tab has to wrap round to it, not
  // leave the sheet.
  for (const control of ['iconButton_close', 'confirm_button', 'cancel_link', 'iconButton_close']) {
    await page.keyboard.press('Tab');
    await expect(page.getByTestId(`confirmation_${control}`)).toBeFocused();
  }
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByTestId('confirmation_cancel_link')).toBeFocused();

  // Each Escape closes one sheet and gives the focus back to the button that opened it.
  await page.keyboard.press('Escape');
  await expect(remove).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
});

test('a sheet is as high as its content, and scrolls beyond 80 % of the window', async ({ page }) => {
  const sheet = await openSheet(page, 'Uzun metin');
  // 80 % of 812 is 649.6, which rounds to 650; the ten clauses would need more.
  await expect.poll(() => heightShown(sheet)).toBe(650);
  await sheet.hover();
  await page.mouse.wheel(0, 2000);
  await expect(sheet.getByRole('button', { name: 'Sil' })).not.toBeInViewport();

  // The point lies above the sheet, whose edge is at 162, so the click lands outside and closes
  // it. It must be gone before the next `openSheet`.
  await page.mouse.click(195, 40);
  await expect(sheet).toHaveCount(0);
  expect(await heightShown(await openSheet(page, 'Seçim'))).toBeLessThan(500);
});

test('a sheet is dragged to its next height and away, without choosing the row that was held', async ({ page }) => {
  const sheet = await openSheet(page, 'Şubeler');
  const row = page.getByTestId('branches_list_item_1');
  // The heights are 70 % and 85 % of 812, so 568 and 690. Pulling down by 40 leaves 528, and the
  // sheet returns to 568. Pushing up by 100 reaches 668, close to 690, where it stays. Pulling
  // down by 400 leaves 290, and it closes.
  await drag(page, row, 40);
  await expect.poll(() => heightShown(sheet)).toBe(568);
  await drag(page, row, -100);
  await expect.poll(() => heightShown(sheet)).toBe(690);
  await drag(page, row, 400);
  await expect(sheet).toHaveCount(0);
  await expect(page.getByTestId('outcome')).toBeEmpty();
});

test('of 1,000 rows only those near the eye are drawn, and the last can be chosen', async ({ page }) => {
  await openSheet(page, 'Şubeler');
  const last = page.getByTestId('branches_list_item_1000');
  await expect
    .poll(
      async () => {
        // Scrolls again on every try, as a single jump need not reach the end of a list that draws
        // its rows on the way.
        await page.getByTestId('branches_list').evaluate(list => list.scrollBy(0, 100_000));
        return last.count();
      },
      { intervals: [50], timeout: 60_000 },
    )
    .toBe(1);
  // The rows are radios, so this counts how many exist at once, with the last one among them.
  expect(await page.getByRole('radio').count()).toBeLessThan(150);
  await last.click();
  await expect(page.getByTestId('outcome')).toHaveText('Şube 1000');
});

test('an agreement is approved by paging to its end, and by nothing that it does itself', async ({ page, context }) => {
  // Answers every such address with an empty page, so the links can be followed without a network.
  await context.route(/\.example/, route => route.fulfill({ body: '' }));
  await openSheet(page, 'Sözleşme');
  const text = page.frameLocator('[data-testid="agreement_webview"]');
  const outcome = page.getByTestId('outcome');

  // A shadow root would be drawn in this text's place.
  await expect(text.getByText('Açık metin')).toBeVisible();
  // Waiting starts before the clicks on the similar address. Had one of them opened a page, that
  // page would be caught here and fail the check of the address.
  const opened = context.waitForEvent('page');
  await text.getByText('Benzer site').click({ button: 'middle' });
  await text.getByText('Benzer site').click();
  await text.getByText('Koşullar').click({ button: 'middle' });
  await expect(await opened).toHaveURL('https://www.veltora.example/kosullar');
  await (await opened).close();

  // Measured inside the frame; `end` is the farthest offset to which the text can scroll.
  const position = () =>
    text
      .locator('html')
      .evaluate(root => ({ offset: scrollY, end: root.scrollHeight - innerHeight, screen: innerHeight }));
  const { end, screen } = await position();
  // What stood in the fade is shown again.
  const turn = screen - 28;
  // With a screen of 428 and an end of 1000, a turn is 400: the offsets 400, 800 and 1200 give
  // three clicks, the last of which stops at 1000. Only the click after the loop may approve.
  for (let offset = turn; offset < end + turn; offset += turn) {
    await page.getByTestId('agreement_button_approve').click();
    // The one pixel allows for offsets that are not whole numbers.
    await expect.poll(async () => (await position()).offset).toBeGreaterThanOrEqual(Math.min(offset, end) - 1);
    await expect(outcome).toBeEmpty();
  }
  await page.getByTestId('agreement_button_approve').click();
  await expect(outcome).toHaveText('Üyelik Sözleşmesi onaylandı');
});

test('zoomed to 400 %, an agreement is read and approved by one key', async ({ page }) => {
  // The text has moved on by the time that its page is counted.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // A window of 1280 by 1024 has this much room left at 400 %.
  await page.setViewportSize({ width: 320, height: 256 });
  const sheet = await openSheet(page, 'Sözleşme');
  const approve = page.getByTestId('agreement_button_approve');
  await expect(approve).toBeInViewport({ ratio: 1 });

  // Or whoever reads on by keys would count as idle.
  const heard = page.evaluate(() => new Promise(resolve => addEventListener('scroll', resolve, { capture: true })));
  await page.getByTestId('agreement_webview').press('ArrowUp');
  await heard;

  await approve.press('Enter');
  await expect(sheet.getByRole('status')).toHaveText(/^Sayfa 2 \/ \d+$/);
  // The number of pages is not fixed here, so Enter is repeated until the sheet has gone. The keys
  // go to whatever has the focus, which therefore has to stay on the button from page to page.
  await expect(async () => {
    await page.keyboard.press('Enter');
    await expect(sheet).toHaveCount(0, { timeout: 100 });
  }).toPass();
  await expect(page.getByTestId('outcome')).toHaveText('Üyelik Sözleşmesi onaylandı');
});

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  test('a pull scrolls the list back first, and only then takes the sheet', async ({ page, context }) => {
    const sheet = await openSheet(page, 'Şubeler');
    const list = page.getByTestId('branches_list');
    const finger = await context.newCDPSession(page);
    // Moves in steps of 30, so a pull of 300 makes ten moves from 470 to 770, still inside the
    // window.
    const pull = async (distance: number) => {
      await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 195, y: 470 }] });
      for (let moved = 30; moved <= distance; moved += 30) {
        await finger.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 195, y: 470 + moved }] });
      }
      await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    };

    await list.evaluate(element => element.scrollBy(0, 200));
    await expect(page.getByTestId('branches_list_item_1')).not.toBeInViewport();
    // The pull is longer than the 200 that the list was scrolled, yet the sheet must keep its 568:
    // a gesture that began with scrolling does not go on to move it.
    await pull(300);
    await expect.poll(() => list.evaluate(element => element.scrollTop)).toBe(0);
    expect(await heightShown(sheet)).toBe(568);

    await page.waitForTimeout(300);
    // The same pull now starts with the list at its top, so it takes the sheet away.
    await pull(300);
    await expect(sheet).toHaveCount(0);
  });
});
