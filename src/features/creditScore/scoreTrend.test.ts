/*
 * Checks how trend months become chart points, how the current month is found among them, and how
 * the two change figures treat short or incomplete series.
 */
import {
  calculateMonthlyChange,
  getCurrentMonthIndex,
  monthlyChangeCalculation,
  transformTrendDataToChart,
  trendEndingAt,
} from './scoreTrend';

const pointsOf = (scores: number[]) => scores.map(score => ({ score }));

// Only the score decides whether a month stays: month 13 has no name, yet its point is kept under
// the fallback name.
it('reads months and years that come as text, and leaves out a month without a score', () => {
  expect(
    transformTrendDataToChart([
      { year: '2025', month: '02', score: '1500' },
      { year: 2025, month: 13, score: 1400 },
      { year: 2025, month: 4, score: 0 },
    ]),
  ).toEqual([
    { yil: 2025, ay: 'Şubat', score: 1500 },
    { yil: 2025, ay: 'Bilinmiyor', score: 1400 },
  ]);
});

// The 31st matters: a date three or one months back that kept its day could roll over, as 31
// February becomes March. March 2026 is not among the points, so its index falls back to 0.
it('counts back over the turn of the year from the last day of a month, and finds that month', () => {
  const today = new Date(2027, 2, 31);
  const points = transformTrendDataToChart(trendEndingAt(today, [1, 2, 3, 4]));

  expect(points.map(({ ay, yil }) => `${ay} ${yil}`)).toEqual(['Aralık 2026', 'Ocak 2027', 'Şubat 2027', 'Mart 2027']);
  expect(getCurrentMonthIndex(points, today)).toBe(3);
  expect(getCurrentMonthIndex(points, new Date(2026, 2, 31))).toBe(0);
});

// Only the last two entries count, as in 1427 - 1400 = 27. A 0 among them means no score, not a
// fall of 1400 points.
it.each([
  [[1500, 1400, 1427], 27, true],
  [[1427, 1400], 27, false],
  [[1400], 0, false],
  [[1500, 1400, 0], 0, false],
  [[1500, 0, 1400], 0, false],
])('tells the last change of %p in points', (scores, value, isIncreasing) => {
  expect(calculateMonthlyChange(pointsOf(scores))).toEqual({ value, isIncreasing });
});

// 25 of 1000 is 2.5 per cent, and `Math.round` takes 2.5 to 3 but -2.5 to -2, hence 3 up and 2
// down.
it.each([
  [[1000, 1, 1, 1, 1, 1025], { value: 3, isIncreasing: true }],
  [[1000, 1, 1, 1, 1, 975], { value: 2, isIncreasing: false }],
  [[1000, 1, 1, 1, 1025], undefined],
  [[1000, 1, 1, 1, 1, 0], undefined],
])('tells the change over all of %p in per cent', (scores, change) => {
  expect(monthlyChangeCalculation(pointsOf(scores))).toEqual(change);
});
