/*
 * Checks the gallery's frame page in a browser: how its header title shrinks and moves as the body
 * scrolls, and how its tabs keep their titles readable. Sizes are read from the computed styles,
 * so the tests depend on exact pixels.
 */
import { expect, test } from '../journeys/journey';

test.beforeEach(({ page }) => page.goto('/?page=Frame'));

test('the title moves into the bar as the body scrolls, and no further', async ({ page }) => {
  const title = page.getByTestId(/_text_header_title$/);
  await expect(title).toHaveCSS('font-size', '24px');
  await page.getByText('Kira Artış Oranı').hover();
  // 20 pixels of scrolling take the title halfway, from 24 to 21; the next 100 take it to 18,
  // where it stops.
  await page.mouse.wheel(0, 20);
  await expect(title).toHaveCSS('font-size', '21px');
  await page.mouse.wheel(0, 100);
  await expect(title).toHaveCSS('font-size', '18px');

  // The distance between the title's middle and y 28, polled until it is at most one pixel.
  const centre = async () => title.boundingBox().then(box => Math.abs(box!.y + box!.height / 2 - 28));
  await expect.poll(centre).toBeLessThanOrEqual(1);
  const { x, width } = (await title.boundingBox())!;
  expect(x).toBe(24 + 24 + 8);
  expect(x + width).toBeLessThan((await page.getByRole('progressbar').boundingBox())!.x);
});

test('a page that is only a little too high still brings its title all the way into the bar', async ({ page }) => {
  const row = page.getByText('Kira Artış Oranı');
  // Climbs from the row to the nearest ancestor that scrolls, and measures how far that one can
  // scroll.
  const travel = await row.evaluate(element => {
    let view = element;
    while (getComputedStyle(view).overflowY !== 'auto') view = view.parentElement!;
    return view.scrollHeight - view.clientHeight;
  });
  const { width, height } = page.viewportSize()!;
  // Leaves about 20 pixels to scroll: with a travel of 300 the window grows by 280. In the first
  // test that distance brought the title only to 21, yet here it must reach 18.
  await page.setViewportSize({ width, height: height + travel - 20 });
  await row.hover();
  // Scrolls again on each attempt until the size is right, for at most ten seconds.
  await expect(async () => {
    await page.mouse.wheel(0, 100);
    await expect(page.getByTestId(/_text_header_title$/)).toHaveCSS('font-size', '18px', { timeout: 500 });
  }).toPass({ timeout: 10_000 });
});

test('tabs stay readable: a long title shrinks, and the chosen one of a strip comes into view', async ({ page }) => {
  // The long title is drawn at three quarters of the 14 pixels that the short one keeps.
  await expect(page.getByText('Şahıs Şirketleri ve Esnaf')).toHaveCSS('font-size', '10.5px');
  await expect(page.getByText('Bireysel')).toHaveCSS('font-size', '14px');

  // A true press would have the browser scroll by itself.
  for (const event of ['pointerdown', 'click']) {
    await page.getByRole('tab', { name: 'Ticari Limitler' }).dispatchEvent(event);
  }
  await expect(page.getByRole('tab', { name: 'Ticari Limitler' })).toBeInViewport({ ratio: 0.99 });
});
