import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ReportDetail } from './reportTypes';

interface CreditScoreReportState {
  /** The report last loaded or bought. It may be of any kind, and about somebody else. */
  report?: ReportDetail;
  /** The member's own report behind the commercial limit summary. */
  selfReport?: ReportDetail;
}

type ReportAction = PayloadAction<{ report: ReportDetail | undefined }>;

const initialState: CreditScoreReportState = {};

const creditScoreReportSlice = createSlice({
  name: 'creditScoreReport',
  initialState,
  reducers: {
    setReport(state, { payload }: ReportAction) {
      state.report = payload.report;
    },
    setClearReport(state) {
      state.report = undefined;
    },
    setSelfReport(state, { payload }: ReportAction) {
      state.selfReport = payload.report;
    },
  },
});

export const creditScoreReportReducer = creditScoreReportSlice.reducer;
export const { setReport, setSelfReport, setClearReport } = creditScoreReportSlice.actions;
