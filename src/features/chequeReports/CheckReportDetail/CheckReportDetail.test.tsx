/*
 * Opens the cheque report's page in the navigator, against a test backend, and checks what it says
 * about the drawer, which packages can pay for a report and how a new one is begun. The first
 * tests turn on the difference between no cheques and no answer: an empty table may clear the
 * drawer, a missing one may not. `open` logs a company member in and navigates, `openWith` sets
 * the report to be returned, and `choose` goes on to the question whom a new report is for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ReportDetail } from '@/features/reports/reportTypes';
import { navigate } from '@/navigation/navigationService';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { aCompanyMember } from '@backend/world/members';
import { aReport } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { pressText, reach } from '@test/memberSteps';
import { move, openRoutes, renderNavigator, shownParams } from '@test/renderNavigator';

const { RequestDetail, SameDayControlRequest } = Endpoints.Report;
const NO_INDEX = 'Çek endeksini hesaplamak için yeterli bilgi bulunamamıştır.';

/**
 * Each of these tables has come and is empty, which is not the same as a table left out of the
 * reply.
 */
const NO_CHEQUES = {
  drawerCheckSummaryList: [],
  checkInfoSummaryList: [],
  postDatedCheckList: [],
  checkAccountOnBank: [],
  backWrittenCheckList: [],
  precautionaryCheckList: [],
};

/**
 * `prepare` runs after the login and before the page opens, so that its answers are in place for
 * the page's first request.
 */
async function open(prepare?: (backend: Backend) => void) {
  const backend = await connectBackend({
    members: [aCompanyMember({ reports: [aReport({ requestId: 1, productId: 7 })] })],
  });
  await renderNavigator({ link: 'operations', loggedIn: { backend } });
  prepare?.(backend);
  await move(() => navigate('CheckReportDetail', { referenceNo: 'VL1' }));
  return backend;
}

const openWith = (reportDetail: ReportDetail, more?: (backend: Backend) => void) =>
  open(backend => {
    backend.answer(RequestDetail, { ...accepted, reportDetail });
    more?.(backend);
  });

// A point of 0 is a result, while an empty one is none. The second report is of product type 3, so
// it has no tables, and its one month has no score, so no history is drawn. The third has no
// counts, yet its empty lists are enough to say that nothing was found.
it.each<{ report: ReportDetail; shown: (string | RegExp)[]; not: RegExp }>([
  { report: { dataNotExists: true }, shown: [/ZRV’ye bildirilen/], not: /Çek Endeksi|Genel Çek|yeterli bilgi/ },
  {
    report: { checkReportBean: { checkPointSummary: { point: 0 }, trendDataList: [{ month: 1 }] }, productType: '3' },
    shown: ['Keşidecinin tüm çekleri karşılıksız.'],
    not: /Geçmişi|Genel Çek/,
  },
  {
    report: { checkReportBean: { checkPointSummary: { point: '' }, ...NO_CHEQUES } },
    shown: [NO_INDEX, 'Arkası yazılan çek bilgisi bulunamamıştır.', 'Kayıt bulunamadı.'],
    not: /Çek Endeksi|Türkiye Geneli|Alınamadı/,
  },
])('shows $shown', async ({ report, shown, not }) => {
  await openWith(report);
  for (const text of [...shown, 'Rapor İşlemleri']) expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(not)).toBeNull();
});

// The point alone makes the body count as filled, so the reading goes on. The six are the tables
// that go through `tableOf`, here with neither rows nor counts.
it('clears nobody by tables and counts that have not come', async () => {
  await openWith({ checkReportBean: { checkPointSummary: { point: '900' } } });
  expect(await screen.findAllByText('Veri Alınamadı')).toHaveLength(6);
  expect(screen.queryByText(/bulunamamıştır|bulunamadı|bildirilmemiştir/)).toBeNull();
});

// A report with an owner but no body is a failed read, not a drawer without cheques.
it('clears nobody while the report cannot be loaded, and loads it again', async () => {
  const backend = await openWith({ reportOwner: 'Gövdesiz' });
  await screen.findByText('Rapor şu anda görüntülenemiyor.');
  expect(screen.queryByText(/bulunamamıştır|bildirilmemiştir/)).toBeNull();

  backend.restore(RequestDetail);
  await pressText('Tekrar Dene');
  expect(await screen.findByText('Türkiye Geneli Durum')).toBeOnTheScreen();
  expect(screen.getAllByText('Ödendi')).toHaveLength(2);
});

it('opens a period without a name or figures', async () => {
  await openWith({ checkReportBean: { checkInfoSummaryList: [{ checkAmount: '', paymentWhenSubmitTotal: 7 }] } });
  await screen.findByText('Çek Bilgilerinin Özeti');
  await move(() => fireEvent.press(screen.getByRole('button', { name: '-' })));
  await reach('CheckInfoSummary');

  expect(screen.getAllByText('Çek Bilgileri')[0]).toBeOnTheScreen();
  // The empty amount must appear as a dash and not as 0, since no zero was reported.
  expect(['7', '0', '-'].map(text => screen.queryAllByText(text).length)).toEqual([1, 0, 4 + 7]);
});

