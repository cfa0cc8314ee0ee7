import { expect, test } from './journey';
import { openApp } from './openApp';

test.use({ hasTouch: true, permissions: ['clipboard-read', 'clipboard-write'] });

test('a guest slides to a term by mouse, finger and keys, and shares the result', async ({ page }) => {
  await openApp(page, '/calculation-tools');
  await page.getByText('Kredi Hesapla').click();
  await page.getByTestId('credit_calculator_card_credit_type_ihtiyac').click();
  await page.getByText('Kredi Tutarı').click();
  await page.keyboard.type('100000');

  const thumb = page.getByRole('slider');
  const term = page.getByText(/^\d+ ay$/);
  const track = (await page.getByTestId('screen_text_sliderContainer').boundingBox())!;
  const at = (step: number) => ({ x: track.x + (step * track.width) / 5, y: track.y + track.height / 2 });

  await thumb.hover();
  await page.mouse.down();
  await page.mouse.move(at(5.5).x, at(5.5).y);
  await expect(term).toHaveText('3 ay');
  await page.mouse.up();
  await expect(term).toHaveText('36 ay');

  const finger = await page.context().newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [at(5)] });
  await finger.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [at(1.6)] });
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(term).toHaveText('9 ay');

  await thumb.press('ArrowRight');
  await expect(term).toHaveText('12 ay');
  await page.keyboard.press('Tab');
  await page.keyboard.type('189');
  await page.keyboard.press('Enter');

  await page.getByLabel('Sonucu paylaş').click();
  await expect(page.getByText('Sonuç panoya kopyalandı')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain(
    'Kredi Tutarı: 100.000,00 TL\nVade Sayısı: 12 Ay\nAylık Taksit: 9.723,35 TL',
  );
});
