/*
 * Checks the owned packages page against a simulated backend, from the wording of a single card up
 * to navigation between screens. The two table tests call the describe functions directly; the
 * others sign a member in through openMyPackages and then act on the rendered page by its visible
 * Turkish texts and ids.
 */
import { screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { anOwnedPackage } from '@backend/world/packages';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach } from '@test/memberSteps';
import { move, renderNavigator, shownParams } from '@test/renderNavigator';

import { describeEnd, describeUses } from './describeOwned';

// The predicate is false for MyPackages alone, which singles it out from the other routes as the
// screen under test.
jest.mock('@/navigation/routes', () =>
  jest.requireActual('@test/plainRoutes').plainWhere((name: string) => name !== 'MyPackages'),
);

const { MyPackages } = Endpoints.Payment;
const FAILED = 'Paketler alınırken bir hata oluştu.';

async function openMyPackages(member: Member, { tabIndex = 0, fails = false } = {}) {
  const backend = await connectBackend({ members: [member] });
  // The failure has to be set before the navigator renders, so that the page's very first read
  // already meets it.
  if (fails) backend.fail(MyPackages);
  await renderNavigator({ loggedIn: { backend } });
  await move(() => navigate('MyPackages', { tabIndex }));
  return backend;
}

// Days run from 3 February 15:00 to midnight at the start of the end date, with fractions cut
// towards zero. For 03/03 that is 27 days and 9 hours, so 27; for 04/03 it is more than a month,
// so the date is shown. Midnight of 03/02 lies 15 hours back, which still cuts to 0, whereas 02/02
// lies 39 hours back and gives -1.
it.each([
  ['04/03/2027 23:59:59', '04/03/2027 23:59:59'],
  ['03/03/2027 23:59:59', '27 gün kaldı.'],
  ['23/02/2027', '19 gün kaldı.'],
  ['04/02/2027 23:59:59', '0 gün kaldı.'],
  ['03/02/2027 23:59:59', '0 gün kaldı.'],
  ['02/02/2027 23:59:59', '02/02/2027 23:59:59'],
  ['', '-'],
])('tells the end "%s" on the afternoon of 3 February', (endDate, text) => {
  expect(describeEnd(endDate, new Date(2027, 1, 3, 15)).text).toBe(text);
});

// A count of 0 is shown as 0 and only a missing one becomes a dash. A total of 0 marks a service,
// whatever usableCount says.
it.each([
  [{ usableCount: 0, totalCount: 6 }, '0/6'],
  [{ totalCount: 6 }, '-/6'],
  [{ usableCount: 1, totalCount: 0 }, 'Aktif'],
])('tells the uses left by %j', (counts, text) => {
  expect(describeUses({ productId: 3, productName: '', ...counts })).toBe(text);
});

it("counts a person's packages by kind, and leads from an empty tab to that half of the catalogue", async () => {
  // This user type belongs to neither kind, so the package must be left out of both counts: 1 and
  // 0, not 2 or 1.
  const stray = { ...anOwnedPackage('MINI'), userType: 'X' as never };
  await openMyPackages(aMember({ packages: [anOwnedPackage('KLASIK', { left: { 3: 4 } }), stray] }));

  for (const text of ['Bireysel (1)', '4/6', 'Aktif']) await screen.findByText(text);
  await pressText('Ticari (0)');
  await pressText('Ticari Paketleri İncele');
  await reach('Packages');
  expect(shownParams()).toEqual({ tabIndex: 1 });
});

it('shows a company its own kind, whatever tab was asked for', async () => {
  await openMyPackages(aCompanyMember({ packages: [anOwnedPackage('MINI'), anOwnedPackage('CEK_RAPOR_10')] }));

  await screen.findByText('10 Adet Çek Raporu');
  expect(screen.queryByText(/Mini Paket|Bireysel/)).toBeNull();
});

it('never takes a failure for owning nothing, and keeps the last list through a later one', async () => {
  const backend = await openMyPackages(aMember({ packages: [anOwnedPackage('MINI')] }), { fails: true });
  await screen.findByText(FAILED);
  // With no answer yet, neither the empty text, nor a zero count, nor the browse button may
  // appear.
  expect(screen.queryByText(/bulunmuyor|\(0\)|İncele/)).toBeNull();

  backend.restore(MyPackages);
  await pressText('Tekrar Dene');
  await screen.findByText('Mini Paket');

  backend.fail(MyPackages);
  // Leaving the page and coming back makes it read again, this time into the failure.
  await move(() => navigate('Packages'));
  await move(() => navigate('MyPackages'));
  await screen.findByText(FAILED);
  expect(screen.getByText('Mini Paket')).toBeOnTheScreen();
});

it('opens the report settings only for a package of regular reports', async () => {
  const [plain, regular] = [anOwnedPackage('MINI'), anOwnedPackage('DUZENLI_RISK_4')];
  await openMyPackages(aMember({ packages: [plain, regular] }));

  // The button ids carry the package id, which tells the two cards' otherwise identical buttons
  // apart.
  await press(`my-packages-products-package-button-${plain.id}`);
  await pressText('Düzenli Rapor Ayarları');
  await screen.findByText('Paketinizde tanımlı periyodik ürün bulunmamaktadır');
  await pressText('Tamam');

  await press(`my-packages-products-package-button-${regular.id}`);
  await pressText('Düzenli Rapor Ayarları');
  await reach('RegularReportSettings');
  expect(shownParams()).toEqual({ packageSalesId: regular.packageSaleId });
});
