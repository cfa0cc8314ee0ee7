/*
 * Covers the catalogue hooks: how offers fold into groups, which title a detail page gets, and
 * which packages a guest or a member is shown. The first three tests work on offers built in
 * place, while the last sends a catalogue through a connected backend and waits for the reads.
 */
import { act, waitFor } from '@testing-library/react-native';

import { Endpoints } from '@/services/endpoints';
import { CATALOGUE } from '@backend/world/catalogue';
import { aMember } from '@backend/world/members';
import { anOwnedPackage } from '@backend/world/packages';
import { connectBackend } from '@test/connectBackend';
import { renderController } from '@test/renderScreen';

import { setSelectedIndividualPackageGroup } from '../packagesSection';
import type { SaleablePackage } from '../packageTypes';
import { useCommercialPackageDetail, useIndividualPackageGroupDetail } from './usePackageGroupDetail';
import { usePackageGrouping } from './usePackageGrouping';
import { usePackageList } from './usePackageList';

/**
 * Fills the other fields from the first catalogue entry, so a test names just those it depends on.
 * The id is in the name, which lets a title tell its package.
 */
const anOffer = (id: number, fields: Partial<SaleablePackage>): SaleablePackage => ({
  ...CATALOGUE[0]!,
  id,
  paketAdi: `Paket ${id}`,
  ...fields,
});

const groupsOf = (...offers: SaleablePackage[]) => renderController(() => usePackageGrouping(offers)).result.current;

it('orders and names the groups', () => {
  // The position becomes the id, so the empty code at position 2 ends up as single_package_2.
  // CEK_RAPOR occurs once and is titled after its package, yet keeps its group's prompt.
  const codes = ['NEW', 'CEK_RAPOR', '', 'RISK_RAPOR', 'NEW', 'RISK_RAPOR'];
  const groups = groupsOf(...codes.map((paketGrubu, id) => anOffer(id, { paketGrubu })));

  expect(groups.map(({ groupKey, groupTitle, selectText }) => [groupKey, groupTitle, selectText])).toEqual([
    ['RISK_RAPOR', 'Notlu Risk Raporu Paketleri', expect.stringMatching(/^Kredi, leasing/)],
    ['CEK_RAPOR', 'Paket 1', expect.stringMatching(/^Geçmiş 10 yıla/)],
    ['NEW', 'Grubu Olmayan Paketler', 'Aşağıdaki paketlerden birini seçin'],
    ['single_package_2', 'Paket 2', 'Aşağıdaki paketlerden birini seçin'],
  ]);
});

it("takes a group's price and products from its first cheapest package", () => {
  // Offers 1 and 2 tie at 200, and the products expected are those of the earlier one. The group
  // is still led by offer 0, although it costs the most.
  const offers = [300, 200, 200].map((paketFiyati, id) => ({ ...CATALOGUE[id]!, paketGrubu: 'KOSGEB', paketFiyati }));

  expect(groupsOf(...offers)).toMatchObject([
    { firstPackage: offers[0], cheapestPrice: 200, cheapestPackageProducts: offers[1]!.urunList },
  ]);
});

it('titles a detail page after the group chosen for it', () => {
  // A group of one package takes that package's name, hence "Paket 7". The commercial group is
  // never chosen, so its page falls back to the general title.
  const [group] = groupsOf(anOffer(7, {}));
  const { result, store } = renderController(() => [useIndividualPackageGroupDetail(), useCommercialPackageDetail()]);

  act(() => void store.dispatch(setSelectedIndividualPackageGroup(group!)));

  expect(result.current.map(detail => detail.getHeaderTitle())).toEqual(['Paket 7', 'Paket Seçimi']);
});

it.each([
  ['a guest', Endpoints.Packages.SaleablePackages, false, [2, 3]],
  ['a member', Endpoints.Packages.GetPackageInfo, true, [1, 2, 3]],
])('lists the commercial packages for %s', async (_, path, isMember, ids) => {
  const packages = [{ ...anOwnedPackage('PREMIUM'), packageType: '3' }];
  const backend = await connectBackend({ members: [aMember({ packages })] });
  // Each id doubles as the musteriTuru, so the expected ids show which customer kinds get through:
  // 1 is kept from guests.
  const commercial = [1, 2, 3].map(id => anOffer(id, { paketGosterimYeri: 'Y', musteriTuru: `${id}` }));
  backend.answer(path, { paketListesi: [anOffer(9, {}), ...commercial] });

  const { result } = renderController(usePackageList, { loggedIn: isMember ? { backend } : undefined });

  await waitFor(() => expect(result.current.commercialPackages.map(({ id }) => id)).toEqual(ids));
  // The owned packages are a read of their own and may arrive after the catalogue, so they need a
  // separate wait.
  await waitFor(() => expect(result.current.isKarmaLimitliPaketAvailable).toBe(isMember));
  expect(result.current.individualPackages).toMatchObject([{ id: 9 }]);
});
