/*
 * Checks the small rules behind the figures of the risk reports: which limits the financial cards
 * show, when a zero becomes a dash, how full a sample card is drawn and which package counts as
 * cheapest. The rules are called directly with plain data and no screen is drawn. An identity
 * function or an empty object takes the place of the translations.
 */
import type { SaleablePackage } from '@/features/packages/packageTypes';
import { packageGroupOf } from '@/features/packages/ReportPackages/offeredGroup';
import { FINANCIAL_CARDS } from '@/features/reports/commercial/financialCards';
import { RiskReportDetailControls } from '@/features/reports/commercial/riskReportDetailControls';

import { personalControls } from './RiskReportDetail/personalControls';
import { reviewRatio } from './RiskReportTutorial/reviewRatio';

it.each([
  [undefined, []],
  [{ totalLimit: '', totalCashL: '', totalNonCashL: '', totalDebt: '5 TL' }, []],
  [{ totalLimit: '-', totalDebt: '-' }, ['0 TL', '-', '-']],
  [{ totalCashL: '9 TL' }, ['-', '9 TL', '-']],
])('gives the summary %j cards with the limits %j', (summary, limits) => {
  // Empty limits give no cards at all, even beside a debt of 5 TL. A total limit of '-' is shown
  // as '0 TL', but a missing one as '-'.
  expect(FINANCIAL_CARDS(summary, key => key).map(card => card.totalLimit)).toEqual(limits);
});

it("shows a company's zero as a dash in the first six tiles alone, and a person's never", () => {
  const bean = {
    currentCreditBean: { numberOfFollowUpAccount: 0 },
    commercialLimitRiskInfoBean: { nfinancialIns: '0', ndelayedAcc: 0 },
    followUpLoansBeanUp: { totalBalanceWhenFollowUp: '' },
    vysDataCom: { totalDebt: '7 TL' },
    vysDataInd: { totalDebt: '3 TL' },
  };
  // The flag also chooses the source of the last tile: 7 TL from vysDataCom for a company, 3 TL
  // from vysDataInd otherwise.
  const valuesOf = (showCorporate: boolean) =>
    RiskReportDetailControls({ ...bean, showCorporate }, {}).map(tile => tile.value);

  expect(valuesOf(true)).toEqual(['0', '-', '-', '-', '-', '-', '', '7 TL']);
  expect(valuesOf(false)[7]).toBe('3 TL');
  expect(personalControls(bean, {}).map(tile => tile.value)).toEqual([
    '-',
    '-',
    '-',
    0,
    '-',
    '-',
    '-',
    '-',
    '',
    '3 TL',
  ]);
});

// Dots part thousands: 2.571 of 50.000 is 5.14 per cent, rounded to 5.1. A caption without a
// figure gives 0; a missing or zero amount, or a decimal comma, gives 30.
it.each([
  ['50.000', 'Kalan Kredi Borcu: 2.571', 5.1],
  ['100.000', 'Kredi Kartları Borcu: 125.000', 125],
  ['100', 'Borç yok', 0],
  ['0', '5', 30],
  ['100', '1,5', 30],
  [undefined, '5', 30],
])('fills a sample card of %p with %p to %p per cent', (amount, caption, ratio) => {
  expect(reviewRatio(amount, caption)).toBe(ratio);
});

it.each([
  [[0, 250, 'yok', 250], 250, 1],
  [[undefined, 0], 0, 0],
])('finds among the unit prices %j the cheapest, %p', (prices, cheapestPrice, urunId) => {
  // Package prices fall with the id, here from 100 to 97, so a choice by package price would give
  // 3 and not the expected 1.
  const offers = prices.map(
    (birimFiyati, id) => ({ birimFiyati, paketFiyati: 100 - id, urunList: [{ urunId: id }] }) as SaleablePackage,
  );
  const group = packageGroupOf({ groupKey: '', groupTitle: '', selectText: '' }, offers, offers[1]!);

  expect(group).toMatchObject({ cheapestPrice, cheapestPackageProducts: [{ urunId }] });
});