// A package that fits the kind of report shows its remaining count, `3 Adet`. For one that does
// not fit, the packages on offer appear instead.
it.each([
  ['1', 11, true],
  ['1', 8, false],
  ['2', 12, true],
])('under a report of the kind %p, product %d pays for another: %p', async (productFeature, productId, pays) => {
  const packages = [{ packageName: 'Paketim', endDate: '01/02/2099', products: [{ productId, remainingCount: 3 }] }];
  await openWith({ productFeature, dataNotExists: true }, backend =>
    backend.answer(Endpoints.Payment.MyPackages, { ...accepted, packages }),
  );
  expect(await screen.findByText(pays ? '3 Adet' : 'Çek Raporu Paketleri')).toBeOnTheScreen();
});

// The dates put the day first. Compared as plain text, 01/03/2099 would come before 15/02/2099 and
// the wrong package would be named. A package without an end date must not win either.
it.each<[string, string | undefined]>([
  ['Erken', '01/03/2099'],
  ['Öteki', undefined],
])('names the package %p that ends first, when the other ends on %p', async (name, endDate) => {
  const products = [{ productId: 7, remainingCount: 1 }];
  const packages = [
    { packageName: 'Erken', endDate: '15/02/2099 23:59:59', products },
    { packageName: 'Öteki', endDate, products },
  ];
  await openWith({ productFeature: '1', dataNotExists: true }, backend =>
    backend.answer(Endpoints.Payment.MyPackages, { ...accepted, packages }),
  );
  expect(await screen.findByText(name)).toBeOnTheScreen();
});

describe('a new report', () => {
  // The answer is `unknown` so that a test can also send a value of the wrong type.
  async function choose(whom: string, reportGeneratedToday: unknown) {
    const backend = await openWith({ dataNotExists: true }, it =>
      it.answer(SameDayControlRequest, { ...accepted, reportGeneratedToday }),
    );
    await screen.findByText('Rapor İşlemleri');
    await pressText('Yeni Rapor Al');
    await pressText(whom);
    return backend;
  }

  it.each([
    ['Kendi Adıma', 'CheckReportPurchase', undefined],
    ['Son Raporu Görüntüle', 'PastReports', { urunTipi: 2 }],
  ])('is warned against on the same day, where %p leads to %s', async (answer, route, params) => {
    const backend = await choose('Kendi Firmam Adına', true);
    await screen.findByText(/bugün içinde oluşturulan Çek Raporu/);
    await pressText(answer);
    await reach(route);
    expect(shownParams()).toEqual(params);
    expect(backend.requests(SameDayControlRequest)).toMatchObject([{ body: { productId: 7 } }]);
  });

  // The text 'true' is not the boolean, so the purchase opens without a warning.
  it('is not warned against by an answer that only looks like yes', async () => {
    await choose('Kendi Firmam Adına', 'true');
    await reach('CheckReportPurchase');
  });

  it('is not begun once the member has left', async () => {
    const backend = await openWith({ dataNotExists: true });
    // Holds the same-day answer back until `answer` is called, by which time the member is on
    // another screen.
    const answer = backend.hang(SameDayControlRequest);
    await pressText('Yeni Rapor Al');
    fireEvent.press(await screen.findByText('Kendi Firmam Adına'));
    await waitFor(() => expect(backend.requests(SameDayControlRequest)).toHaveLength(1));
    await move(() => navigate('CheckInfoSummary'));
    answer();
    // The report's page may lie hidden under the new one, so hidden elements are searched as well.
    await waitFor(() =>
      expect(screen.queryByText('Kendi Firmam Adına', { includeHiddenElements: true })).not.toBeOnTheScreen(),
    );
    // Gives a late navigation half a second of real time to happen. Without the wait the check
    // below could pass too early.
    await act(() => new Promise(resolve => setTimeout(resolve, 500)));
    expect(openRoutes()?.at(-1)).toBe('CheckInfoSummary');
  });

  it('about somebody else makes no same-day check here', async () => {
    const purchaseButton = jest.spyOn(EventHelpers, 'purchaseButton');
    // The backend would say yes here, so the empty list of requests below shows that it was not
    // asked.
    const backend = await choose('Diğer Firma veya Kişi Adına', true);
    await reach('CheckReportPurchaseForOther');
    expect(backend.requests(SameDayControlRequest)).toEqual([]);
    expect(purchaseButton.mock.calls.map(([, product]) => product)).toEqual(['Çek Raporu', 'Diğer Kişi Çek Raporu']);
  });
});
