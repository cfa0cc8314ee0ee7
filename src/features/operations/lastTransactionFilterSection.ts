import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface TransactionFilter {
  /** As typed, blanks included. */
  searchContext: string | null;
  /** DD/MM/YYYY */
  startDate: string | null;
  endDate: string | null;
  transactionType: string | null;
}

const initialState: TransactionFilter & { hasFilter: boolean } = {
  searchContext: null,
  startDate: null,
  endDate: null,
  transactionType: null,
  hasFilter: false,
};

const lastTransactionFilterSlice = createSlice({
  name: 'lastTransactionFilter',
  initialState,
  reducers: {
    setFilterState: (_state, { payload }: PayloadAction<TransactionFilter>) => ({ ...payload, hasFilter: true }),
    clearFilterState: () => initialState,
  },
});

export const lastTransactionFilterReducer = lastTransactionFilterSlice.reducer;
export const { setFilterState, clearFilterState } = lastTransactionFilterSlice.actions;
