import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { LoginType } from '@/store/authSection';

import { readPackageDate } from './packageDates';
import type { MyPackage } from './packageTypes';

interface OwnedPackagesState {
  /** Absent until the first load, which is not the same as owning none. */
  isPackagesExist?: boolean;
  /** Those of the member's own kind. */
  packages: MyPackage[];
}

const initialState: OwnedPackagesState = { packages: [] };

const ownedPackagesSlice = createSlice({
  name: 'ownedPackages',
  initialState,
  reducers: {
    /** Takes the server's whole list, and keeps the packages of the member's kind. */
    setMyPackages(state, { payload }: PayloadAction<{ packages?: MyPackage[] | null; loginType?: LoginType }>) {
      const isCommercial = payload.loginType === LoginType.Commercial;
      const own = (payload.packages ?? []).filter(({ userType }) => userType === (isCommercial ? 'Y' : 'T'));
      if (isCommercial) own.sort((a, b) => readPackageDate(a.endDate).diff(readPackageDate(b.endDate)));
      state.packages = own;
      state.isPackagesExist = own.length > 0;
    },
    clearOwnedPackages: () => initialState,
  },
});

export const ownedPackagesReducer = ownedPackagesSlice.reducer;
export const { setMyPackages, clearOwnedPackages } = ownedPackagesSlice.actions;
