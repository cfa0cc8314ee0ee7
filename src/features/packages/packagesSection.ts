import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { dayjs } from '@/services/calendar';
import { fieldSetter } from '@/store/fieldSetter';

import { FIRST_REPORT_DATE_PATTERN } from './packageDates';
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

/** `city` and `district` are codes. */
interface InvoiceAddress {
  address: string;
  city: string;
  district: string;
}

/** What only a package's purchase asks for. How it is paid stands in `payment`, as for every purchase. */
interface PurchaseState {
  /** The `id` picked within a commercial group; null or 0 for none. */
  selectedCommercialPackage: number | null;
  /** DD.MM.YYYY */
  firstReportDate: string;
  userInvoicePreferencesInfo: Wire.InvoicePreferencesResponse | null;
  newInvoiceAddressData: InvoiceAddress | null;
}

interface PackagesState extends PurchaseState {
  packageInfoResult: Wire.CatalogueResponse | null;
  /** The first reply of a session; later ones leave it. */
  myPackagesInfo: Wire.MyPackagesResponse | null;
  selectedPackage: Wire.SaleablePackage | null;
  selectedCommercialPackageGroup: PackageGroup | null;
  selectedIndividualPackageGroup: PackageGroup | null;
  cityList: Wire.Place[] | null;
  districtList: Wire.Place[] | null;
}

const newPurchase = (): PurchaseState => ({
  selectedCommercialPackage: null,
  firstReportDate: dayjs().format(FIRST_REPORT_DATE_PATTERN),
  userInvoicePreferencesInfo: null,
  newInvoiceAddressData: null,
});

const initialState = (): PackagesState => ({
  packageInfoResult: null,
  myPackagesInfo: null,
  selectedPackage: null,
  selectedCommercialPackageGroup: null,
  selectedIndividualPackageGroup: null,
  cityList: null,
  districtList: null,
  ...newPurchase(),
});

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
    setFirstReportDate: setting('firstReportDate'),
    setUserInvoicePreferencesInfo: setting('userInvoicePreferencesInfo'),
    setNewInvoiceAddressData: setting('newInvoiceAddressData'),
    setMyPackagesInfo(state, { payload }: PayloadAction<Wire.MyPackagesResponse>) {
      state.myPackagesInfo ??= payload;
    },
    setCityList(state, { payload }: PayloadAction<Wire.PlacesResponse | null>) {
      state.cityList = payload?.cityList ?? null;
    },
    setDistrictList(state, { payload }: PayloadAction<Wire.PlacesResponse | null>) {
      state.districtList = payload?.districtList ?? null;
    },
    /** The selected package stays: the result page still shows it. */
    setResetPackagePurchase: state => ({ ...state, ...newPurchase() }),
  },
});

export const packagesReducer = packagesSlice.reducer;
export const {
  setPackageInfoResult,
  setSelectedPackage,
  setSelectedCommercialPackage,
  setSelectedCommercialPackageGroup,
  setSelectedIndividualPackageGroup,
  setFirstReportDate,
  setUserInvoicePreferencesInfo,
  setNewInvoiceAddressData,
  setMyPackagesInfo,
  setCityList,
  setDistrictList,
  setResetPackagePurchase,
} = packagesSlice.actions;
