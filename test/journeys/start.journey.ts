import { expect, test } from './journey';

test('Veltora starts at any address', async ({ page }) => {
  await page.goto('/no/such/page');
  await expect(page.getByTestId('app-root')).toBeVisible();
});
