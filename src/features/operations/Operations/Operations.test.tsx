/*
 * Drives the operations tab through the navigator against a test backend, as a guest, a person and
 * a company. Tests with a member start in openTab, which can make an endpoint fail before the tab
 * first loads. `restore` later lifts the failure, and the number of recorded requests shows
 * whether a reload took place.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { setMyPackages } from '@/features/packages/ownedPackagesSection';
import { goBack, navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { CREDIT_SCORE, newestReport } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { move, renderNavigator, shownParams } from '@test/renderNavigator';

/**
 * SearchReport feeds the cards and their error banner, while ReportHistory is asked when the
 * past-reports entry is pressed.
 */
const { ReportHistory, SearchReport } = Endpoints.Report;
const FAILED = 'Beklenmedik bir hata oluştu.';
/**
 * The query returns an empty list when nothing matches, so the tests can assert that no card is
 * shown.
 */
const solutionCards = () => screen.queryAllByTestId(/commercialSolutionCardsCard_/);

async function openTab(member: Member, interfere?: (backend: Awaited<ReturnType<typeof connectBackend>>) => void) {
  const backend = await connectBackend({ members: [member] });
  // This has to run before the navigator renders, because the first load must already meet the
  // changed answer.
  interfere?.(backend);
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'operations' });
  await reach('Operations');
  return { backend, store };
}

it("shows a guest the products, asks for nothing, and forgets a former member's packages", async () => {
  const backend = await connectBackend();
  // The packages put into the store play the part of what a former member left behind, and the tab
  // must reset them for a guest.
  const { store } = await renderNavigator({ link: 'operations', actions: [setMyPackages({ packages: [] })] });
  await screen.findByText('Tümünü Gör (4)');

  expect(solutionCards()).toHaveLength(4);
  expect(screen.queryByText('Geçmiş Raporlar')).toBeNull();
  expect(backend.requests(SearchReport)).toEqual([]);
  expect(store.getState().ownedPackages.isPackagesExist).toBeUndefined();
  await press('operations_btn_veltoraCreditNote');
  await reach('CreditScoreTutorial');
});

it("opens a person's latest report from its card", async () => {
  const member = aMember();
  const { store } = await openTab(member);
  // Without this wait the press could come before the report is in the store, and the card would
  // open the tutorial.
  await waitFor(() => expect(store.getState().operation.veltoraCreditNote).toBeDefined());
  await press('operations_btn_veltoraCreditNote');
  await reach('CreditScoreDetail');
  expect(shownParams()).toEqual({ back: true, referenceNo: newestReport(member, CREDIT_SCORE)?.referenceNo });
});

it('tells of a refusal instead of offering reports that the member may own', async () => {
  // The refusal is an ordinary answer that carries an error code, and its own message is shown
  // instead of a general one.
  const { backend } = await openTab(aMember(), it =>
    it.answer(SearchReport, { hataKodu: 'X1', hataMesaji: 'Servis kapalı.' }),
  );
  await screen.findByText('Servis kapalı.');
  expect(screen.queryByText('Finansal Raporlar')).toBeNull();

  // The backend has to recover before the retry. The two requests counted below are the refused
  // one and the repeated one.
  backend.restore(SearchReport);
  await pressText('Tekrar Dene');
  await screen.findByText('Finansal Raporlar');
  await waitFor(() => expect(backend.requests(SearchReport)).toHaveLength(2));
});

it("loads a person's reports again when the banner is closed", async () => {
  // An answer with no content raises the banner as well.
  const { backend } = await openTab(aMember(), it => it.answer(SearchReport, {}));
  await press('operations_btn_infoButton');
  await waitFor(() => expect(backend.requests(SearchReport)).toHaveLength(2));
});

it("loads a company's reports again when the banner is closed, and on a return to the tab", async () => {
  const { backend } = await openTab(aCompanyMember(), it => it.fail(SearchReport, 420));
  await screen.findByText(FAILED);
  expect(solutionCards()).toEqual([]);

  // The backend still fails here, so the banner comes back and the second request proves the
  // reload.
  await press('operations_btn_infoButton');
  await screen.findByText(FAILED);
  expect(backend.requests(SearchReport)).toHaveLength(2);

  backend.restore(SearchReport);
  // Leaving for another screen and returning causes the third request without any press, and its
  // success also removes the old message.
  await move(() => navigate('CommercialSolution'));
  await move(goBack);
  await waitFor(() => expect(backend.requests(SearchReport)).toHaveLength(3));
  expect(solutionCards()).toHaveLength(5);
  expect(screen.queryByText(FAILED)).toBeNull();
});

it('says why the past reports do not open', async () => {
  const { backend } = await openTab(aMember(), it => it.fail(ReportHistory, 500));
  await press('operations_btn_pastReports');
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await pressText('Tamam');

  // Status 420 is told as a missing permission, unlike the general message for 500 above.
  backend.fail(ReportHistory, 420);
  await press('operations_btn_pastReports');
  await screen.findByText('Bu sayfayı görüntülemek için yetkiniz bulunmamaktadır.');
  await pressText('Tamam');

  // An error code inside an answer that arrived does not block the page, so the entry opens it.
  backend.answer(ReportHistory, { hataKodu: 'X1' });
  await press('operations_btn_pastReports');
  await reach('PastReports');
});
