import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AlertConfiguration } from '@/features/alerts/alertTypes';
import { fieldSetter } from '@/store/fieldSetter';

import type {
  CompassProduct,
  CompassRequest,
  CreditCardInfoResult,
  CreditInfoResult,
  OverdraftAccountInfoResult,
} from './compassTypes';

export interface FinancialCompassState {
  /** The risk report that the three product answers come from; null while they are the member's own. */
  subject: string | null;
  creditCardInfoResult: CreditCardInfoResult | null;
  creditInfoResult: CreditInfoResult | null;
  overdraftAccountInfoResult: OverdraftAccountInfoResult | null;
  warningServiceInfoResult: AlertConfiguration | null;
  /** The product of each kind that was pressed last, for its detail screen. */
  bankCard: CompassProduct | null;
  credit: CompassProduct | null;
  overdraftAccount: CompassProduct | null;
  /** The index of the tab that was pressed last. */
  productType: number | null;
}

export const NO_PRODUCT_ANSWERS = {
  creditCardInfoResult: null,
  creditInfoResult: null,
  overdraftAccountInfoResult: null,
};

const initialState: FinancialCompassState = {
  ...NO_PRODUCT_ANSWERS,
  subject: null,
  warningServiceInfoResult: null,
  bankCard: null,
  credit: null,
  overdraftAccount: null,
  productType: null,
};

export const subjectOf = ({ raporReferansNo }: CompassRequest) => raporReferansNo || null;

const setting = fieldSetter<FinancialCompassState>();

const financialCompassSlice = createSlice({
  name: 'financialCompass',
  initialState,
  reducers: {
    /** One person's debts never stand in for another's, not even when the new answers fail to come. */
    setCompassSubject: (state, { payload: subject }: PayloadAction<string | null>) =>
      subject === state.subject ? state : { ...state, ...NO_PRODUCT_ANSWERS, subject },
    setCreditCardInfoResult: setting('creditCardInfoResult'),
    setCreditInfoResult: setting('creditInfoResult'),
    setOverdraftAccountInfoResult: setting('overdraftAccountInfoResult'),
    setWarningServiceInfoResult: setting('warningServiceInfoResult'),
    setBankCard: setting('bankCard'),
    setCredit: setting('credit'),
    setOverdraftAccount: setting('overdraftAccount'),
    setProductType: setting('productType'),
  },
});

export const financialCompassReducer = financialCompassSlice.reducer;
export const {
  setCompassSubject,
  setCreditCardInfoResult,
  setCreditInfoResult,
  setOverdraftAccountInfoResult,
  setWarningServiceInfoResult,
  setBankCard,
  setCredit,
  setOverdraftAccount,
  setProductType,
} = financialCompassSlice.actions;
