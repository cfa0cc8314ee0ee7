import { loadBuiltInContent } from '@/services/content/currentContent';

it("offers the content's periods under their codes", async () => {
  await loadBuiltInContent();
  const { LAST_TRANSACTION_PERIOD } = await import('./lastTransactionPeriod');
  const { periods } = LAST_TRANSACTION_PERIOD;

  expect(periods.map(({ key }) => key)).toEqual(['10-t', 't-w', 't-m', '3-m', '6-m', '1-y']);
  expect(periods[0]?.value).toBe('Son 10 Hareket');
});
