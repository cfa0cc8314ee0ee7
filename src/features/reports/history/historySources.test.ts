/*
 * Checks both history sources without a server: filters are turned into request bodies, made-up
 * pages drive the paging decision, and sample replies are read into rows. The current day is
 * passed in as text, so the expected dates do not depend on the clock. Both suites share the same
 * builders for queries and pages.
 */
import type { Page } from '@/components/PagedList/usePagedRead';

import { financialFitHistorySource as financialFit } from './financialFitHistorySource';
import type { HistoryRow } from './historyQuery';
import { NO_HISTORY_FILTER, type ReportHistoryFilterState } from './reportHistoryFilterSection';
import { reportHistorySource as history } from './reportHistorySource';

type Filter = Partial<ReportHistoryFilterState>;

/**
 * The urunTipi field matters to the report history alone; the financial-fit source does not read
 * it.
 */
const query = (filter: Filter, today = '17122026') => ({
  filter: { ...NO_HISTORY_FILTER, ...filter },
  today,
  urunTipi: '1',
});
/**
 * The rows are all alike because paging looks at their number and not at their content. Without a
 * second argument the total is undefined, as when the server sends no count.
 */
const page = (size: number, total?: number): Page<HistoryRow> => ({
  rows: Array.from({ length: size }, () => ({ referenceNo: 'VL1', date: '', name: '' })),
  total,
});
const THIS_MONTH = query({ count: 'thisMonth' });

describe('the report history', () => {
  it('starts with the last ten of the last year, and asks for no more', () => {
    expect(history.request(query({}), [])).toEqual({
      adet: 10,
      sayfaNo: 1,
      urunTipi: '1',
      gun: null,
      ascending: false,
      anahtarKelime: null,
      baslangicTarihi: '17122025',
      bitisTarihi: '17122026',
      talepDurumList: ['5'],
      sonHareketAdeti: 10,
    });
    // Ten rows fill the page that was asked for, yet the list ends here, since the last ten never
    // have a second page.
    expect(history.hasMore([page(10)], query({}))).toBe(false);
  });

  // Three months before 31 May would be 31 February, so the start is clamped to the 28th. In the
  // last two cases a keyword alone gets the last year, while a start date beside it lifts that
  // default and leaves the end open.
  it.each<[Filter, string, string | null, string | null]>([
    [{ count: 'thisWeek' }, '17122026', '10122026', '17122026'],
    [{ count: 'thisMonth' }, '17122026', '01122026', '17122026'],
    [{ count: 'lastThreeMonths' }, '31052026', '28022026', '31052026'],
    [{ keyWord: 'Ayşe', hasFilter: true }, '17122026', '17122025', '17122026'],
    [{ keyWord: 'Ayşe', startDate: '01022020', hasFilter: true }, '17122026', '01022020', null],
  ])('asks for %j on %s from %s to %s', (filter, today, baslangicTarihi, bitisTarihi) => {
    expect(history.request(query(filter, today), [])).toMatchObject({
      baslangicTarihi,
      bitisTarihi,
      adet: 100,
      sonHareketAdeti: 0,
    });
  });

  // A first page of 37 counts as full although 100 were asked for, so page 2 asks for 37 and its
  // 36 rows end the list. An empty first page ends it too: the size falls back to 100, which 0
  // does not equal.
  it('takes the size of its first page for all others', () => {
    expect(history.hasMore([page(37)], THIS_MONTH)).toBe(true);
    expect(history.request(THIS_MONTH, [page(37)])).toMatchObject({ sayfaNo: 2, adet: 37 });
    expect(history.hasMore([page(37), page(36)], THIS_MONTH)).toBe(false);
    expect(history.hasMore([page(0)], THIS_MONTH)).toBe(false);
  });

  it('finds its rows under either name, and takes a count that has not come for no 0', () => {
    // The reply has no `list`, so the rows must come from the other field, and the absent count
    // must stay undefined.
    expect(history.read({ gecmisRaporList: [{ raporReferansNo: 'VL7' }] }, [])).toMatchObject({
      total: undefined,
      rows: [{ referenceNo: 'VL7' }],
    });
  });
});

describe('the financial-fit history', () => {
  const dates = (start: string | null, end: string | null) => ({
    talepBaslangicTarihiBaslangic: start,
    talepBaslangicTarihiBitis: end,
  });

  // Only the fields named in a case are compared. A keyword without dates keeps null dates here,
  // where the report history would fill in the last year.
  it.each<[Filter, object]>([
    [{}, { ...dates(null, null), sayfaNo: 0, adet: 10, sonHareketAdeti: 10 }],
    [{ count: 'thisMonth' }, { ...dates('20261201', '20261217'), adet: 100, sonHareketAdeti: 0 }],
    [{ count: 'lastSixMonths' }, dates('20260617', null)],
    [{ keyWord: ' 10000000146 ' }, { ...dates(null, null), talepEdenKimlikNo: '10000000146', raporSahibiUnvan: null }],
    [{ keyWord: 'Deniz 1' }, { talepEdenKimlikNo: null, raporSahibiUnvan: 'Deniz 1' }],
  ])('asks for %j with %j', (filter, body) => {
    expect(financialFit.request(query(filter), [])).toMatchObject(body);
  });

  // In the third case 10 of 25 rows have come, but the empty last page stops the list; otherwise
  // it would go on asking for ever.
  it.each([
    [[page(10, 25), page(10, 25)], true],
    [[page(10, 25), page(10, 25), page(5, 25)], false],
    [[page(10, 25), page(0, 25)], false],
    [[page(10), page(10)], true],
    [[page(10), page(9)], false],
  ])('pages by the total, or else by the size of a page (%#)', (held, hasMore) => {
    expect(financialFit.hasMore(held, THIS_MONTH)).toBe(hasMore);
  });

  it('makes rows of whatever a request holds', () => {
    const { rows } = financialFit.read(
      {
        talepListe: [
          { raporReferansNo: 'FF1', talepTarihi: ' 05/03/2026 14:20 ', raporSahibiUnvan: 'Deniz', talepId: 7 },
          { raporTarihi: '2026-03-05T09:05:00', talepEdenUnvan: 'Mert' },
          { talepTarihi: '31.02.2026' },
        ],
      },
      [],
    );
    // The second row falls back to the report's date and the requester's title. The third has a
    // day that does not exist, so its date is empty. Missing references are numbered by the row's
    // index, and `toEqual` accepts the undefined `requestId` of the last two.
    expect(rows).toEqual([
      { referenceNo: 'FF1', date: '05.03.2026 14:20', name: 'Deniz', requestId: 7 },
      { referenceNo: 'ff-ref-1', date: '05.03.2026 09:05', name: 'Mert' },
      { referenceNo: 'ff-ref-2', date: '', name: '-' },
    ]);
  });
});
