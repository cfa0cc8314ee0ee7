/*
 * Drives the catalogue through a rendered navigator against a backend whose replies can be held
 * back, failed or replaced. The cases follow the path of a visitor: loading and failing, the cards
 * of a group, picking a package, then purchase or login. Most begin with openCatalogue, which
 * hands back the store so that a case can check what a press has left in it. The last two open a
 * detail page by its link instead, with and without a group selected beforehand.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted } from '@backend/envelope';
import { aCompanyMember, aMember } from '@backend/world/members';
import { anOwnedPackage } from '@backend/world/packages';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { offerOf } from '@test/purchase';
import { move, renderNavigator } from '@test/renderNavigator';

import { setSelectedCommercialPackageGroup } from '../packagesSection';

// The predicate is false for Packages and for names ending in PackageDetail or PackageGroupDetail,
// and true for the rest: CommercialPackageDetail gives false, PackagePurchase gives true.
jest.mock('@/navigation/routes', () =>
  jest.requireActual('@test/plainRoutes').plainWhere((name: string) => !/^Packages$|Package(Group)?Detail$/.test(name)),
);

const { GetPackageInfo, SaleablePackages } = Endpoints.Packages;
/**
 * Anchored only at the start, so it matches the whole two-sentence message of PackageList.
 */
const UNAVAILABLE = /^Şu anda abonelik paketlerine ulaşılamıyor/;
const BUY = 'commercial_package_detail_btn_purchaseButton';

/**
 * Without a tabIndex the param is undefined, and PackageList falls back to its individual tab.
 */
async function openCatalogue(options: Parameters<typeof renderNavigator>[0], tabIndex?: number) {
  const { store } = await renderNavigator(options);
  await move(() => navigate('Packages', { tabIndex }));
  return store;
}

it('tells a guest of no failure while the catalogue loads, and lets them try again after one', async () => {
  const backend = await connectBackend();
  // The reply has to be held before the page opens, or it could arrive before the pending state is
  // looked at.
  const release = backend.hang(SaleablePackages);
  await openCatalogue({}, 1);
  // Once the request is known to be out, the missing message is a fact about loading and not about
  // a page that has yet to start.
  await waitFor(() => expect(backend.requests(SaleablePackages)).toHaveLength(1));
  expect(screen.queryByText(UNAVAILABLE)).toBeNull();
  release();
  await screen.findByText('Çek Raporu Paketleri');
  // The first tree has to go, or its loaded texts could satisfy the searches made after the second
  // render.
  screen.unmount();

  backend.fail(SaleablePackages);
  await openCatalogue({});
  await screen.findByText(UNAVAILABLE);
  // Restored before the press, because the retry asks again at once.
  backend.restore(SaleablePackages);
  await pressText('Tekrar Dene');
  await screen.findByText('Klasik Paket');
});

it("asks for a member's catalogue at each visit, and keeps the last one when that fails", async () => {
  const backend = await connectBackend();
  await openCatalogue({ loggedIn: { backend } });
  await screen.findByText('Klasik Paket');
  await move(pressBackButton);

  backend.fail(GetPackageInfo);
  await move(() => navigate('Packages'));
  // One request for each visit makes two. Waiting for the second matters, as the old catalogue
  // could otherwise be found before the failing request was even sent.
  await waitFor(() => expect(backend.requests(GetPackageInfo)).toHaveLength(2));
  await screen.findByText('Klasik Paket');
});

it('explains an empty individual catalogue by a mixed-limit package, but not the commercial one', async () => {
  const packages = [{ ...anOwnedPackage('PREMIUM'), packageType: '3' }];
  const backend = await connectBackend({ members: [aMember({ packages })] });
  // The reply is a success with an empty list, so Catalogue gets past its check for a ready read
  // and has to explain the emptiness.
  backend.answer(GetPackageInfo, { ...accepted, paketListesi: [] });
  await openCatalogue({ loggedIn: { backend } });

  await screen.findByText(/^Sahip olduğunuz paket/);
  await pressText('Ticari');
  // Needs no wait: both tabs draw on the same read, so changing the tab starts from an answer that
  // is already there.
  expect(screen.getByText(UNAVAILABLE)).toBeOnTheScreen();
  expect(screen.getByText('Tekrar Dene')).toBeOnTheScreen();
});

// Each row has the tab, the title of the group and the package whose gift the card should name. In
// both rows the card takes its price from one package and its duration from the other: 200 TL
// comes from 'cheapest', 12 months from 'first'. Only the source of the gift differs between the
// tabs.
it.each([
  [0, 'Düzenli Notlu Risk Raporu Paketleri', 'first'],
  [1, 'Notlu Risk Raporu Paketleri', 'cheapest'],
])("lists one package's gift on the card of a group (tab %i)", async (tabIndex, title, giver) => {
  const backend = await connectBackend();
  const base = offerOf(tabIndex ? 'RISK_RAPOR_10' : 'DUZENLI_RISK_4');
  // The id serves as the duration too, so 12 and 6 tell the packages apart in both respects.
  const giving = (name: string, id: number, paketFiyati: number) => ({
    ...base,
    id,
    paketFiyati,
    paketSuresi: id,
    urunList: [{ ...base.urunList![0]!, urunGosterimAdi: name, ucretsiz: true }],
  });
  backend.answer(SaleablePackages, { paketListesi: [giving('first', 12, 300), giving('cheapest', 6, 200)] });
  await openCatalogue({}, tabIndex);

  for (const text of [title, new RegExp(`^${giver}`), '200 TL', '12 Aylık']) await screen.findByText(text);
});

