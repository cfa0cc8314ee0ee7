/*
 * Runs the company report page against a test backend and checks what it shows and where its
 * buttons lead. Each test begins with start, which logs a company member in and renders nothing
 * yet; open then puts the page into that same render. Special answers for the report are set
 * before open, so that the first request already meets them. Navigation is watched through one
 * shared spy.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ShowPDFArea } from '@/features/reports/commercial/ShowPDFArea';
import * as navigationService from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { aCompanyMember } from '@backend/world/members';
import { aReport } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { press, pressText } from '@test/memberSteps';
import { renderScreen } from '@test/renderScreen';

import { CommercialRiskReportDetail } from './CommercialRiskReportDetail';

const { RequestDetail, PdfContent } = Endpoints.Report;
const NO_CREDIT = /ticari kredi bilgisi bulunmamaktadır/;
/**
 * The spy records the calls and still runs the real function.
 */
const navigate = jest.spyOn(navigationService, 'navigate');

async function start() {
  const reports = [aReport({ requestId: 1, productId: 3 })];
  const backend = await connectBackend({
    members: [aCompanyMember({ reports, followUp: { balance: 5, balanceAtStart: 9 } })],
  });
  const { store } = renderScreen(<></>, { loggedIn: { backend } });
  return { backend, store };
}

/**
 * Without an argument the params exist but their reference is undefined.
 */
const open = (referenceNo?: string) =>
  screen.rerender(
    <CommercialRiskReportDetail route={{ name: 'CommercialRiskReportDetail', params: { referenceNo } }} />,
  );

// The first test compares the whole list of calls, so calls left over from another test would
// break it.
beforeEach(() => navigate.mockClear());

it('leads to both views of the limits, and to the loans in follow-up by their button alone', async () => {
  await start();
  open('VL1');
  await pressText('Grup Limit / Borç Oranı');
  await pressText('Kurum/Limit Borç Oranı');
  // This presses the text and not the button. It must lead nowhere: a third call would make the
  // exact comparison below fail.
  await pressText(/^Takibe Alınmış Ticari/);
  expect(navigate.mock.calls).toEqual(
    ['group', 'institution'].map(viewType => [
      'FinancialCompassCommercial',
      { viewType, routeAuthKey: viewType, referenceNo: 'VL1' },
    ]),
  );

  fireEvent.press(screen.getByLabelText(/^Takibe Alınmış Ticari/));
  expect(navigate).toHaveBeenLastCalledWith('NonPerformingLoansDetail', expect.anything());
});

// The first row has no summary, so the notice stands in place of the compass. The second has a
// limit but an empty group debt, so the figures appear under the plain title, without a group card
// or the notice.
it.each([
  [undefined, NO_CREDIT, /Pusula/],
  [{ totalLimit: '5 TL', totalGroupD: '' }, 'Finansal Pusula', /Oranı|bulunmamaktadır/],
])('shows the rest of a report whose summary is %j', async (commercialLimitRiskSummaryBean, shown, not) => {
  const { backend } = await start();
  backend.answer(RequestDetail, { ...accepted, reportDetail: { riskReportBean: { commercialLimitRiskSummaryBean } } });
  open('VL1');

  expect(await screen.findByText(shown)).toBeOnTheScreen();
  expect(screen.getByText('Finansal Kontrol')).toBeOnTheScreen();
  expect(screen.queryByText(not)).toBeNull();
});

it('leads to the limits and the PDF of its own reference when the report came without one', async () => {
  const { backend } = await start();
  const riskReportBean = { commercialLimitRiskSummaryBean: { totalLimit: '5 TL' } };
  // The report has no referenceNo, so the 'VL1' expected below can come from the route alone. It
  // keeps its requestId, because useReportPdf asks for no PDF without one.
  backend.answer(RequestDetail, { ...accepted, reportDetail: { requestId: 1, riskReportBean } });
  open('VL1');
  await pressText('Finansal Pusula');
  expect(navigate).toHaveBeenLastCalledWith(
    'FinancialCompassCommercial',
    expect.objectContaining({ referenceNo: 'VL1' }),
  );

  await pressText('PDF Görüntüle');
  await waitFor(() => expect(navigate).toHaveBeenLastCalledWith('ShowPdf', expect.anything()));
});

// The number is how many report requests are expected: one for a reference that yields no report,
// none when there is no reference to ask with.
it.each([
  ['VL404', 1],
  [undefined, 0],
])('keeps its header and says nothing of credits without the report %p', async (referenceNo, requests) => {
  const { backend } = await start();
  open(referenceNo);

  expect(await screen.findByText(/şu anda görüntülenemiyor|geçmiş raporlarınızdan/)).toBeOnTheScreen();
  expect(screen.getByTestId(/btn_back$/)).toBeOnTheScreen();
  // A report that could not be read must not pass for one that lists no credit.
  expect(screen.queryByText(NO_CREDIT)).toBeNull();
  expect(backend.requests(RequestDetail)).toHaveLength(requests);
});

it('lets the pressed package head its group', async () => {
  const { store } = await start();
  open('VL1');
  await pressText(/^50 Adet/);

  expect(store.getState().packages.selectedCommercialPackageGroup?.firstPackage.paketAdi).toMatch(/^50 Adet/);
});

it('has a PDF area that holds its report, and asks anew at every press', async () => {
  const { backend, store } = await start();
  screen.rerender(<ShowPDFArea text="Ayrıntılar" referenceNo="VL1" />);
  await waitFor(() => expect(store.getState().creditScoreReport.report?.referenceNo).toBe('VL1'));
  // Lets pending updates settle before the button's identifier is read.
  await act(async () => {});
  const { testID } = screen.getByRole('button').props;
  await press(testID);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('ShowPdf', { pdfIcerik: expect.stringMatching(/^JVBER/) }));

  // The operation succeeds but the content is blank, which fetchPdf turns into undefined. The
  // error sheet can appear only if this press asked again, since a kept PDF would have opened once
  // more.
  backend.answer(PdfContent, { ...accepted, islemSonucu: '1', pdfIcerik: '' });
  await press(testID);
  expect(await screen.findByText('PDF Rapor Oluşturulmadı')).toBeOnTheScreen();
  expect(navigate).toHaveBeenCalledTimes(1);
});
