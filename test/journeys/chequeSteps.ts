import type { Page } from '@playwright/test';

import { expect } from './journey';
import { approveText, clarificationBox, clarificationButton, field, press, shown, type } from './memberSteps';
import { approveAgreements } from './purchaseSteps';

/** From the choice of what to do, with a cheque before the camera. */
export async function register(page: Page, entries: Record<string, string>) {
  await press(page, 'Yeni Çek Kaydı');
  await expect(shown(page, 'Lütfen çek bilgilerinin doğruluğunu kontrol edin.')).toBeVisible();
  await press(page, 'Devam Et');
  await type(page, { ...entries, amount: '1250', dueDate: '31122040' });
  await expect(field(page, 'amount')).toHaveValue('1.250,00');
  await press(page, 'Devam Et');
  await expect(shown(page, 'Çeki Kaydet')).toBeInViewport({ ratio: 1 });

  // Whoever turns the phone reads on, and has still read it when the phone is upright again.
  const upright = page.viewportSize()!;
  await clarificationBox(page).click();
  await expect(clarificationButton(page)).toBeVisible();
  await page.setViewportSize({ width: 812, height: 375 });
  await approveText(clarificationButton(page));
  await page.setViewportSize(upright);
  await press(page, 'Çeki Kaydet');
  await expect(shown(page, 'Çek Başarıyla Kaydedildi')).toBeVisible();
}

export async function payFromBalance(page: Page) {
  await page.getByRole('radio', { name: /Bakiyenden Öde/ }).click();
  await press(page, 'Devam Et');
  await approveAgreements(page);
  await press(page, 'Devam Et');
}
