/*
 * Holds the steps and locators that the purchase tests share. A purchase runs from the payment
 * step through `payBy` to the confirmation step, where `approveAgreements` has to come before the
 * press on the confirm button. `confirmCard` joins these three for a card, after which the bank's
 * frame may ask for a code that `typeBankCode` enters. The remaining helpers lead into the
 * purchase or fill in what it asks for.
 */
import type { Page } from '@playwright/test';

import { Endpoints } from '@/services/endpoints';
import type { Backend } from '@backend/startBackend';

import { expect } from './journey';
import { logInAt, typeCredentials, typeOtp } from './logIn';
import { tickByReading } from './memberSteps';
import { followLink, openApp } from './openApp';

export const BOUGHT = 'Kredi Notunuz Oluşturuldu';

/**
 * These locators look nothing up until they are used, so a test may create one before its element
 * exists.
 */
export const confirmButton = (page: Page) => page.getByTestId('credit_score_information_btn_veltoraCreditScore_button');
export const resultMessage = (page: Page) => page.getByTestId('operation_result_text_message');
export const resultDescription = (page: Page) => page.getByTestId('operation_result_text_description');
export const bankFrame = (page: Page) => page.frameLocator('iframe[title="3D Secure"]');

export async function typeCard(page: Page, cardNumber: string) {
  await page.getByLabel('Kart Numarası').fill(cardNumber);
  await page.getByLabel('Kart Üzerindeki İsim').fill('Deniz Yılmaz');
  await page.getByLabel('Son Kullanma Tarihi').fill('1235');
  await page.getByLabel('CVV', { exact: true }).fill('123');
}

/** From the payment step to the confirmation step. */
export async function payBy(page: Page, option: string | RegExp, cardNumber?: string) {
  await page.getByRole('radio', { name: option }).click();
  if (cardNumber) await typeCard(page, cardNumber);
  // The overlay would catch the click on the button, so it has to be gone first.
  await expect(page.getByTestId('loading-overlay')).toBeHidden();
  // Accepts the button of either product, which lets the score and the risk report share this
  // step.
  await page.getByTestId(/^credit_score_payment_method_btn_(veltoraCreditScore|riskReport)_button$/).click();
  // The transaction date stands on the confirmation step, so seeing it proves that the page has
  // changed.
  await expect(page.getByText('İşlem Tarihi')).toBeVisible();
}

export async function approveAgreements(page: Page) {
  const approve = page.getByRole('button', { name: 'Okudum, onaylıyorum' });
  for (const name of ['infoFormAgreement', 'serviceAgreement']) {
    // The pattern is anchored at the end only, so the same names match whatever product prefix
    // stands before `_checkbox_`.
    await tickByReading(page.getByTestId(new RegExp(`_checkbox_${name}$`)), approve);
  }
}

/**
 * Counts requests that reached the backend, not successes on the page. It does not wait, so call
 * it once the result is visible.
 */
export const purchases = (backend: Backend) => backend.requests(Endpoints.Report.Requests);

export async function openPaymentStep(page: Page, backend: Backend) {
  await logInAt(page, '/credit-score-payment-method', backend);
}

/** A guest picks the package on the dashboard, and logs in on the way to its purchase. */
export async function openPackagePurchase(page: Page, backend: Backend, name: string) {
  await openApp(page);
  await page.getByText(name).first().click();
  await followLink(page, '/package-purchase');
  await typeCredentials(page, backend.world.members[0]!);
  await typeOtp(page, backend);
  await expect(page.getByRole('radio', { name: /Kredi Kartı/ })).toBeVisible();
}

/**
 * Ends right after the press. What follows depends on the card: a code to type, or the result at
 * once.
 */
export async function confirmCard(page: Page, cardNumber: string) {
  await payBy(page, /Kredi Kartı/, cardNumber);
  await approveAgreements(page);
  await confirmButton(page).click();
}

/**
 * The code comes as a function because the payment it belongs to is created only after the
 * confirmation. It is called once the field is visible; a plain value would have been read too
 * early.
 */
export async function typeBankCode(page: Page, code: () => string) {
  const field = bankFrame(page).getByLabel('Doğrulama kodu');
  await expect(field).toBeVisible();
  await field.fill(code());
  await field.press('Enter');
}

export async function giveInvoiceAddress(page: Page) {
  // The search is typed in lower case with a dotted i and must still find the name that starts
  // with a capital İ.
  await page.getByPlaceholder('Ara').fill('istan');
  await page.getByText('İstanbul').click();
  await page.getByText('Kadıköy').click();
  await page.getByLabel('Adres', { exact: true }).fill('Moda Caddesi 12');
  await page.getByText('Devam Et').click();
}
