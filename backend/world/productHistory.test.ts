/*
 * Checks that the card figures in a report follow the report's age, by running a demo person's
 * finances through financesOn and compassAnswerOf.
 */
import dayjs from 'dayjs';

import { compassAnswerOf } from './compassProducts';
import { aMember } from './members';
import { financesOn } from './productHistory';
import { aReport } from './reports';

const { finances } = aMember({}, { kind: 'person', isDemo: true });

function cardsInReportOf(monthsAgo: number) {
  const report = aReport({ createdAt: dayjs().subtract(monthsAgo, 'month').toDate() });
  return compassAnswerOf(finances, financesOn(finances, report.createdAt).cards ?? [], report).list;
}

// Today's 24.318,40 times the swing of 1.9 for three months back is 46.204,96. The old trend
// starts three months earlier, so its first three entries are today's last three.
it("gives an old report the figures that today's trend shows for its month", () => {
  const [today, then] = [0, 3].map(monthsAgo => cardsInReportOf(monthsAgo)[0]);
  expect([today?.toplamBorc, then?.toplamBorc]).toEqual(['24.318,40 TL', '46.204,96 TL']);
  expect(then?.detayBilgi?.limitBorcTrendList?.slice(0, 3)).toEqual(today?.detayBilgi?.limitBorcTrendList?.slice(3));
});

// The closed card ended seven months ago, so a report twelve months old still shows it open.
it.each([
  [0, '1.250,00 TL', true],
  [3, '0,00 TL', true],
  [12, '0,00 TL', false],
])('%i months ago the late card was overdue by %s, and the closed one closed: %s', (monthsAgo, overdue, isClosed) => {
  const [, late, closed] = cardsInReportOf(monthsAgo);
  expect([late?.vadesiGecmisBorc, closed?.kapaliMi]).toEqual([overdue, isClosed]);
});
