import type { Page } from '@playwright/test';

import { THREE_D_SECURE_PATHS } from '@/features/payment/paymentCodes';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { hiddenForm } from '@backend/pages/page';
import type { Backend } from '@backend/startBackend';
import { TEST_CARDS } from '@backend/world/cards';

import { expect, test } from './journey';
import { logIn, typeCredentials, typeOtp } from './logIn';
import { openApp } from './openApp';
import { approveAgreements, bankFrame, confirmButton, payBy, resultDescription, resultMessage } from './purchaseSteps';

const BOUGHT = 'Kredi Notunuz Oluşturuldu';
const NOT_BOUGHT = 'Satın Alma İşlemi Tamamlanamadı';

const purchases = (backend: Backend) => backend.requests(Endpoints.Report.Requests);

async function openPaymentStep(page: Page, backend: Backend) {
  await openApp(page, '/credit-score-payment-method');
  await typeCredentials(page, backend.world.members[0]!);
  await typeOtp(page, backend);
}

async function confirmCard(page: Page, cardNumber: string) {
  await payBy(page, /Kredi Kartı/, cardNumber);
  await approveAgreements(page);
  await confirmButton(page).click();
}

async function typeBankCode(page: Page, code: () => string) {
  const field = bankFrame(page).getByLabel('Doğrulama kodu');
  await expect(field).toBeVisible();
  await field.fill(code());
  await field.press('Enter');
}

test.slow();

test('a member buys the score from the balance, reads it, and finds it on the dashboard', async ({ page, backend }) => {
  await logIn(page, backend);
  const score = page.getByTestId('dashboard_creditNoteStatus');
  await expect(score).toHaveText('1562');
  await page.getByText('Kredi Notu Sorgula').first().click();
  await page.getByText('Kendi Adıma').click();
  await payBy(page, /Bakiyenden Öde/);
  await approveAgreements(page);

  // Keys pass the loading overlay.
  backend.delay(Endpoints.Report.Requests, 700);
  await confirmButton(page).focus();
  for (let count = 0; count < 5; count++) await page.keyboard.press('Enter', { delay: 150 });
  await expect(resultDescription(page)).toHaveText('Kalan Veltora Bakiyesi: 180,10 TL');
  expect(purchases(backend)).toHaveLength(1);

  await page.getByText('Notunu Görüntüle').click();
  await expect(page.getByText(backend.world.members[0]!.reports.at(-1)!.referenceNo)).toBeVisible();
  const download = page.waitForEvent('download');
  await page.getByTestId('CreditScoreDetail_share_button').click();
  expect((await download).suggestedFilename()).toBe('Veltora Kredi Notu.pdf');
  await page.goBack();
  await page.getByText('Ana Sayfa').click();
  await expect(score).toHaveText('1579');
});

test('a package pays, and the result is shown although the connection breaks right after', async ({
  page,
  backend,
}) => {
  await openPaymentStep(page, backend);
  await payBy(page, /Paket/);
  await page.route('**/*', route =>
    route.request().url().endsWith(Endpoints.Report.Requests) ? route.continue() : route.abort(),
  );
  await confirmButton(page).click();
  await expect(resultMessage(page)).toHaveText(BOUGHT);
});

test("a card pays with the bank's code after one attempt was given up", async ({ page, backend }) => {
  await openPaymentStep(page, backend);
  await confirmCard(page, TEST_CARDS.ordinary);
  await typeBankCode(page, () => '000000');
  await expect(bankFrame(page).getByRole('alert')).toBeVisible();
  await bankFrame(page).getByText('Vazgeç').click();
  await expect(resultMessage(page)).toHaveText(NOT_BOUGHT);

  // The bank's pages have left no steps in the browser's history.
  await page.evaluate(() => history.back());
  await confirmButton(page).click();
  await typeBankCode(page, () => backend.world.cardPayments.at(-1)!.code);
  await expect(resultMessage(page)).toHaveText(BOUGHT);
  await expect(page).toHaveURL('/operations');
  expect(backend.world.cardPayments.map(({ state }) => state)).toEqual(['refused', 'charged']);
  expect(purchases(backend)).toHaveLength(1);
});

test('a card that its bank refuses buys nothing, and the next one does', async ({ page, backend }) => {
  await openPaymentStep(page, backend);
  await confirmCard(page, TEST_CARDS.declined);
  await expect(resultMessage(page)).toHaveText(NOT_BOUGHT);
  expect(purchases(backend)).toEqual([]);

  await page.getByText('Tekrar Dene', { exact: true }).click();
  await confirmCard(page, TEST_CARDS.trusted);
  await expect(resultMessage(page)).toHaveText(BOUGHT);
});

test('a connection lost at the bank ends in a failure, and nothing is bought', async ({ page, backend, context }) => {
  await openPaymentStep(page, backend);
  await confirmCard(page, TEST_CARDS.debit);
  await expect(bankFrame(page).getByText('Vazgeç')).toBeVisible();
  await context.setOffline(true);
  await typeBankCode(page, () => backend.world.cardPayments[0]!.code);
  await expect(resultMessage(page)).toHaveText('İşleminiz Başarısız');
  expect(purchases(backend)).toEqual([]);
});

test("the bank's form runs no script, and only the web branch's word counts", async ({ page, backend }) => {
  const successUrl = backend.address + THREE_D_SECURE_PATHS.success;
  const claim = JSON.stringify([{ action: successUrl, inputs: [{ name: 'PaRes', value: 'forged' }] }]);
  backend.answer(Endpoints.Payment.ThreeDForm, {
    ...accepted,
    formContent: `<script>parent.document.title = 'taken'</script>${hiddenForm('https://bank.example/3d', { submit: '1', action: 'pay' })}`,
  });
  await page.route('https://bank.example/3d', route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<script>parent.postMessage('${claim}', '*')</script>Another bank`,
    }),
  );
  await openPaymentStep(page, backend);
  await confirmCard(page, TEST_CARDS.ordinary);
  await expect(bankFrame(page).getByText('Another bank')).toBeVisible();
  await page.evaluate(message => postMessage(message, '*'), claim);

  await page.getByRole('button', { name: 'İşlemler' }).click();
  await expect(page).toHaveURL('/operations');
  await expect(page).not.toHaveTitle('taken');
  expect(purchases(backend)).toEqual([]);
});
