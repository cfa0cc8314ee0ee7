/*
 * Walks through the discover pages as a guest and as a member: an article is found and reloaded, a
 * campaign's text carries scripts, and a report is ordered and downloaded. The guest's tests open
 * the app at an address and read what the back end holds as content. The member's test logs in
 * first and also counts the requests that reached the back end.
 */
import { Endpoints } from '@/services/endpoints';
import { contentWith } from '@backend/world/content';

import { barriersOf } from './barriers';
import { expect, test } from './journey';
import { logIn } from './logIn';
import { openApp } from './openApp';

test.slow();

test('a guest finds an article, with every cover, and still has it after a reload', async ({ page }) => {
  // Keyed by address, so a cover fetched twice counts once, with its latest status. Four articles
  // with two addresses each, and one more for the academy, make the nine expected below.
  const covers = new Map<string, number>();
  page.on('response', reply => reply.url().includes('/academy/') && covers.set(reply.url(), reply.status()));
  await openApp(page, '/discover');
  await page.getByText('Tümünü Gör (4)').click();
  await page.getByTestId('veltora_academy_card_categoryCard2').click();
  const row = page.getByTestId('veltora_academy_content_card_inlineVeltoraAcademyCard0');
  const { width, height } = (await row.boundingBox())!;
  await row.click({ position: { x: width - 50, y: height / 2 } });
  await expect(page.getByText('1. Hepsini yazın')).toBeVisible();
  // The academy's own, and each article's with and without the path's first slash.
  expect([...covers.values()]).toEqual(Array.from({ length: 9 }, () => 200));

  await page.reload();
  await expect(page.getByText('1. Hepsini yazın')).toBeVisible({ timeout: 30_000 });
  expect(await barriersOf(page)).toEqual([]);
});

test.describe('hostile HTML', () => {
  // The backticks let the same statement stand inside a script, a double-quoted attribute and a
  // link's address. If it ran from any of them, the page's title would become "taken".
  const attack = 'document.title=`taken`';
  const detailTr = `<p>Metin<script>${attack}</script><img src=x onerror="${attack}"><svg onload="${attack}"></svg></p>
    <a href="javascript:${attack}">Tuzak</a> <a href="https://www.veltora.example/a">Sayfa</a>`;
  test.use({ world: { content: contentWith({ 'campaigns.1.welcome': { detailTr } }) } });

  test('shows its words and runs nothing', async ({ page, context }) => {
    // Set on the context, not the page, because the link opens a page of its own. The reply is
    // made up here, so no network is needed.
    await context.route('https://www.veltora.example/**', route => route.fulfill({ body: 'Veltora' }));
    await openApp(page, '/campaign-detail/welcome');
    await expect(page.getByText('Metin', { exact: true })).toBeVisible();
    await page.getByText('Tuzak').click();
    await expect(page.getByRole('link')).toHaveText(['Sayfa']);

    const opened = context.waitForEvent('page');
    await page.getByRole('link').press('Enter');
    // With a null opener the new page has no hold on the app's page.
    expect(await (await opened).evaluate(() => window.opener)).toBeNull();
    expect(await page.title()).not.toBe('taken');
  });
});

test('a member reads the tips, orders a financial-fit report once and opens it', async ({ page, backend }) => {
  await logIn(page, backend);
  await page.getByText('Keşfet', { exact: true }).click();
  await page.getByTestId('discover_card_healthServiceCard_financialFit').click();

  await page.getByRole('button', { name: /Nasıl Yükseltebilirsiniz/ }).click();
  // Tips count from 0 and the progress bar from 1: after the first press tip 1 is in view and the
  // bar says 2.
  for (const step of [1, 2, 3]) {
    await page.getByRole('button', { name: 'Sonraki' }).click();
    await expect(page.getByTestId(/credit_note_list_title/).nth(step)).toBeInViewport({ ratio: 1 });
    await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', String(step + 1));
  }
  await page.getByText('Kapat', { exact: true }).click();

  const buy = page.getByRole('button', { name: 'Satın Al', exact: true });
  await buy.dblclick();
  await page.getByText('Geri Dön').click();
  expect(backend.requests(Endpoints.Discover.RequestCheckService)).toHaveLength(2);

  await buy.click();
  await page.getByText('Son Raporu Görüntüle').click();
  await page.getByTestId('past_reports_card_report_0').click();
  const download = page.waitForEvent('download');
  await page.getByText('Belgeyi Aç').click();
  expect((await download).suggestedFilename()).toMatch(/\.pdf$/);
});
