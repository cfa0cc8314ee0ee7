/*
 * Feeds actions straight to the reducer, with no store, and checks which packages it keeps, in
 * what order, and what it says of owning any.
 */
import type { Action } from '@reduxjs/toolkit';

import { anOwnedPackage } from '@backend/world/packages';

import { ownedPackagesReducer, setMyPackages } from './ownedPackagesSection';

const after = (...actions: Action[]) =>
  actions.reduce(ownedPackagesReducer, ownedPackagesReducer(undefined, { type: '' }));

describe("the member's packages", () => {
  const ending = (code: string, endDate: string) => ({ ...anOwnedPackage(code), endDate });
  const packages = [
    ending('KLASIK', '31/12/2027 23:59:59'),
    ending('RISK_RAPOR_10', '01/12/2027 23:59:59'),
    ending('MINI', '01/01/2027 23:59:59'),
    ending('CEK_RAPOR_10', '12/06/2027 23:59:59'),
  ];

  // The ends are read day first: 12 June comes before 1 December, though "12/06" sorts after
  // "01/12" as text. Individual packages keep the order given, so KLASIK stays ahead of MINI,
  // which ends sooner.
  it.each([
    ['individual', ['KLASIK', 'MINI']],
    ['commercial', ['CEK_RAPOR_10', 'RISK_RAPOR_10']],
  ] as const)('keeps those of the %s kind, a company by their ends', (loginType, codes) => {
    expect(after(setMyPackages({ packages, loginType })).packages.map(owned => owned.packageCode)).toEqual(codes);
  });

  it('tells owning none from not knowing yet', () => {
    expect(after().isPackagesExist).toBeUndefined();
    // The slice holds KLASIK alone, an individual package, so a company is left with none.
    expect(after(setMyPackages({ packages: packages.slice(0, 1), loginType: 'commercial' })).isPackagesExist).toBe(
      false,
    );
  });
});
