import { createSlice } from '@reduxjs/toolkit';

import { fieldSetter } from '@/store/fieldSetter';

import type { Product } from './products';

interface FinancialCompassState {
  /** The product of each kind that was pressed last, for its detail screen. */
  bankCard: Product | null;
  credit: Product | null;
  overdraftAccount: Product | null;
  /** The index of the tab that was pressed last. */
  productType: number | null;
}

const initialState: FinancialCompassState = {
  bankCard: null,
  credit: null,
  overdraftAccount: null,
  productType: null,
};

const setting = fieldSetter<FinancialCompassState>();

const financialCompassSlice = createSlice({
  name: 'financialCompass',
  initialState,
  reducers: {
    setBankCard: setting('bankCard'),
    setCredit: setting('credit'),
    setOverdraftAccount: setting('overdraftAccount'),
    setProductType: setting('productType'),
  },
});

export const financialCompassReducer = financialCompassSlice.reducer;
export const { setBankCard, setCredit, setOverdraftAccount, setProductType } = financialCompassSlice.actions;
