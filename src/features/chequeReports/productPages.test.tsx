/*
 * Tests the two product pages by driving the real navigator against a test backend: where their
 * buttons lead, what their tiles explain, and how the sheet of rules moves. The texts pressed are
 * the Turkish ones a member sees, so a change of wording breaks these tests too. The last test
 * leaves the pages aside and checks the hook that sorts a drawer's cheques.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';

import { responsiveHelpers } from '@/components/theme/responsiveHelpers';
import { navigate } from '@/navigation/navigationService';
import { getWindowSize } from '@/platform/windowSize/windowSize';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { Endpoints } from '@/services/endpoints';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { move, renderNavigator, shownParams } from '@test/renderNavigator';

import { useCheckDetailsDrawn } from './drawnCheques/useCheckDetailsDrawn';

type Page = 'CheckReportTutorial' | 'QRCodeCheckReportTutorial';

/**
 * Starts the app and goes to the page, as a member or as a guest; for a guest `isMember && …` is
 * false, and spreading it adds nothing. It waits for the heading of the report's content, so a
 * test begins only once the page is drawn.
 */
async function open(page: Page, isMember = true) {
  const backend = await connectBackend();
  await renderNavigator({ link: 'operations', ...(isMember && { loggedIn: { backend } }) });
  await move(() => navigate(page));
  await screen.findByText('Rapor İçeriği');
  return backend;
}

// Each row gives the page, the texts to press in order, the route that must follow and its params.
it.each<[Page, string[], string, object?]>([
  ['CheckReportTutorial', ['Çek Raporu Al', 'Kendi Adıma'], 'CheckReportPurchase', undefined],
  ['CheckReportTutorial', ['Çek Raporu Al', 'Diğer Firma veya Kişi Adına'], 'CheckReportPurchaseForOther', undefined],
  ['QRCodeCheckReportTutorial', ['Rapor Al'], 'QRCodeScanner', { transactionType: 'QR_REPORT_PURCHASE' }],
])('%s leads by %j to %s, without a same-day check', async (page, presses, route, params) => {
  // Spying again on a method already spied on gives back the same spy, so the calls of an earlier
  // row are cleared first.
  const purchaseButton = jest.spyOn(EventHelpers, 'purchaseButton').mockClear();
  const backend = await open(page);
  for (const text of presses) await pressText(text);
  await reach(route);

  // Comparing the whole list of calls also proves that the event was sent once and not twice. The
  // empty request list shows that no same-day check reached the backend on the way.
  expect(shownParams()).toEqual(params);
  expect(purchaseButton.mock.calls).toEqual([['Bireysel', expect.stringMatching(/Çek Raporu$/), 'Product Detail']]);
  expect(backend.requests(Endpoints.Report.SameDayControlRequest)).toEqual([]);
});

it.each<[Page, string, RegExp]>([
  ['CheckReportTutorial', 'Vadeli Çekler', /henüz vadesi gelmemiş/],
  ['QRCodeCheckReportTutorial', 'İflas Kararı Kontrolü', /kesinleşmiş iflas kararı/],
])('%s explains %p to a guest, and sends them to the login', async (page, tile, explanation) => {
  // The explanation has to be closed before the login button is pressed, as a guest would do.
  await open(page, false);
  await pressText(tile);
  expect(await screen.findByText(explanation)).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId(/_iconButton_close$/));
  await pressText('Giriş Yap');
  await reach('Login');
});

it('moves the rules by button and by swipe, and begins anew at the next opening', async () => {
  await open('QRCodeCheckReportTutorial', false);
  const shownRule = () => screen.getByTestId(/_text_header_title_title$/);
  // Imitates the scroll event of a list whose slides are 16 narrower than the window. In a window
  // 400 wide, 1.9 slides make 1.9 × 384 = 729.6.
  const swipeTo = (slide: number) =>
    fireEvent.scroll(screen.getByTestId(/_list_Checklist$/), {
      nativeEvent: { contentOffset: { x: slide * (responsiveHelpers(getWindowSize()).width - 16) } },
    });

  // The button moves to the second rule. A scroll event at 0.1, still close to the first, must not
  // throw it back, so the second title stays. At 1.9 the button reads 'Kapat', and pressing it
  // closes the sheet.
  await pressText('Hangi Çekler Kabul Edilmemeli?');
  await pressText('Sonraki');
  swipeTo(0.1);
  expect(shownRule()).toHaveTextContent(/Farklılık Varsa/);
  swipeTo(1.9);
  expect(screen.getByText('Kapat')).toBeOnTheScreen();
  await press('stepper_bottom_sheet_modal_btn_bottom_btn_next');
  await waitFor(() => expect(screen.queryByText('Kapat')).not.toBeOnTheScreen());

  // Opening again must show the first rule, not the one at which the sheet was closed.
  await pressText('Hangi Çekler Kabul Edilmemeli?');
  await screen.findByText('Sonraki');
  expect(shownRule()).toHaveTextContent(/İhtiyati Tedbir/);
});

it('cuts the yearly amounts to a period before it divides them by kind', () => {
  // The entries carry a type only, with no amounts or years.
  const drawerCheckSummaryList = ['V', 'X', 'OKG', 'OKG'].map(type => ({ type }));
  const { result } = renderHook(() => useCheckDetailsDrawn({ drawerCheckSummaryList }));
  // A function, so that each call reads the hook's current result and not the one from the first
  // render.
  const counts = () => [result.current.forwardDatedChecks.length, result.current.presentedChecks.length];

  // Before a period is chosen, one cheque counts as forward-dated and two as presented. The
  // two-year period empties the presented ones and leaves the forward-dated one.
  expect(counts()).toEqual([1, 2]);
  act(() => result.current.setSelectedPeriod('Son 2 Yıl'));
  expect(counts()).toEqual([1, 0]);
});
