import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ScoreRange } from '@/features/reports/reportTypes';

export interface CreditScoreZone extends ScoreRange {
  /** The CMS key of the zone's title. */
  key: string;
  color: string;
}

/** The zones as the server last gave them, lowest first. They tell nothing of a member, and outlive a session. */
export type CreditScoreState = Partial<Record<0 | 1 | 2 | 3 | 4, CreditScoreZone>>;

const initialState: CreditScoreState = {};

const creditScoreSlice = createSlice({
  name: 'creditScore',
  initialState,
  reducers: {
    setCreditScoreState: (_, { payload }: PayloadAction<CreditScoreState>) => payload,
  },
});

export const creditScoreReducer = creditScoreSlice.reducer;
export const { setCreditScoreState } = creditScoreSlice.actions;
