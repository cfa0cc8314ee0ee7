/*
 * Runs the two product pages of the risk report, a person's and a company's, against a simulated
 * backend. Both pages go through the same steps: the main button, the sheet that asks for whom the
 * report is, and the page that follows. The tests watch the navigation service instead of drawing
 * the next page, except where a real navigator is needed to cover one page with another.
 */
import { setTimeout as sleep } from 'node:timers/promises';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import * as navigationService from '@/navigation/navigationService';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { aCompanyMember } from '@backend/world/members';
import { aReport } from '@backend/world/reports';
import { connectBackend } from '@test/connectBackend';
import { pressText } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';
import { renderScreen } from '@test/renderScreen';
import { settle } from '@test/settled';

import { CommercialRiskReportTutorial } from './CommercialRiskReportTutorial/CommercialRiskReportTutorial';
import { RiskReportTutorial } from './RiskReportTutorial/RiskReportTutorial';

const PAGES = { person: <RiskReportTutorial />, company: <CommercialRiskReportTutorial /> };
const PAYMENT = ['CreditScorePaymentMethod', { screenVariant: 'riskReport', routeAuthKey: 'self-risk' }];
const HISTORY = ['PastReports', { urunTipi: 1 }];
/**
 * One spy serves the whole file, so its calls have to be emptied before each test: the tests
 * compare the full list of calls.
 */
const navigate = jest.spyOn(navigationService, 'navigate');

/**
 * Leaves the page with the choice sheet asked for. The backend is returned so that a test can set
 * the next answer before it presses a choice.
 */
async function startPurchase(page: keyof typeof PAGES) {
  const backend = await connectBackend();
  renderScreen(PAGES[page], { loggedIn: { backend } });
  await pressText('Rapor Al');
  return backend;
}

beforeEach(() => jest.clearAllMocks());

it.each([
  ['person', [['RiskReportTutorial']]],
  ['company', []],
] as const)("brings a guest of the %s's page back after the login: %j", async (page, returns) => {
  const afterLogin = jest.spyOn(navigationService, 'handleIsAuthNavigation');
  renderScreen(PAGES[page]);
  await pressText('Giriş Yap');

  expect(afterLogin.mock.calls).toEqual(returns);
});

// Only the boolean true counts as a report made today: the text 'true' leads to the payment, just
// as false does.
it.each([
  ['person', true, HISTORY],
  ['person', 'true', PAYMENT],
  ['company', true, HISTORY],
  ['company', false, PAYMENT],
] as const)("on the %s's page the same-day answer %p leads to %j", async (page, reportGeneratedToday, destination) => {
  const backend = await startPurchase(page);
  backend.answer(Endpoints.Report.SameDayControlRequest, { ...accepted, reportGeneratedToday });
  await pressText('Kendi Adıma');
  // On the way to the history a second sheet comes between, and its button has to be pressed
  // first.
  if (destination === HISTORY) await pressText('Son Raporu Görüntüle');

  await waitFor(() => expect(navigate.mock.calls).toEqual([destination]));
  expect(screen.queryByText('Kendi Adıma')).toBeNull();
});

it('warns a company of nothing over a page that has come meanwhile', async () => {
  const reports = [aReport({ requestId: 1, productId: 3, createdAt: new Date() })];
  const backend = await connectBackend({ members: [aCompanyMember({ reports })] });
  const { store } = await renderNavigator({ link: 'commercial-risk-report-tutorial', loggedIn: { backend } });
  // The answer is held back until release() is called, which leaves time to push another page over
  // the one that asked.
  const release = backend.hang(Endpoints.Report.SameDayControlRequest);
  await pressText('Rapor Al');
  const button = await screen.findByText('Kendi Adıma');
  await act(async () => {
    fireEvent.press(button);
  });
  await move(() => navigationService.push('CommercialSolution'));
  release();
  await settle(store);
  // A sheet takes a moment to open.
  await act(() => sleep(150));

  // Looked for only after the wait, since a sheet still on its way would be missed and the test
  // would pass for nothing.
  expect(screen.queryByText('Son Raporu Görüntüle')).toBeNull();
});

// The analytics label differs by page, while the destination and the category 'Bireysel' are the
// same for both.
it.each([
  ['person', 'Diğer Kişi Adına', 'Diğer Kişi Risk Raporu'],
  ['company', 'Diğer Firma veya Kişi Adına', 'Başka Firma/Kişi Adına Ticari Risk Raporu'],
] as const)("the %s's page sells a report about somebody else", async (page, button, label) => {
  const event = jest.spyOn(EventHelpers, 'newReportForOthers');
  await startPurchase(page);
  await pressText(button);

  await waitFor(() => expect(navigate).toHaveBeenCalledWith('PurchaseForSomeoneElse', { screenVariant: 'riskReport' }));
  expect(event.mock.calls).toEqual([['Bireysel', label]]);
});
