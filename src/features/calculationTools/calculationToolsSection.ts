import { createSlice } from '@reduxjs/toolkit';

import { fieldSetter } from '@/store/fieldSetter';

import { CALCULATOR_TYPES } from './calculatorTypes';

interface CalculationToolsState {
  /** The calculator that was chosen last. */
  calculationToolType: string;
}

const initialState: CalculationToolsState = { calculationToolType: CALCULATOR_TYPES.RENT_INCREASE };

const setting = fieldSetter<CalculationToolsState>();

const calculationToolsSlice = createSlice({
  name: 'calculationTools',
  initialState,
  reducers: {
    setCalculationToolType: setting('calculationToolType'),
  },
});

export const calculationToolsReducer = calculationToolsSlice.reducer;
export const { setCalculationToolType } = calculationToolsSlice.actions;
