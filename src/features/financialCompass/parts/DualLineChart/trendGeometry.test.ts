/*
 * Checks the path strings and the touch lookup against one fixed screen size, on which three
 * months stand at x 26, 165 and 304.
 */
import { responsiveHelpers } from '@/components/theme/responsiveHelpers';

import { monthAt, placeMonths, trendLayout, trendShapes } from './trendGeometry';

const layout = trendLayout(responsiveHelpers({ width: 390, height: 812 }));

/**
 * Each pair is a limit and a debt; leaving one out stands for a value that was not reported.
 */
const trendOf = (...months: [limit?: number, debt?: number][]) =>
  months.map(([limit, debt]) => ({ month: '', year: '', currency: 'TL', limit, debt }));

function shapesOf(...months: Parameters<typeof trendOf>) {
  const data = trendOf(...months);
  return trendShapes(data, placeMonths(data, layout), 170);
}

it('leaves a gap for a month without a value', () => {
  // The third month lacks a debt and the sixth lacks both, so the limit is one stretch while the
  // debt and the band break into two.
  const shapes = shapesOf([100, 20], [100, 30], [100], [100, 40], [100, 50], []);
  expect(JSON.stringify(shapes)).not.toMatch(/NaN|undefined/);
  expect([shapes.limitLine, shapes.debtLine, shapes.band].map(path => path.match(/M/g)?.length)).toEqual([1, 2, 2]);
});

it('marks months at the limit in their own place, and fills nothing under a debt of zero', () => {
  expect(shapesOf([100, 20], [100, 100], [100, 100]).overlapLine).toMatch(/^M165\.0 [\d.]+L304\.0 [\d.]+$/);
  expect(shapesOf([0, 0], [0, 0])).toMatchObject({
    debtArea: '',
    overlapArea: '',
    overlapLine: 'M26.0 78.0L304.0 78.0',
  });
});

it.each([
  ['the edge of a label', { x: 165 + 23, y: 177 }, 1],
  ['the rim of a point', { x: 304, y: 78 + 16 }, 2],
  ['the empty plot', { x: 100, y: 120 }, undefined],
])('a touch on %s', (_, spot, month) => {
  expect(monthAt(spot, placeMonths(trendOf([5, 5], [5, 5], [5, 5]), layout), layout)).toBe(month);
});
