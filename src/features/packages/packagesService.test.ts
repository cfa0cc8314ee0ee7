/*
 * Runs the package endpoints and the packages section together in a test store, to show what the
 * query cache holds and what the section keeps.
 */
import { CATALOGUE } from '@backend/world/catalogue';
import { aMember } from '@backend/world/members';
import { anOwnedPackage, spendPackageUse } from '@backend/world/packages';
import { connectBackend } from '@test/connectBackend';
import { createTestStore } from '@test/createTestStore';

import * as section from './packagesSection';
import { packagesService } from './packagesService';
import type { MyPackagesResponse } from './packageTypes';

const { getMyPackages } = packagesService.endpoints;

it('answers with the uses left now, and keeps the first reply of the session', async () => {
  const member = aMember({ packages: [anOwnedPackage('MINI', { left: { 3: 1 } })] });
  const store = createTestStore({ loggedIn: { backend: await connectBackend({ members: [member] }) } });
  // Without `forceRefetch` the second load would be answered from the cache and still show the use
  // that has been spent.
  const load = () => store.dispatch(getMyPackages.initiate(undefined, { forceRefetch: true })).unwrap();
  const usesLeft = (reply: MyPackagesResponse | null) => reply?.packages?.[0]?.products?.[0]?.usableCount;

  await load();
  // The member has one use of product 3 left: the first spending succeeds, the second finds none.
  expect([spendPackageUse(member, 'MINI', 3), spendPackageUse(member, 'MINI', 3)]).toEqual([true, false]);

  expect(usesLeft(await load())).toBe(0);
  // The section sets its copy only while it is null, so it still shows 1 where the fresh reply
  // shows 0.
  expect(usesLeft(store.getState().packages.myPackagesInfo)).toBe(1);
});

it('forgets a purchase at its end, but not the package that was bought', () => {
  const bought = CATALOGUE[0]!;
  // The order matters: both selections are made before the reset, which clears the picked id
  // alone.
  const store = createTestStore({
    actions: [
      section.setSelectedPackage(bought),
      section.setSelectedCommercialPackage(bought.id),
      section.setResetPackagePurchase(),
    ],
  });

  expect(store.getState().packages).toMatchObject({
    selectedPackage: bought,
    selectedCommercialPackage: null,
  });
});
