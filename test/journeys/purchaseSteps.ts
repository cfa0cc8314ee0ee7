import type { Page } from '@playwright/test';

import { expect } from './journey';

export const confirmButton = (page: Page) => page.getByTestId('credit_score_information_btn_veltoraCreditScore_button');
export const resultMessage = (page: Page) => page.getByTestId('operation_result_text_message');
export const resultDescription = (page: Page) => page.getByTestId('operation_result_text_description');
export const bankFrame = (page: Page) => page.frameLocator('iframe[title="3D Secure"]');

/** From the payment step to the confirmation step. */
export async function payBy(page: Page, option: string | RegExp, cardNumber?: string) {
  await page.getByRole('radio', { name: option }).click();
  if (cardNumber) {
    await page.getByLabel('Kart Numarası').fill(cardNumber);
    await page.getByLabel('Kart Üzerindeki İsim').fill('Deniz Yılmaz');
    await page.getByLabel('Son Kullanma Tarihi').fill('1235');
    await page.getByLabel('CVV', { exact: true }).fill('123');
  }
  await expect(page.getByTestId('loading-overlay')).toBeHidden();
  await page.getByTestId('credit_score_payment_method_btn_veltoraCreditScore_button').click();
  await expect(page.getByText('İşlem Tarihi')).toBeVisible();
}

/** Each press of the sheet's button turns one page, and the last approves. */
export async function approveAgreements(page: Page) {
  const approve = page.getByRole('button', { name: 'Okudum, onaylıyorum' });
  for (const name of ['infoFormAgreement', 'serviceAgreement']) {
    const box = page.getByTestId(`credit_score_information_checkbox_${name}`);
    await box.click();
    await expect(approve).toBeVisible();
    await expect(async () => {
      if (await approve.isVisible()) await approve.click({ timeout: 1000 });
      await expect(approve).toBeHidden({ timeout: 600 });
    }).toPass({ intervals: [0] });
    await expect(box).toBeChecked();
  }
}
