import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { fieldSetter } from '@/store/fieldSetter';

import type * as Wire from './packageTypes';

/** The packages of one group code, or one package that has none. */
export interface PackageGroup {
  groupKey: string;
  packages: Wire.SaleablePackage[];
  firstPackage: Wire.SaleablePackage;
  allProducts: Wire.PackageProduct[];
  cheapestPrice: number;
  cheapestPackageProducts?: Wire.PackageProduct[];
  groupTitle: string;
  selectText: string;
}

interface PackagesState {
  packageInfoResult: Wire.CatalogueResponse | null;
  /** The first reply of a session; later ones leave it. */
  myPackagesInfo: Wire.MyPackagesResponse | null;
  selectedPackage: Wire.SaleablePackage | null;
  /** The `id` picked within a commercial group; null or 0 for none. */
  selectedCommercialPackage: number | null;
  selectedCommercialPackageGroup: PackageGroup | null;
  selectedIndividualPackageGroup: PackageGroup | null;
}

const initialState: PackagesState = {
  packageInfoResult: null,
  myPackagesInfo: null,
  selectedPackage: null,
  selectedCommercialPackageGroup: null,
  selectedIndividualPackageGroup: null,
  selectedCommercialPackage: null,
};

const setting = fieldSetter<PackagesState>();

const packagesSlice = createSlice({
  name: 'packages',
  initialState,
  reducers: {
    setPackageInfoResult: setting('packageInfoResult'),
    setSelectedPackage: setting('selectedPackage'),
    setSelectedCommercialPackage: setting('selectedCommercialPackage'),
    setSelectedCommercialPackageGroup: setting('selectedCommercialPackageGroup'),
    setSelectedIndividualPackageGroup: setting('selectedIndividualPackageGroup'),
    setMyPackagesInfo(state, { payload }: PayloadAction<Wire.MyPackagesResponse>) {
      state.myPackagesInfo ??= payload;
    },
    /** The selected package stays: a failed purchase is tried again with it. */
    setResetPackagePurchase: state => ({ ...state, selectedCommercialPackage: null }),
  },
});

export const packagesReducer = packagesSlice.reducer;
export const {
  setPackageInfoResult,
  setSelectedPackage,
  setSelectedCommercialPackage,
  setSelectedCommercialPackageGroup,
  setSelectedIndividualPackageGroup,
  setMyPackagesInfo,
  setResetPackagePurchase,
} = packagesSlice.actions;
