/*
 * Runs the credit score page against a test backend and checks what a member sees, which requests
 * go out and where the buttons lead. Every test first calls start, which logs a member in on an
 * empty screen, and then open, which puts the page there. Between the two a test may change the
 * backend's answers or the store, so that the page meets them when it mounts. The navigate spy is
 * shared by all tests, which therefore look at its last call.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setReport } from '@/features/reports/creditScoreReportSection';
import * as navigationService from '@/navigation/navigationService';
import { sharePdf } from '@/platform/share/shareFile';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { aCompanyMember, aMember } from '@backend/world/members';
import { aReport, type Report } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { pressText } from '@test/memberSteps';
import { renderScreen } from '@test/renderScreen';

import { CreditScoreDetail } from './CreditScoreDetail';

const { RequestDetail, ShareReport, SameDayControlRequest } = Endpoints.Report;
const navigate = jest.spyOn(navigationService, 'navigate');
/**
 * Opened as VL1, and SECOND as VL2. Its default scores must end in 1562, which the test of asking
 * again expects to see.
 */
const FIRST = aReport({ requestId: 1 });
const SECOND = aReport({ requestId: 2, scores: [1200, 1100] });

/**
 * The reports only go into the default member. A test that passes its own member has to give that
 * member the reports, as the company test does beside an empty list.
 */
async function start(reports: Report[] = [FIRST, SECOND], member = aMember({ reports })) {
  const backend = await connectBackend({ members: [member] });
  // Only the tests of the packages wait for these.
  backend.hang(Endpoints.Payment.MyPackages);
  backend.hang(Endpoints.Packages.GetPackageInfo);
  // Nothing of the page is rendered yet, so the store can be filled before the page reads it.
  const { store } = renderScreen(<></>, { loggedIn: { backend } });
  return { backend, store };
}

/**
 * The awaited text has to appear with a report and without one, since the tests of failed loading
 * come through here too.
 */
async function open(referenceNo?: string) {
  screen.rerender(<CreditScoreDetail route={{ name: 'CreditScoreDetail', params: { referenceNo } }} />);
  await screen.findByText('Rapor İşlemleri');
}

const share = () => fireEvent.press(screen.getByTestId('CreditScoreDetail_share_button'));

// The PDF test counts the calls from one upwards, and the empty PDF must show none, so earlier
// calls may not remain.
beforeEach(() => jest.mocked(sharePdf).mockClear());

// Scores run from the oldest to the newest: 1400 and 1562 are a rise with 1562 on the gauge, 1200
// and 1100 a fall. Equal scores keep the history but get no remark. A single score is too few for
// a history, and a last score of 0 gives no zone and no gauge although the history stays.
it.each([
  {
    scores: [1400, 1562],
    shown: ['Güvenli Bölge', '1562 / 1900', 'Tebrikler!  Kredi notunuz yükseldi.'],
    not: /düştü/,
  },
  { scores: [1200, 1100], shown: ['Gelişime Açık Bölge', 'Dikkat! Kredi notunuz düştü.'], not: /yükseldi/ },
  { scores: [1200, 1200], shown: ['Kredi Notu Geçmişi'], not: /yükseldi|düştü/ },
  { scores: [1800], shown: ['Prestijli Bölge'], not: /Kredi Notu Geçmişi/ },
  { scores: [1300, 1200, 0], shown: ['Kredi Notu Geçmişi'], not: /Bölge|1900|yükseldi|düştü/ },
  { scores: [], shown: [], not: /Bölge|1900|Kredi Notu Geçmişi/ },
  { scores: [], exclusion: 'Kredi geçmişiniz yok.', shown: ['Kredi geçmişiniz yok.'], not: /1900/ },
])('shows $shown for the scores $scores', async ({ shown, not, ...fields }) => {
  await start([aReport({ requestId: 1, ...fields })]);
  await open('VL1');

  // The owner's name is expected in every case, which proves that the report was loaded even where
  // the row expects no other text.
  for (const text of ['Deniz Yılmaz', ...shown]) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(not)).toBeNull();
});

describe('a report that cannot be loaded', () => {
  // The undefined case opens the page without naming any report.
  it.each(['VL1', undefined])("is not replaced by somebody else's under the reference %p", async referenceNo => {
    const { backend, store } = await start();
    // Leaves another owner's report in the store before the page mounts. The void keeps the result
    // of dispatch from being returned to act.
    act(() => void store.dispatch(setReport({ report: { referenceNo: 'X', requestId: 7, reportOwner: 'Ece Kaya' } })));
    backend.fail(RequestDetail);
    await open(referenceNo);
    share();

    expect(screen.queryByText(/Ece Kaya|1900/)).toBeNull();
    // The press on share came before this, so the stored report's PDF must not have been requested
    // either.
    expect(backend.requests(ShareReport)).toEqual([]);
  });

  it('is still shown when it has just been bought', async () => {
    const { backend, store } = await start();
    // Unlike the case above, the stored report carries the very reference that is opened, so it
    // may be shown though the request fails.
    act(() => void store.dispatch(setReport({ report: { referenceNo: 'VL1', reportOwner: 'Deniz Yılmaz' } })));
    backend.fail(RequestDetail);
    await open('VL1');

    expect(screen.getByText('Deniz Yılmaz')).toBeOnTheScreen();
  });

  it('can be asked for again', async () => {
    const { backend, store } = await start();
    backend.fail(RequestDetail);
    await open('VL1');
    // The endpoint has to answer again before the retry is pressed, or the second attempt would
    // fail like the first.
    backend.restore(RequestDetail);
    await pressText('Tekrar Dene');

    expect(await screen.findByText('1562 / 1900')).toBeOnTheScreen();
    expect(store.getState().creditScoreReport.report?.referenceNo).toBe('VL1');
  });
});

