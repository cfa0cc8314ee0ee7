import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { LoginType } from '@/store/authSection';

import { readPackageEnd } from './packageDates';
import type { MyPackage } from './packageTypes';

interface OwnedPackagesState {
  /** Absent until the first load, which is not the same as owning none. */
  isPackagesExist?: boolean;
  /** Those of the member's own kind. */
  packages: MyPackage[];
}

/** A package whose kind has not come counts as either: left out, it would read as not owned. */
export const isOfKind =
  (kind: LoginType) =>
  ({ userType }: MyPackage) =>
    !userType || userType === (kind === LoginType.Commercial ? 'Y' : 'T');

/** An end that is not known comes last. */
const endOf = ({ endDate }: MyPackage) => readPackageEnd(endDate)?.valueOf() ?? Number.MAX_SAFE_INTEGER;

const initialState: OwnedPackagesState = { packages: [] };

const ownedPackagesSlice = createSlice({
  name: 'ownedPackages',
  initialState,
  reducers: {
    /** Takes the server's whole list, and keeps the packages of the member's kind. */
    setMyPackages(state, { payload }: PayloadAction<{ packages?: MyPackage[] | null; loginType?: LoginType }>) {
      const isCommercial = payload.loginType === LoginType.Commercial;
      const own = (payload.packages ?? []).filter(isOfKind(isCommercial ? LoginType.Commercial : LoginType.Individual));
      if (isCommercial) own.sort((a, b) => endOf(a) - endOf(b));
      state.packages = own;
      state.isPackagesExist = own.length > 0;
    },
    clearOwnedPackages: () => initialState,
  },
});

export const ownedPackagesReducer = ownedPackagesSlice.reducer;
export const { setMyPackages, clearOwnedPackages } = ownedPackagesSlice.actions;
