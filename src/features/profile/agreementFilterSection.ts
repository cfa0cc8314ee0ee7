import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type AgreementPeriod =
  | 'ALL'
  | 'LAST_10'
  | 'THIS_WEEK'
  | 'THIS_MONTH'
  | 'LAST_3_MONTHS'
  | 'LAST_6_MONTHS'
  | 'LAST_YEAR';
export type AgreementOrder = 'DESC' | 'ASC';

/** What the member has chosen above the open list of sales agreements. */
export interface AgreementFilterState {
  period: AgreementPeriod;
  /** The period's first day, fixed when it was chosen. */
  startDate?: string;
  /** The order that is marked. */
  order?: AgreementOrder;
  /** The order that is asked for. It outlasts its mark. */
  ascending?: boolean;
  /** The same choice made again asks the server again. */
  choices: number;
}

const initialState: AgreementFilterState = { period: 'ALL', choices: 0 };

const agreementFilterSlice = createSlice({
  name: 'agreementFilter',
  initialState,
  reducers: {
    setAgreementPeriod: (state, { payload }: PayloadAction<{ period: AgreementPeriod; startDate: string }>) => ({
      ...state,
      ...payload,
      order: payload.period === 'LAST_10' ? undefined : state.order,
      choices: state.choices + 1,
    }),
    setAgreementOrder: (state, { payload: order }: PayloadAction<AgreementOrder>) => ({
      ...state,
      order,
      ascending: order === 'ASC',
      choices: state.choices + 1,
    }),
    clearAgreementFilterState: () => initialState,
  },
});

export const agreementFilterReducer = agreementFilterSlice.reducer;
export const { setAgreementPeriod, setAgreementOrder, clearAgreementFilterState } = agreementFilterSlice.actions;