describe('the PDF', () => {
  it('is fetched once for each report', async () => {
    const { backend } = await start();
    // entries() gives the index with the reference, so the rounds 0, 1 and 2 expect 1, 2 and 3
    // shares in total.
    for (const [presses, referenceNo] of ['VL1', 'VL1', 'VL2'].entries()) {
      await open(referenceNo);
      share();
      // Waits for each share to finish before the next report is opened, so that the rounds cannot
      // overlap.
      await waitFor(() => expect(sharePdf).toHaveBeenCalledTimes(presses + 1));
    }

    // For arrays toMatchObject compares the length as well: three shares, but exactly two
    // requests, because the second press on VL1 uses the PDF already fetched.
    expect(backend.requests(ShareReport).map(({ body }) => body)).toMatchObject([
      { referansNo: 'VL1', talepId: 1, talepEdenKimlikNo: '10000000146' },
      { referansNo: 'VL2', talepId: 2 },
    ]);
    expect(sharePdf).toHaveBeenLastCalledWith(
      expect.objectContaining({ fileName: 'Veltora Kredi Notu.pdf', base64: expect.stringMatching(/^JVBER/) }),
    );
  });

  it("is asked for under a company's tax number, and an empty one is explained", async () => {
    const { backend } = await start([], aCompanyMember({ reports: [FIRST] }));
    // The request itself is accepted and only the content is empty, so this is not the path of a
    // failed request.
    backend.answer(ShareReport, { ...accepted, pdfIcerik: '' });
    await open('VL1');
    share();

    expect(await screen.findByText('PDF Rapor Oluşturulmadı')).toBeOnTheScreen();
    expect(backend.requests(ShareReport)[0]?.body).toMatchObject({ talepEdenKimlikNo: '1234567890' });
    expect(sharePdf).not.toHaveBeenCalled();
  });
});

describe('the packages', () => {
  // The end date is written day first and lasts to the final second of that day.
  const owned = (packageName: string, endDate: string, productId: number, remainingCount: number) => ({
    packageName,
    endDate: `${endDate} 23:59:59`,
    products: [{ productId, remainingCount }],
  });

  it('names the one that ends first among those with uses left', async () => {
    const { backend } = await start();
    // Two packages end on 01/01/2030, but one has no uses left and the other is for product 11
    // instead of 9. Of the remaining two, the one of 15/02 ends before the one of 01/03, so its 2
    // uses are shown and not the 5.
    const packages = [
      owned('Mart', '01/03/2030', 9, 5),
      owned('Şubat', '15/02/2030', 9, 2),
      owned('Bitmiş', '01/01/2030', 9, 0),
      owned('Başkası İçin', '01/01/2030', 11, 4),
    ];
    backend.answer(Endpoints.Payment.MyPackages, { ...accepted, packages });
    await open('VL1');

    expect(await screen.findByText('2 Adet')).toBeOnTheScreen();
    // A member with a usable package is not offered others.
    expect(screen.queryByText('Veltora Kredi Notu Paketleri')).toBeNull();
  });

  it('offers those that hold a score to a member who has none', async () => {
    const { backend, store } = await start();
    // Lifts the hang set in start, so that the page learns that the member owns no package.
    backend.restore(Endpoints.Payment.MyPackages);
    const offer = (id: number, urunId: number) => ({
      id,
      paketAdi: `Paket ${id}`,
      paketFiyati: 10,
      urunList: [{ urunId }],
    });
    // Package 1 holds product 3 and package 2 holds product 9, so only the second may be offered.
    backend.answer(Endpoints.Packages.GetPackageInfo, { ...accepted, paketListesi: [offer(1, 3), offer(2, 9)] });
    await open('VL1');
    const card = await screen.findByTestId('credit_score_detail_text_packageCardTitle_2');
    expect(screen.queryByText('Paket 1')).toBeNull();
    fireEvent.press(card);

    // The choice travels through the store: the navigation below carries no parameters.
    expect(store.getState().packages.selectedPackage?.id).toBe(2);
    expect(navigate).toHaveBeenLastCalledWith('PackagePurchase');
  });
});

it('warns of a second score on one day, and then leads to the past reports', async () => {
  // Created today, so that the check for a report of the same day finds it and the warning
  // appears.
  const { backend } = await start([aReport({ requestId: 1, createdAt: new Date() })]);
  await open('VL1');
  await pressText('Kredi Notu Sorgula');
  await pressText('Kendi Adıma');
  await pressText('Son Raporu Görüntüle');

  await waitFor(() => expect(navigate).toHaveBeenLastCalledWith('PastReports', { urunTipi: 3 }));
  expect(backend.requests(SameDayControlRequest)[0]?.body).toMatchObject({ productId: 9 });
});

it('reports a score for someone else when its page opens', async () => {
  // Notes at the moment of the event whether the selection sheet still shows its choice. Looking
  // after the test has run would not tell which of the two came first.
  const isSheetShown = jest.fn(() => screen.queryByText('Diğer Kişi Adına') !== null);
  const event = jest.spyOn(EventHelpers, 'newReportForOthers').mockImplementation(() => void isSheetShown());
  await start();
  await open('VL1');
  await pressText('Kredi Notu Sorgula');
  fireEvent.press(await screen.findByText('Diğer Kişi Adına'));

  await waitFor(() => expect(navigate).toHaveBeenLastCalledWith('PurchaseForSomeoneElse', expect.anything()));
  expect(event.mock.calls).toEqual([['Bireysel', 'Diğer Kişi Veltora Kredi Notu']]);
  // The last look, taken during the event, must have found the sheet closed.
  expect(isSheetShown).toHaveLastReturnedWith(false);
});
