import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type {
  AlertConfiguration,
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

const replacing =
  <Field extends keyof FinancialCompassState>(field: Field) =>
  (state: FinancialCompassState, { payload }: PayloadAction<FinancialCompassState[Field]>) => {
    state[field] = payload;
  };

const financialCompassSlice = createSlice({
  name: 'financialCompass',
  initialState,
  reducers: {
    /** One person's debts never stand in for another's, not even when the new answers fail to come. */
    setCompassSubject: (state, { payload: subject }: PayloadAction<string | null>) =>
      subject === state.subject ? state : { ...state, ...NO_PRODUCT_ANSWERS, subject },
    setCreditCardInfoResult: replacing('creditCardInfoResult'),
    setCreditInfoResult: replacing('creditInfoResult'),
    setOverdraftAccountInfoResult: replacing('overdraftAccountInfoResult'),
    setWarningServiceInfoResult: replacing('warningServiceInfoResult'),
    setBankCard: replacing('bankCard'),
    setCredit: replacing('credit'),
    setOverdraftAccount: replacing('overdraftAccount'),
    setProductType: replacing('productType'),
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
