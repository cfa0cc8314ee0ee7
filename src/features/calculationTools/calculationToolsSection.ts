import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { CALCULATOR_TYPES } from './calculatorTypes';

interface CalculationToolsState {
  /** The calculator that was chosen last. */
  calculationToolType: string;
}

const initialState: CalculationToolsState = { calculationToolType: CALCULATOR_TYPES.RENT_INCREASE };

const calculationToolsSlice = createSlice({
  name: 'calculationTools',
  initialState,
  reducers: {
    setCalculationToolType(state, { payload }: PayloadAction<string>) {
      state.calculationToolType = payload;
    },
  },
});

export const calculationToolsReducer = calculationToolsSlice.reducer;
export const { setCalculationToolType } = calculationToolsSlice.actions;
