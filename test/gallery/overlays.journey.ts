import { readFileSync } from 'node:fs';

import { expect, test } from '../journeys/journey';

test.beforeEach(({ page }) => page.goto('/?page=Overlays'));

test('stands in a centred column in a wide window, and fills that of a phone', async ({ page }) => {
  await page.setViewportSize({ width: 1440, height: 900 });
  await page.getByRole('button', { name: 'Yükle' }).click();
  const overlay = page.getByTestId('loading-overlay');
  await expect.poll(() => overlay.boundingBox()).toEqual({ x: 505, y: 0, width: 430, height: 900 });

  await page.setViewportSize({ width: 960, height: 1080 });
  await expect.poll(() => overlay.boundingBox()).toEqual({ x: 265, y: 0, width: 430, height: 1080 });

  await page.setViewportSize({ width: 430, height: 932 });
  await expect.poll(() => overlay.boundingBox()).toEqual({ x: 0, y: 0, width: 430, height: 932 });
});

test('keeps the keyboard in an alert until one of its buttons is pressed', async ({ page }) => {
  await page.getByRole('button', { name: 'Uyarı' }).press('Enter');
  const alert = page.getByRole('dialog', { name: 'Güvenlik Uyarısı' });
  await expect(alert).toBeVisible();

  await page.keyboard.press('Escape');
  for (let presses = 0; presses < 3; presses++) await page.keyboard.press('Tab');
  const focused = alert.locator('button:focus');
  await expect(focused).toHaveCSS('outline-style', 'solid');

  await page.keyboard.press('Enter');
  await expect(alert).toBeHidden();
});

test('under the loading cover keys press nothing but its own button, and the focus comes back', async ({ page }) => {
  await page.clock.install();
  await page.reload();
  const load = page.getByRole('button', { name: 'Yükle' });
  await load.press('Enter');
  for (const key of ['Shift+Tab', 'Enter']) await page.keyboard.press(key);
  await expect(load).toBeFocused();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.clock.fastForward(10_000);
  const goOn = page.getByRole('button', { name: 'Beklemeden Devam Et' });
  await expect(goOn).toBeVisible();
  for (const key of ['Tab', 'Enter']) await page.keyboard.press(key);
  await expect(goOn).toBeHidden();
  await expect(load).toBeFocused();
});

test('downloads a shared document where the browser has no share sheet', async ({ page }) => {
  const downloading = page.waitForEvent('download');
  await page.getByTestId('gallery_share_button').click();
  const download = await downloading;

  expect(download.suggestedFilename()).toBe('Veltora.pdf');
  expect(readFileSync(await download.path(), 'utf8')).toBe('%PDF-1.4');
});
