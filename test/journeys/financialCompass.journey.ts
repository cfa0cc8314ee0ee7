/*
 * Goes through the financial compass from the dashboard down to a single card or bank, for a
 * person, a company and a person who looks at somebody else's report. The members are built here,
 * and the person also holds a report about another member, which the last two tests open by link.
 * Those tests check that the other's banks stay unnamed and that moving through the browser's
 * history brings back the right compass.
 */
import type { Page } from '@playwright/test';

import { aCompanyMember, aMember } from '@backend/world/members';
import { aReport } from '@backend/world/reports';

import { expect, test } from './journey';
import { logIn } from './logIn';
import { inFront } from './memberSteps';
import { followLink } from './openApp';

const person = aMember({}, { kind: 'person', isDemo: true });
// Put first among the person's reports; request 77 is what the link to VL77 below opens.
person.reports.unshift(aReport({ requestId: 77, productId: 4, about: aMember({ tckn: '40000000082' }) }));

test.use({ hasTouch: true, world: { members: [person, aCompanyMember({}, { kind: 'company', isDemo: true })] } });

const shown = (page: Page, id: string | RegExp) => inFront(page.getByTestId(id));
const openCompass = (page: Page) => page.getByTestId('dashboard_btn_financialCompassSliderNavigateButton').click();

/**
 * `by` is a distance, not an end point: with y at -200, each of the ten moves goes 20 further up.
 */
async function swipe(page: Page, from: { x: number; y: number }, by: { x: number; y: number }) {
  const screen = await page.context().newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [from] });
  for (let step = 1; step <= 10; step++) {
    const touchPoints = [{ x: from.x + (by.x * step) / 10, y: from.y + (by.y * step) / 10 }];
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('a member follows an overdue card through its trend to its months', async ({ page, backend }) => {
  await logIn(page, backend);
  await openCompass(page);
  await expect(page.getByRole('img', { name: 'Poyraz Bank' }).locator('img')).toHaveAttribute('src', /\/902\.png$/);
  await page.getByText('1.250,00 TL vadesi geçmiş borcunuz mevcut').click();

  const chart = page.getByTestId('trendChart');
  const months = chart.getByRole('radio');
  await expect(months.last()).toBeChecked();
  await expect(chart).toContainText('6.096,85 TL');

  // The months run from oldest to newest, so the last radio is the latest month. Both boxes are
  // measured before the finger moves.
  const [newest, oldest] = [(await months.last().boundingBox())!, (await months.first().boundingBox())!];
  // Starts 20 pixels inside the newest month and ends at the same spot inside the oldest.
  await swipe(page, { x: newest.x + 20, y: newest.y + 20 }, { x: oldest.x - newest.x, y: 0 });
  await expect(months.first()).toBeChecked();
  await expect(chart).toContainText('32.000 TL');

  await months.nth(2).focus();
  await page.keyboard.press('Enter');
  await expect(months.nth(2)).toBeChecked();
  await expect(months.last()).toHaveAccessibleName(/, Kredi Kartı Limiti [\d.,]+ TL, Toplam Borç 6\.096,85 TL$/);

  // An upward swipe that starts just above the oldest month must still scroll the page: of 200
  // pixels travelled, more than 100 have to arrive.
  await swipe(page, { x: oldest.x + 50, y: oldest.y - 20 }, { x: 0, y: -200 });
  await expect.poll(async () => (await months.first().boundingBox())!.y).toBeLessThan(oldest.y - 100);

  await page.getByText('2 gecikmeli ödeme').click();
  await page.getByText('Son 6 Ay').click();
  await page.getByText('Son 18 Ay').click();
  const rows = shown(page, 'payment_performance_detail_text_title');
  await expect(rows).toHaveCount(18);
  // Top edges are compared, so the note must start more than 30 pixels below where the last row
  // starts.
  const note = (await shown(page, /paymentInfoTitle$/).boundingBox())!;
  expect(note.y).toBeGreaterThan((await rows.last().boundingBox())!.y + 30);
});

test('a company looks into one of its banks', async ({ page, backend }) => {
  await logIn(page, backend, backend.world.members[1]);
  await openCompass(page);
  await expect(page.getByText('3 finansal kurum gösteriliyor')).toBeVisible();
  // It has no logo.
  await page.getByText('Meltem Finansman').click();
  await expect(page.getByText('Finansal Kurum Detayları')).toBeVisible();
  await expect(page.getByText('1.700.000,00 TL')).toBeVisible();
});

test("somebody else's compass names no bank and asks for no logo", async ({ page, backend }) => {
  const logos: string[] = [];
  // Listens from before the login, so a logo asked for by the person's own dashboard would count
  // as well.
  page.on('request', request => /\/\d+\.png$/.test(request.url()) && logos.push(request.url()));
  await logIn(page, backend);
  await followLink(page, '/risk-report/VL77');
  await page.getByTestId('risk_report_detail_btn_financialCompassSliderNavigateButton').click();
  await expect(page.getByText('Kredi Kartları (2)')).toBeVisible();
  await shown(page, /_btn_card_1$/).click();

  await expect(page.getByText('B Kurumu').filter({ visible: true })).toBeVisible();
  await expect(page.getByTestId('trendChart')).toHaveCount(0);
  // Searches the whole markup, so a name in an attribute or a hidden element would be found too.
  expect(await page.content()).not.toMatch(/Poyraz|Meridyen/);
  expect(logos).toEqual([]);
});

test("Forward opens the compass and the card of the same person again, whoever's came between", async ({
  page,
  backend,
}) => {
  const go = (steps: number) => page.evaluate(by => history.go(by), steps);
  await logIn(page, backend);
  // The person's own figures are there before the other compass is opened.
  await expect(page.getByText(/^Toplam Borç: \d/)).toBeVisible();
  await followLink(page, '/risk-report/VL77');
  await page.getByTestId('risk_report_detail_btn_financialCompassSliderNavigateButton').click();
  await shown(page, /_btn_card_1$/).click();
  await expect(inFront(page.getByText('B Kurumu'))).toBeVisible();

  // The history holds dashboard, report, compass and card. Three back is the dashboard; two
  // forward is the compass, with the report skipped; one more is the card.
  await go(-3);
  await expect(shown(page, 'dashboard_btn_financialCompassSliderNavigateButton')).toBeVisible();
  await go(2);
  await expect(inFront(page.getByText('Kredi Kartları (2)'))).toBeVisible();
  await go(1);
  await expect(inFront(page.getByText('B Kurumu'))).toBeVisible();
});
