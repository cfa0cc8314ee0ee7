import { createSlice } from '@reduxjs/toolkit';

import { fieldSetter } from '@/store/fieldSetter';

import type { CalculationResponse, CardFigures } from './calculationTypes';
import { CALCULATOR_TYPES } from './calculatorTypes';

interface CalculationToolsState {
  /** The last calculation that succeeded. Only the next one replaces it. */
  result: CalculationResponse | null;
  /** The calculator that was chosen last. */
  calculationToolType: string;
  /** "" until a loan type is chosen. */
  creditType: string;
  /** What the last result of the card calculator was worked out from. */
  creditDetails: Partial<CardFigures>;
}

const initialState: CalculationToolsState = {
  result: null,
  calculationToolType: CALCULATOR_TYPES.RENT_INCREASE,
  creditType: '',
  creditDetails: {},
};

const setting = fieldSetter<CalculationToolsState>();

const calculationToolsSlice = createSlice({
  name: 'calculationTools',
  initialState,
  reducers: {
    setCalculationResult: setting('result'),
    setCalculationToolType: setting('calculationToolType'),
    setCreditType: setting('creditType'),
    setCreditCardDetails: setting('creditDetails'),
  },
});

export const calculationToolsReducer = calculationToolsSlice.reducer;
export const { setCalculationResult, setCalculationToolType, setCreditType, setCreditCardDetails } =
  calculationToolsSlice.actions;
