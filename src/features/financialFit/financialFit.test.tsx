/*
 * Drives the product page, the sample page and the tips through a rendered navigator, and checks
 * the requests sent and the screens reached. `openAsMember` logs a member in against a test
 * backend and provides the served content itself. `openAsGuest` provides none, so a guest test
 * that needs other than the built-in content must set it before the page is rendered.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigate, goBack } from '@/navigation/navigationService';
import { engagement } from '@/platform/engagement/engagement';
import { getWindowSize } from '@/platform/windowSize/windowSize';
import { provideBuiltInContent } from '@/services/content/currentContent';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { contentWith, SERVED_CONTENT } from '@backend/world/content';
import { aFitReport } from '@backend/world/fitReports';
import { aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { addressOpener } from '@test/platform/addressOpener/addressOpener';
import { renderNavigator, move, shownParams, openRoutes } from '@test/renderNavigator';
import { settled } from '@test/settled';

const REQUEST = Endpoints.Discover.RequestCheckService;
const SAMPLE_BUY = 'financial_fit_tutorial_with_a_i_btn_buy';

/**
 * Returns only once the page's request has gone out and the store has settled, so that a press in
 * a test does not run ahead of the data it depends on.
 */
async function openAsMember(member = aMember()) {
  provideBuiltInContent(SERVED_CONTENT);
  const backend = await connectBackend({ members: [member] });
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'campaigns' });
  const settle = () => settled(store);
  await move(() => navigate('FinancialFitTutorial'));
  await waitFor(() => expect(backend.requests(Endpoints.Dashboard.FinancialFit)).toHaveLength(1));
  await settle();
  // The check and the order go to one endpoint and differ in a flag, so the requests are told
  // apart by it. A body without the flag would read as an order.
  const sent = () => backend.requests(REQUEST).map(({ body }) => (body?.sadeceTalepKontroluYap ? 'check' : 'order'));
  return { backend, sent, settle };
}

/**
 * Hands back the store for a test that has to look at the state behind the screens.
 */
async function openAsGuest() {
  const { store } = await renderNavigator({ link: 'campaigns' });
  await move(() => navigate('FinancialFitTutorial'));
  await screen.findByText('Ulvenar');
  return store;
}

// The first press sends a check, and the order follows by itself. The second check finds the
// report of the first, so its order waits for the button in the sheet and is then sent without a
// third check.
it('checks, orders once, and orders another on the same day only when told to', async () => {
  const { backend, sent } = await openAsMember();
  await pressText('Satın Al');
  await pressText('Geri Dön');
  expect(sent()).toEqual(['check', 'order']);
  expect(backend.requests(REQUEST)[0]?.body).toMatchObject({ urunId: '48' });

  await move(() => navigate('FinancialFitTutorialWithAI'));
  await press(SAMPLE_BUY);
  await pressText('Yeni Rapor Al');
  await screen.findByText('Çok Yakında!');
  expect(sent()).toEqual(['check', 'order', 'check', 'order']);
});

// The reply is held back so that the page can be left between the check and its answer. Waiting
// for the check before going back proves that it was under way, and settling after the reply gives
// a late order the time to show up. The first test orders with the same kind of member, so it is
// the leaving that stops the order here.
it('orders nothing for a page that was left while its check ran', async () => {
  const { backend, sent, settle } = await openAsMember();
  await pressText('İncele');
  const reply = backend.hang(REQUEST);
  const buy = await screen.findByTestId(SAMPLE_BUY);
  await move(() => fireEvent.press(buy));
  await waitFor(() => expect(sent()).toEqual(['check']));
  await move(goBack);
  reply();
  await settle();
  expect(sent()).toEqual(['check']);
  await reach('FinancialFitTutorial');
});

// The refusal carries the code of a report in progress. The sheet then has no link to a latest
// report, and its button closes it without ordering, so the check stays the only request.
it('only tells of a report that is under way', async () => {
  const { backend, sent } = await openAsMember();
  backend.answer(REQUEST, { ...accepted, islemSonuc: '0', messageList: [{ hataKodu: 'YZE040' }] });
  await pressText('Satın Al');
  await screen.findByText(/^Şu anda oluşturulan/);
  expect(screen.queryByText('Son Raporu Görüntüle')).toBeNull();
  await pressText('Tamam');
  expect(sent()).toEqual(['check']);
});

