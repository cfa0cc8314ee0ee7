/*
 * Buys risk reports from the balance, for a person and for a company, each time first the own
 * report and then somebody else's. `payAndOpen` covers the stretch common to all four purchases,
 * from the payment step to the opened report. In between, the tests use what a report offers:
 * sharing as PDF, follow-up loans, the way to a new report.
 */
import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { expect, test } from './journey';
import { logIn, logInAt } from './logIn';
import { followLink } from './openApp';
import { approveAgreements, payBy } from './purchaseSteps';

test.slow();

async function payAndOpen(page: Page) {
  await payBy(page, /Bakiyenden Öde/);
  await approveAgreements(page);
  // Pressed by its text, since the shared confirm button's test id belongs to the credit score.
  await page.getByText('Onayla', { exact: true }).click();
  await page.getByText('Raporu Görüntüle').click();
}

test("a person buys the own risk report, shares it, and reads somebody else's", async ({ page, backend }) => {
  const member = backend.world.members[0]!;
  // Raised before the login, so that the balance the page loads covers both reports.
  member.balance = 1000;
  await logInAt(page, '/risk-report-tutorial', backend, member);
  await page.getByText('Rapor Al', { exact: true }).click();
  await page.getByText('Kendi Adıma').click();
  await payAndOpen(page);
  await expect(page.getByText('Kredi Kartı Limitlerim').last()).toBeVisible();

  const downloaded = page.waitForEvent('download');
  await page.getByTestId('RiskReportDetail_share_button').click();
  const download = await downloaded;
  expect(download.suggestedFilename()).toBe('Veltora Risk Raporu.pdf');
  // Latin-1 maps each byte to one character, so the binary file can be searched as text, and `[^]`
  // also crosses line breaks. The page tree's count must start with a digit from 2 to 9: a report
  // of 3 pages passes, one of a single page fails.
  expect(await readFile(await download.path(), 'latin1')).toMatch(/^%PDF-[^]+\/Count [2-9]/);

  await page.getByText('Yeni Rapor Al').click();
  await page.getByText('Diğer Kişi Adına').click();
  await page.getByLabel('T.C. Kimlik Numarası').fill('40000000082');
  await page.getByTestId(/_input_birthDate$/).pressSequentially('14031988');
  await page.getByTestId(/_input_phoneNumber$/).pressSequentially('003334455');
  await page.getByText('Devam Et').click();
  await payAndOpen(page);
  // Another person's name appears masked, and the heading below says "Limitleri" where the own
  // report says "Limitlerim".
  await expect(page.getByText('S**** K**', { exact: true })).toBeVisible();
  await expect(page.getByText('Kredi Kartı Limitleri', { exact: true })).toBeVisible();
  await page.getByTestId('risk_report_detail_text_accordion_button').click();
  // Opening the section has to bring its text into view, as the assertion does not scroll.
  await expect(page.getByText('Kredi notunuz yükseldi.')).toBeInViewport();
});

test("a company buys its own report, opens its loans in follow-up, and reads another company's", async ({
  page,
  backend,
}) => {
  // The second member logs in for a company. The balance is not raised here, so the world must
  // give this member enough for two reports.
  await logIn(page, backend, backend.world.members[1]);
  await followLink(page, '/commercial-risk-report-tutorial');
  await page.getByText('Rapor Al', { exact: true }).click();
  await page.getByText('Kendi Adıma').click();
  await payAndOpen(page);
  await expect(page.getByTestId('commercial_risk_report_detail_text_total_limit_debt_total_limit')).toHaveText(
    '12.500.000,00 TL',
  );
  await page.getByRole('button', { name: /^Takibe Alınmış Ticari/ }).click();
  await expect(page.getByText('240.000,00 TL')).toBeVisible();
  await page.goBack();

  await page.getByText('Yeni Rapor Al').click();
  await page.getByText('Diğer Firma veya Kişi Adına').click();
  await page.getByText('Firma', { exact: true }).click();
  await page.getByLabel('Vergi Kimlik Numarası').fill('9876543210');
  // Going on has to wait until the company's title is shown for the number just typed.
  await expect(page.getByText('Firma Ünvanı')).toBeVisible();
  await page.getByText('Devam Et').click();
  await payAndOpen(page);
  await expect(page.getByText(/^Ege Zeytin/)).toBeVisible();
  await page.getByText('PDF Görüntüle').click();
  await expect(page.getByText('Belgeyi Aç')).toBeVisible();
});