it('shows a dash where the server has left out how long a package lasts or how much it holds', async () => {
  const backend = await connectBackend();
  // The product carries no amount and the package a null duration, the two gaps that the card has
  // to fill with a dash.
  const urunList = [{ urunId: 3, urunTipi: 'ADET' }];
  backend.answer(SaleablePackages, { paketListesi: [{ ...offerOf('RISK_RAPOR_10'), paketSuresi: null, urunList }] });
  await openCatalogue({}, 1);

  await screen.findByText('- Aylık');
  // A missing value put straight into a template would be printed as one of these words.
  expect(screen.queryAllByText(/undefined|null/)).toEqual([]);
});

it('leads a company from a single package straight to its purchase, whatever tab was asked for', async () => {
  const backend = await connectBackend({ members: [aCompanyMember()] });
  backend.answer(GetPackageInfo, { paketListesi: [offerOf('MINI'), offerOf('CEK_RAPOR_50')] });
  // Tab 0 is the individual one. A company gets the commercial half regardless, so the request for
  // that tab must have no effect.
  const store = await openCatalogue({ loggedIn: { backend } }, 0);

  await screen.findByText('50 Adet Çek Raporu');
  expect(screen.queryAllByRole('tab')).toEqual([]);
  await pressText('50 Adet Çek Raporu');
  await reach('PackagePurchase');
  expect(store.getState().packages.selectedPackage?.paketKodu).toBe('CEK_RAPOR_50');
});

it('lets a company buy what it has picked in a group, and forgets the pick with the page', async () => {
  const backend = await connectBackend({ members: [aCompanyMember()] });
  const store = await openCatalogue({ loggedIn: { backend } });
  await pressText('Çek Raporu Paketleri');
  await screen.findByText('Birim fiyatı: 78 TL');
  // Nothing is picked yet, so there is nothing to buy.
  expect(screen.getByTestId(BUY)).toBeDisabled();

  await pressText('50 Adet Çek Raporu');
  await press(BUY);
  await reach('PackagePurchase');
  expect(store.getState().packages.selectedPackage?.paketKodu).toBe('CEK_RAPOR_50');
  // This purchase must be reached without a KrsQuery request having been sent on the way.
  expect(backend.requests(Endpoints.Payment.KrsQuery)).toEqual([]);

  await move(() => navigate('Packages'));
  await pressText('Çek Raporu Paketleri');
  // The same group is opened afresh. An enabled button here would mean that the earlier pick had
  // outlived its page.
  expect(await screen.findByTestId(BUY)).toBeDisabled();
});

it('sends a guest from a commercial group to the login, and remembers the page', async () => {
  await connectBackend();
  const store = await openCatalogue({}, 1);
  await pressText('Çek Raporu Paketleri');
  await pressText('Giriş Yap');

  await reach('Login');
  // The group's page is what has to be remembered, not the catalogue from which it was opened.
  expect(store.getState().redirectScreen.redirectScreenName).toBe('CommercialPackageDetail');
});

it('shows a member their own packages and prices in a group that they chose as a guest', async () => {
  const backend = await connectBackend({ members: [aCompanyMember()] });
  const offer = offerOf('CEK_RAPOR_10');
  const another = offerOf('CEK_RAPOR_50');
  // Has an id that the member's own catalogue lacks, so it must disappear once that catalogue is
  // in.
  const ofGuests = { ...offer, id: 1, paketAdi: 'Misafir Paketi' };
  // The member's reply changes the price of one package in the selected group and adds a second
  // one. The page therefore has to show 777 TL and the added package, neither of which the stored
  // group contains.
  backend.answer(GetPackageInfo, { paketListesi: [{ ...offer, paketFiyati: 777 }, another] });
  const group = { groupKey: 'CEK_RAPOR', groupTitle: '', selectText: '', allProducts: [], cheapestPrice: 0 };
  const actions = [setSelectedCommercialPackageGroup({ ...group, packages: [offer, ofGuests], firstPackage: offer })];
  await renderNavigator({ link: 'commercial-package', loggedIn: { backend }, actions });

  await screen.findByText('777 TL');
  expect(screen.getByText(another.paketAdi)).toBeOnTheScreen();
  expect(screen.queryByText(ofGuests.paketAdi)).toBeNull();
});

// No actions are passed, so the detail pages open without a selected package or group and must
// offer a way on.
it.each(['individual-package', 'individual-package-group', 'commercial-package'])(
  'leads from %s to the packages, when a link has opened it with nothing selected',
  async link => {
    await renderNavigator({ link, loggedIn: { backend: await connectBackend() } });
    await pressText('Paketleri İncele');
    await reach('Packages');
  },
);
