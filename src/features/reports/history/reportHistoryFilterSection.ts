import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { TimePeriod } from './reportPeriods';

/** Either a period, or a detailed filter of dates and a keyword; each with an order. */
export interface ReportHistoryFilterState {
  /** Trimmed. */
  keyWord: string | null;
  /** DDMMYYYY */
  startDate: string | null;
  endDate: string | null;
  /** The chosen period. */
  count: TimePeriod | null;
  /** Null until the member has chosen an order: the newest come first. */
  ascending: boolean | null;
  /** A detailed filter is in force. */
  hasFilter: boolean;
}

export const NO_HISTORY_FILTER: ReportHistoryFilterState = {
  keyWord: null,
  startDate: null,
  endDate: null,
  count: null,
  ascending: null,
  hasFilter: false,
};

const reportHistoryFilterSlice = createSlice({
  name: 'reportHistoryFilter',
  initialState: NO_HISTORY_FILTER,
  reducers: {
    setReportHistoryFilterState: (_state, { payload }: PayloadAction<ReportHistoryFilterState>) => payload,
    clearReportHistoryFilterState: () => NO_HISTORY_FILTER,
  },
});

export const reportHistoryFilterReducer = reportHistoryFilterSlice.reducer;
export const { setReportHistoryFilterState, clearReportHistoryFilterState } = reportHistoryFilterSlice.actions;
