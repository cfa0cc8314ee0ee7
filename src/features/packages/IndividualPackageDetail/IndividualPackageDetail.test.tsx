/*
 * Tests the detail screen of one selected package, from the terms it shows to what a press on the
 * buy button does. The member's own package list decides price and saleability, and a credit
 * history query precedes the purchase. Each test prepares the backend's answers, opens the screen
 * through the navigator with a package already selected, and then checks texts, requests, routes
 * or reported events.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { showToast } from '@/components/Toast/showToast';
import { getCurrentScreen, navigate } from '@/navigation/navigationService';
import { engagement } from '@/platform/engagement/engagement';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { offerOf } from '@test/purchase';
import { move, renderNavigator } from '@test/renderNavigator';

import { onOwnTerms } from '../catalogue/useSelectedOffer';
import { setSelectedPackage } from '../packagesSection';
import type { SaleablePackage } from '../packageTypes';

jest.mock('@/components/Toast/showToast');
jest.mock('@/navigation/routes', () =>
  jest.requireActual('@test/plainRoutes').plainWhere((name: string) => name !== 'IndividualPackageDetail'),
);

const { GetPackageInfo } = Endpoints.Packages;
const { KrsQuery } = Endpoints.Payment;
const BUY = 'individual_package_detail_btn_purchaseButton';

const mini = offerOf('MINI');

/**
 * Answers must be prepared before the navigator renders, or the first requests would get the
 * default ones.
 */
async function openDetail(offer: SaleablePackage, prepare?: (backend: Backend) => unknown) {
  const backend = await connectBackend();
  prepare?.(backend);
  const { store } = await renderNavigator({ loggedIn: { backend }, actions: [setSelectedPackage(offer)] });
  await move(() => navigate('IndividualPackageDetail'));
  // Returns only once the own list has been asked for and the login has stopped loading, so that a
  // test's presses don't meet a half-loaded screen.
  await waitFor(() => expect(backend.requests(GetPackageInfo)).toHaveLength(1));
  await waitFor(() => expect(store.getState().auth.isLoading).toBeFalsy());
  await move(() => {});
  return backend;
}

// An explicit false from the own list wins over the selected package's true, whereas a missing
// flag leaves the true in place.
it.each([
  ['has changed the flag', { ilkRaporUretimiZorunlu: false }, false],
  ['lacks the flag', { ilkRaporUretimiZorunlu: undefined }, true],
])('asks for the day of the first report when the own list %s: %s', (_, fields, isAsked) => {
  const selected = { ...mini, ilkRaporUretimiZorunlu: true };
  // The round trip through JSON drops keys that are undefined, so the second case truly lacks the
  // flag, as a server reply would.
  const own = JSON.parse(JSON.stringify({ ...mini, paketFiyati: 1, ...fields }));
  expect(onOwnTerms(selected, [own])).toEqual({ ...mini, paketFiyati: 1, ilkRaporUretimiZorunlu: isAsked });
});

it("shows the member's own price and validity for a package that they chose as a guest", async () => {
  // The own terms differ from the selected package in each figure checked below: 1250.5 must read
  // '1.250,5 TL', and 2 with 'YILLIK' must read '2  Yıl'.
  const own = { ...mini, paketFiyati: 1250.5, paketSuresi: 2, paketSurePeriyod: 'YILLIK', populerGosterim: true };
  const backend = await openDetail(mini, ({ answer }) => answer(GetPackageInfo, { paketListesi: [own] }));

  for (const text of ['1.250,5 TL', '2  Yıl', 'Popüler', /^Mini paket ile/]) await screen.findByText(text);
  expect(backend.requests(GetPackageInfo)).toHaveLength(1);
});

// A reply that is accepted but has no list counts as unread, like a refusal. An empty list is a
// different matter: it is an answer, and the test after this one covers it.
it.each([
  ['refused', refused('E402', 'Sorgu yapılamadı.'), 'Sorgu yapılamadı.'],
  ['without its list', accepted, /^Bilgiler şu anda/],
])('names no price, and sells nothing, while the own list is %s', async (_, reply, message) => {
  const backend = await openDetail(mini, ({ answer }) => answer(GetPackageInfo, reply));
  await screen.findByText(message);
  expect(screen.queryByText('289 TL')).toBeNull();
  expect(screen.getByTestId(BUY)).toBeDisabled();

  // With the usual answer back, a retry alone must bring the price and enable the button, without
  // reopening the screen.
  backend.restore(GetPackageInfo);
  await pressText('Tekrar Dene');
  await screen.findByText('289 TL');
  expect(screen.getByTestId(BUY)).toBeEnabled();
});

it.each([
  ['lacks', [offerOf('KLASIK')]],
  ['is too empty for', []],
])('does not sell a package that the own list %s', async (_, paketListesi) => {
  // The button can be pressed here, because the list was read. The refusal comes only on the
  // press, and before any credit history is queried.
  const backend = await openDetail(mini, ({ answer }) => answer(GetPackageInfo, { ...accepted, paketListesi }));
  await press(BUY);

  await screen.findByText('Bu paket için satın alım işlemi yapamazsınız.');
  expect(backend.requests(KrsQuery)).toEqual([]);
});

it('asks for the credit history at every press, and heeds it for the advisor alone', async () => {
  // The same answer that makes the advisor package show a warning must let this package go
  // straight to the purchase.
  const backend = await openDetail(mini, ({ answer }) => answer(KrsQuery, { ...accepted, consultingExists: true }));
  // The second round comes back from the purchase screen. A count of 2 shows that the first answer
  // was not reused.
  for (const count of [1, 2]) {
    await move(() => navigate('IndividualPackageDetail'));
    await press(BUY);
    await reach('PackagePurchase');
    expect(backend.requests(KrsQuery)).toHaveLength(count);
  }
  expect(backend.requests(KrsQuery)[0]?.body).toMatchObject({ packageCode: 'MINI' });
});

// Both ways out of the warning report the first two codes; continuing to the purchase adds one
// more 'tuywu'.
it.each([
  ['Satın Almaya Devam Et', 'PackagePurchase', ['vyoag', 'tuywu', 'tuywu']],
  ['Revurazo Rud', 'FinancialFitTutorial', ['vyoag', 'tuywu']],
])('warns a member without a credit history of the advisor: %s', async (button, route, codes) => {
  // The event log may already hold entries from earlier tests, so only those after this count are
  // compared. The comparison also checks the number of events, so an extra one fails the test.
  const eventsBefore = engagement.recentEvents().length;
  await openDetail(offerOf('NOT_DANISMANI'), ({ answer }) => answer(KrsQuery, { ...accepted, consultingExists: true }));
  await press(BUY);
  await pressText(button);

  await reach(route);
  expect(engagement.recentEvents().slice(eventsBefore)).toMatchObject(
    codes.map(code => ({ event: { code, ea: 'Bireysel', eb: 'Not Danışmanı', ee: 'Package' } })),
  );
});

it('stays, and says why, when the credit history cannot be asked for', async () => {
  await openDetail(mini, ({ answer }) => answer(KrsQuery, refused('E402', 'Sorgu yapılamadı.')));
  await press(BUY);

  // The message goes to the mocked toast, so it is checked as a call rather than as text on the
  // screen.
  await waitFor(() => expect(showToast).toHaveBeenCalledWith({ type: 'error', text1: 'Sorgu yapılamadı.' }));
  expect(getCurrentScreen()).toBe('IndividualPackageDetail');
});
