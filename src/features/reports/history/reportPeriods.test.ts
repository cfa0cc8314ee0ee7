/*
 * Checks how the period list is built from content: its order, its titles and the built-in list
 * behind it.
 */
import { provideBuiltInContent } from '@/services/content/currentContent';

import { getReportPeriodListFromCMS, TimePeriod } from './reportPeriods';

const GROUP = 'lasttransaction.periodselection';

/**
 * Items keep the order in which the titles are written, which is what the order test relies on.
 */
function offer(titles: Record<string, string>) {
  const orderedItems = Object.entries(titles).map(([item, eng]) => ({ [`${GROUP}.${item}`]: { tr: 'Başlık', eng } }));
  provideBuiltInContent({ [GROUP]: { orderedItems } });
}

it("lists the content's known periods in its order, an untitled one under its Turkish title", () => {
  // "decade" matches no known period and is dropped. The blank English title gives the built-in
  // "Bu Hafta", not the content's own Turkish title.
  offer({ last1year: 'Last 1 Year', decade: 'Last Decade', thisweek: '' });
  expect(getReportPeriodListFromCMS('eng')).toEqual([
    { key: TimePeriod.LAST_YEAR, value: 'Last 1 Year' },
    { key: 'thisWeek', value: 'Bu Hafta' },
  ]);
});

it('lists all six periods when the content knows none of them', () => {
  offer({ decade: 'Last Decade' });
  const periods = getReportPeriodListFromCMS();
  expect(periods).toHaveLength(6);
  expect(periods[0]).toEqual({ key: 'lastTenTransaction', value: 'Son 10 Hareket' });
});
