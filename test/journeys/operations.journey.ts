import type { Locator, Page } from '@playwright/test';

import { Endpoints } from '@/services/endpoints';
import { withLongHistory } from '@backend/world/longHistory';
import { aMember } from '@backend/world/members';

import { expect, test } from './journey';
import { logIn, logInAt } from './logIn';
import { approveAgreements, BOUGHT, confirmButton, openPaymentStep, payBy } from './purchaseSteps';

const reportRow = (page: Page, index: number) => page.getByTestId(`past_reports_card_report_${index}`);

async function openHistory(page: Page) {
  await page.getByText('İşlemler', { exact: true }).click();
  await page.getByTestId('operations_btn_pastReports').click();
}

async function wheelDownTo(page: Page, row: Locator) {
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(row).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [0] });
}

test.slow();

test('a report just bought stands in the history and opens, and its price in the purchases', async ({
  page,
  backend,
}) => {
  const member = backend.world.members[0]!;
  await openPaymentStep(page, backend);
  await payBy(page, /Bakiyenden Öde/);
  await approveAgreements(page);
  await confirmButton(page).click();
  await expect(page.getByText(BOUGHT)).toBeVisible();

  await logInAt(page, '/financial-movements', backend, member);
  await expect(page.getByTestId('financial_movements_list_item_0_price')).toHaveText('69.9 ₺');

  // Nothing has moved after the way to the filter and back.
  const periodBox = page.getByTestId('financial_movements_date_filter');
  const place = await periodBox.boundingBox();
  await page.getByTestId('financial_movements_navigate_filter_button').click();
  await page.getByTestId('financial_movements_filter_button').click();
  await page.getByTestId('financial_movements_order').click();
  await page.getByText('Tutara Göre Artan').click();
  expect(await periodBox.boundingBox()).toEqual(place);

  await page.getByTestId('financial_movements_btn_back').click();
  await openHistory(page);
  await reportRow(page, 0).click();
  await expect(page.getByText(member.reports.at(-1)!.referenceNo)).toBeVisible();
});

test('whoever zooms in to 400 % goes on with the open sheet, and sees a past report', async ({ page, backend }) => {
  await logIn(page, backend);
  await openHistory(page);
  await page.getByText('Son 10 Hareket').click();
  await page.setViewportSize({ width: 320, height: 256 });
  await page.getByText('Son 1 Yıl').click();
  await expect(reportRow(page, 0)).toBeInViewport();
});

test.describe('a long history', () => {
  test.use({ world: { members: [withLongHistory(aMember(), 500)] } });

  test('comes page by page under the wheel, and stays in its place behind a report', async ({ page, backend }) => {
    await logIn(page, backend);
    await openHistory(page);
    await page.getByTestId('past_reports_btn_tab_tabButton_risk').click();
    await page.getByText('Son 10 Hareket').click();
    const firstPage = page.waitForResponse(`**${Endpoints.Report.ReportHistory}`);
    await page.getByText('Son 1 Yıl').click();

    const { totalCount } = await (await firstPage).json();
    const lastRow = reportRow(page, totalCount - 1);
    await wheelDownTo(page, lastRow);
    const pages = backend
      .requests(Endpoints.Report.ReportHistory)
      .map(({ body }) => (body as { sayfaNo: number }).sayfaNo);
    expect(pages.slice(-4)).toEqual([1, 2, 3, 4]);
    expect(await page.getByTestId(/^past_reports_card_report_/).count()).toBeLessThan(150);

    await lastRow.click();
    await expect(lastRow).toBeHidden();
    await page.goBack();
    await expect(lastRow).toBeInViewport();
  });
});
