import type { Action } from '@reduxjs/toolkit';

import { dayjs } from '@/services/calendar';

import { operationReducer, setReports } from './operationSection';

const after = (...actions: Action[]) => actions.reduce(operationReducer, operationReducer(undefined, { type: '' }));

const report = (urunId: number, referansNo: string, made = dayjs()) => ({
  urunId,
  referansNo,
  urunTarihi: made.format('YYYY-MM-DD HH:mm:ss'),
});

describe('the latest reports', () => {
  beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) }));
  afterAll(() => jest.useRealTimers());

  const yearAgo = dayjs(new Date(2025, 5, 15, 12));

  it.each([
    ['takes the later entry, not the newer', () => [report(3, 'new'), report(1, 'old', yearAgo)], 'old'],
    ['drops one older than 365 days', () => [report(3, 'new'), report(3, 'old', yearAgo.add(-1, 'second'))], undefined],
    ['counts an unreadable date as recent', () => [{ ...report(1, 'odd'), urunTarihi: '' }], 'odd'],
    ['ignores other kinds and reports about others', () => [report(9, 'score'), report(4, 'other')], 'held'],
    ['forgets all on an empty list', () => [], undefined],
    ['keeps all when a refusal brings no list', () => undefined, 'held'],
  ])('%s', (_, list, expected) => {
    const { riskReport } = after(
      setReports({ gecmisEnGuncelRaporList: [report(3, 'held')] }),
      setReports({ gecmisEnGuncelRaporList: list() }),
    );
    expect(riskReport?.referansNo).toBe(expected);
  });
});
