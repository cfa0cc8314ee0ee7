import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ReadOutcome } from '@/services/api/readOutcome';
import { fieldSetter } from '@/store/fieldSetter';

import type { CompassRequest } from './compassTypes';
import type { Product, ProductGroup, SpendingAlert } from './products';

/** Null until somebody has asked. */
export type Answer<Value> = ReadOutcome<Value> | { kind: 'loading' } | null;

export interface ProductAnswers {
  creditCardInfoResult: Answer<ProductGroup>;
  creditInfoResult: Answer<ProductGroup>;
  overdraftAccountInfoResult: Answer<ProductGroup>;
}

interface Answers extends ProductAnswers {
  warningServiceInfoResult: Answer<SpendingAlert>;
}

export interface FinancialCompassState extends Answers {
  /** The risk report that the answers come from; null while they are the member's own. */
  subject: string | null;
  /** The product of each kind that was pressed last, for its detail screen. */
  bankCard: Product | null;
  credit: Product | null;
  overdraftAccount: Product | null;
  /** The index of the tab that was pressed last. */
  productType: number | null;
}

export const NO_ANSWERS: Answers = {
  creditCardInfoResult: null,
  creditInfoResult: null,
  overdraftAccountInfoResult: null,
  warningServiceInfoResult: null,
};

const initialState: FinancialCompassState = {
  ...NO_ANSWERS,
  subject: null,
  bankCard: null,
  credit: null,
  overdraftAccount: null,
  productType: null,
};

export const subjectOf = ({ raporReferansNo }: CompassRequest) => raporReferansNo || null;

const setting = fieldSetter<FinancialCompassState>();

/** A good answer stays while its refresh runs, and when that fails. Only a refusal takes its place. */
const answering =
  <Field extends keyof Answers>(field: Field) =>
  (state: FinancialCompassState, { payload }: PayloadAction<NonNullable<FinancialCompassState[Field]>>) => {
    const isNews = payload.kind === 'ready' || payload.kind === 'refused';
    if (isNews || state[field]?.kind !== 'ready') state[field] = payload;
  };

const financialCompassSlice = createSlice({
  name: 'financialCompass',
  initialState,
  reducers: {
    /** One person's debts never stand in for another's, not even when the new answers fail to come. */
    setCompassSubject: (state, { payload: subject }: PayloadAction<string | null>) =>
      subject === state.subject ? state : { ...initialState, subject },
    setCreditCardInfoResult: answering('creditCardInfoResult'),
    setCreditInfoResult: answering('creditInfoResult'),
    setOverdraftAccountInfoResult: answering('overdraftAccountInfoResult'),
    setWarningServiceInfoResult: answering('warningServiceInfoResult'),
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
