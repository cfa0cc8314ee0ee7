/*
 * Pins down which product a card speaks for and when it switches from uses left to time left. A
 * fixed clock goes into the describing functions, so the results do not depend on the day of the
 * run. `owning` builds a package from an end date and pairs of product code and uses left.
 */
import { anOwnedPackage } from '@backend/world/packages';

import { describeCommercialUsage, describeIndividualUsage } from './describeUsage';

/**
 * Months count from zero here: this is noon on 10 January 2027.
 */
const NOW = new Date(2027, 0, 10, 12);
/**
 * Two full months and three days after `NOW`, just enough not to count as ending soon.
 */
const FAR = '13/03/2027 12:00:00';

/** Each product is its code and its uses left, of four. */
const owning = (endDate: string, ...products: [number, number][]) => ({
  ...anOwnedPackage('KLASIK'),
  startDate: '05/02/2026 12:00:00',
  endDate,
  products: products.map(([productId, usableCount]) => ({
    productId,
    usableCount,
    productName: `Ürün ${productId}`,
    totalCount: 4,
  })),
});

// The texts cut whole days but round hours: 9.5 hours become 10. An end without a time is expected
// to last until the close of its day, hence 12 hours from noon.
it.each([
  [FAR, '3/4', '3 adet Ürün 3 hakkınız bulunuyor', false],
  ['19/02/2027 12:00:00', '12 ay', 'Paketinizin süresi 40 gün sonra bitiyor.', true],
  ['10/01/2027 21:30:00', '11 ay', 'Paketinizin süresi 10 saat sonra bitiyor.', true],
  ['09/01/2027 12:00:00', '11 ay', 'Paketinizin süresi doldu.', true],
  ['10/01/2027', '11 ay', 'Paketinizin süresi 12 saat sonra bitiyor.', true],
  ['', '3/4', '3 adet Ürün 3 hakkınız bulunuyor', false],
])('describes a package that ends on %s', (endDate, label, line, needsAttention) => {
  // Three uses of four give 75 percent, also when the label shows time instead of uses.
  expect(describeIndividualUsage(owning(endDate, [3, 3]), NOW)).toMatchObject({
    label,
    line,
    needsAttention,
    percentLeft: 75,
  });
});

it('says nothing of an end that is not known, also where there are no uses to count', () => {
  expect(describeIndividualUsage({ ...owning(''), products: [] }, NOW)).toMatchObject({ label: '', line: '' });
});

it('tells the days of a package that lasts no month', () => {
  const welcome = { ...owning('13/01/2027 23:59:59', [3, 2]), startDate: '10/01/2027 11:00:00' };
  // From 11:00 on the 10th to the end of the 13th is more than three days but no full month, so
  // days are told.
  expect(describeIndividualUsage(welcome, NOW)).toMatchObject({ label: '3 gün' });
});

it.each([
  ['the risk report before the assistant', owning(FAR, [48, 1], [3, 2], [13, 3]), 'Klasik Paket', 50, false],
  ['the last advisor session first', owning(FAR, [3, 2], [13, 1]), 'Ürün 13', 25, true],
  ['the risk report when time runs out', owning('01/02/2027 00:00:00', [3, 2], [13, 1]), 'Klasik Paket', 50, true],
  ['an advisor alone', owning(FAR, [9, 1], [13, 4]), 'Ürün 13', 100, true],
  ['the assistant without a risk report', owning(FAR, [13, 3], [48, 2]), 'Ürün 48', 50, false],
  ['the first product of any other package', owning(FAR, [9, 1]), 'Klasik Paket', 25, false],
])('shows a person %s', (_, owned, title, percentLeft, needsAttention) => {
  // A title equal to the package name means that the product was not named itself.
  expect(describeIndividualUsage(owned, NOW)).toMatchObject({ title, percentLeft, needsAttention });
});

it.each([
  [owning(FAR, [6, 1], [4, 1]), 'Ürün 4'],
  [owning(FAR, [3, 1], [12, 1], [6, 1]), 'Ürün 12'],
  [owning(FAR, [99, 1]), 'Ürün 99'],
  [owning(FAR), 'Klasik Paket'],
])('chooses the product that a company sees (%#)', (owned, title) => {
  // Code 4 wins over an earlier 6, but 12 and 6 rank alike, so there the order in the package
  // decides.
  expect(describeCommercialUsage(owned, NOW).title).toBe(title);
});
