import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const ALL_DATES = 'financialtransactions.quickfilterselection.all';

/** What the detailed filter hands to the list. At most one of the two types is set. */
export interface PurchaseFilter {
  /** "YYYY-MM-DD HH:mm:ss" */
  startDate: string | null;
  endDate: string | null;
  minAmount: number | null;
  maxAmount: number | null;
  reportType: string | null;
  packageType: string | null;
}

/** Choices are held by their keys, and get their words when they are drawn. */
export interface FinancialMovementsState extends PurchaseFilter {
  /** The content's key of the quick choice of dates; none under a detailed filter. */
  dateKey: string | null;
  /** Narrows the range of `dateKey` to its last ten. */
  lastTen: true | null;
  order: string;
  isFilter: boolean;
}

export const NO_PURCHASE_FILTER = {
  startDate: null,
  endDate: null,
  minAmount: null,
  maxAmount: null,
  reportType: null,
  packageType: null,
  isFilter: false,
};

const initialState: FinancialMovementsState = {
  ...NO_PURCHASE_FILTER,
  dateKey: ALL_DATES,
  lastTen: null,
  order: 'ISLEM_TARIHINE_GORE_YENI',
};

/** A quick choice and a detailed filter put an end to each other. The order outlasts both. */
const financialMovementsSlice = createSlice({
  name: 'financialMovements',
  initialState,
  reducers: {
    setBottomSheetOrderSelected(state, { payload }: PayloadAction<string>) {
      state.order = payload;
    },
    setBottomSheetDateSelected: (state, { payload }: PayloadAction<string>) => ({
      ...state,
      ...NO_PURCHASE_FILTER,
      dateKey: payload,
      lastTen: null,
    }),
    setLastTen: state => ({ ...state, ...NO_PURCHASE_FILTER, lastTen: true as const }),
    setPurchaseFilter(state, { payload }: PayloadAction<PurchaseFilter>) {
      const isFilter = Object.values(payload).some(value => value !== null);
      // Emptying every field of a filter in force removes it.
      const quickChoice = isFilter ? { dateKey: null, lastTen: null } : { dateKey: state.dateKey ?? ALL_DATES };
      return { ...state, ...payload, ...quickChoice, isFilter };
    },
    setFilterClear: state => ({ ...state, ...NO_PURCHASE_FILTER, dateKey: ALL_DATES }),
    clearFinancialMovementsScreen: () => initialState,
  },
});

export const financialMovementsReducer = financialMovementsSlice.reducer;
export const {
  setBottomSheetOrderSelected,
  setBottomSheetDateSelected,
  setLastTen,
  setPurchaseFilter,
  setFilterClear,
  clearFinancialMovementsScreen,
} = financialMovementsSlice.actions;