// A member without finances has no score to report on. After the retry the product page must be
// the only open route, with no result page left under it.
it('says that there is no score to go by, and starts again on the product page', async () => {
  await openAsMember(aMember({ finances: {} }));
  await pressText('Satın Al');
  await screen.findByText(/belirsiz durumda/);
  await pressText('Tekrar Dene');
  expect(openRoutes()).toEqual(['FinancialFitTutorial']);
});

// The type is written as a number and not through `FINANCIAL_FIT_TAB`, so a change to that
// constant fails here.
it('shows the history instead of the sample to a member who has reports', async () => {
  await openAsMember(aMember({ fitReports: [aFitReport()] }));
  await pressText('İncele');
  await reach('PastReports');
  expect(shownParams()).toEqual({ urunTipi: 5 });
});

// The served content is needed for the buy button to be there at all. What is remembered for after
// the login is the sample page, although the press was on the product page.
it("counts a guest's press, and remembers the sample for after the login", async () => {
  provideBuiltInContent(SERVED_CONTENT);
  const sendEvent = jest.spyOn(engagement, 'sendEvent');
  const store = await openAsGuest();
  await pressText('Satın Al');
  await reach('Login');
  expect(JSON.stringify(store.getState())).toContain('"redirectScreenName":"FinancialFitTutorialWithAI"');
  // The filter lets three codes through and only two are expected, so the test also fails if this
  // press sends `vyoag`.
  const events = sendEvent.mock.calls.flat().filter(({ code }) => ['vyoag', 'tuywu', 'yrqjl'].includes(code));
  expect(events).toEqual([{ code: 'tuywu', ea: 'Bireysel', eb: 'VKS', ee: 'Product Detail' }, { code: 'yrqjl' }]);
});

// No content is provided before the page opens, which leaves the built-in one in place. The
// pattern ends right after one digit, so it counts the suggestions and not elements whose IDs run
// on.
it('sells nothing with the built-in content, and shows three of its six suggestions at first', async () => {
  const suggestions = () => screen.getAllByTestId(/advice_list_content_\d$/);
  await openAsGuest();
  expect(screen.queryByText('Satın Al')).toBeNull();
  expect(screen.getByText('6 öneri bulunuyor')).toBeVisible();
  expect(suggestions()).toHaveLength(3);
  await pressText('Daha Fazla Göster');
  expect(suggestions()).toHaveLength(6);
  expect(screen.getByText('Daha Az Göster')).toBeVisible();
});

// The telephone address shows that a scheme other than the web's is refused before the opener is
// called. The mock is cleared once the page is open, so that only the press is counted.
it.each([
  ['https://a.example/x', 1],
  ['tel:0900', 0],
])("opens the advisor's address %s %i times", async (address, times) => {
  provideBuiltInContent(contentWith({ 'financialfit.mynoteadvisorinformationlink': { tr: address } }));
  await openAsGuest();
  jest.mocked(addressOpener.open).mockClear();
  await pressText('Detaylı Bilgi');
  expect(addressOpener.open).toHaveBeenCalledTimes(times);
});

// The scroll is fired by hand with an offset of three widths, which `TipPages` turns into page 3.
// The closing label shows only if that is the last page, so the test relies on there being no more
// than four tips.
it('follows the tip that is seen, and closes on the last', async () => {
  await openAsGuest();
  await press('financial_fit_tutorial_btn_financial_fit_tutorial_modal_button');
  const pages = await screen.findByTestId('financial_fit_tutorial_list_tips');
  fireEvent.scroll(pages, { nativeEvent: { contentOffset: { x: 3 * getWindowSize().width } } });
  await pressText('Kapat');
  await waitFor(() => expect(screen.queryByText('Ödemelerinizi zamanında yapın')).toBeNull());
});
