import type { Page } from '@playwright/test';

import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';
import { TEST_CARDS } from '@backend/world/cards';

import { expect, test } from './journey';
import { logIn } from './logIn';
import { followLink } from './openApp';
import {
  approveAgreements,
  confirmButton,
  giveInvoiceAddress,
  openPackagePurchase,
  payBy,
  resultDescription,
  resultMessage,
  typeBankCode,
  typeCard,
} from './purchaseSteps';

test.slow();

const idle = (page: Page) => expect(page.getByTestId('loading-overlay')).toBeHidden();

test('a member buys a package by card, with a typed date and a new address, and it pays for a report', async ({
  page,
  backend,
}) => {
  backend.world.members[0]!.packages = [];
  await openPackagePurchase(page, backend, '3 Ayda Bir Düzenli Risk Raporu');

  const date = page.getByTestId('package_purchase_input_firstReportDate');
  const day = dayjs().add(12, 'day');
  await idle(page);
  await date.click();
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.press('Backspace');
  await expect(page.getByText('Geçerli bir tarih giriniz')).toBeVisible();
  await page.keyboard.type(day.format('DDMMYYYY'), { delay: 30 });
  await expect(date).toHaveValue(day.format('DD.MM.YYYY'));
  await page.getByRole('radio', { name: /Kredi Kartı/ }).click();
  await typeCard(page, TEST_CARDS.ordinary);
  await page.getByText('3 Taksit').click();
  await page.getByTestId('package_purchase_btn_paymentOptionStep_continueButton').click();

  await giveInvoiceAddress(page);
  await approveAgreements(page);
  await page.getByText('Onayla', { exact: true }).click();
  await typeBankCode(page, () => backend.world.cardPayments[0]!.code);

  await expect(resultDescription(page)).toHaveText('Notlu Risk Raporu Kalan Kullanım: 4 Adet');
  expect(backend.requests(Endpoints.Payment.SellPackage)).toMatchObject([
    { body: { ilkRaporUretimTarihi: day.format('DDMMYYYY'), taksitSayisi: 3, ilce: '3407' } },
  ]);

  await followLink(page, '/credit-score-payment-method?screenVariant=riskReport');
  await expect(page.getByRole('radio', { name: /Düzenli Risk Raporu/ })).toBeChecked();
  await idle(page);
  await page.getByText('Devam Et').click();
  await page.getByText('Onayla', { exact: true }).click();
  await expect(resultDescription(page)).toHaveText('Notlu Risk Raporu Kalan Kullanım: 3 Adet');
});

test('a member buys the score of somebody else, and a reload never resumes it as their own', async ({
  page,
  backend,
}) => {
  async function nameSelin() {
    await page.getByText('Kredi Notu Sorgula').first().click();
    await page.getByText(/^Diğer .*Adına/).click();
    await page.getByLabel('T.C. Kimlik Numarası').fill('40000000082');
    await page.getByTestId(/_input_birthDate$/).pressSequentially('14031988');
    await page.getByTestId(/_input_phoneNumber$/).pressSequentially('003334455');
    await page.getByText('Devam Et').click();
    await expect(page).toHaveURL('/credit-score-payment-method');
  }

  await logIn(page, backend);
  await nameSelin();
  await payBy(page, /Bakiyenden Öde/);
  await approveAgreements(page);
  await confirmButton(page).click();
  await expect(resultMessage(page)).toHaveText('Kredi Notu Oluşturuldu');
  await expect(resultDescription(page)).toContainText('S**** K** adına');

  await page.getByTestId(/^operation_result_btn_secondary/).click();
  await page.getByText('Ana Sayfa').click();
  backend.world.members[0]!.reports.pop();
  await nameSelin();
  await page.reload();
  await expect(page).toHaveURL('/dashboard');
});
