import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { LatestReport } from '@/features/reports/reportRequestTypes';
import { dayjs } from '@/services/calendar';

type ReportKind = 'riskReport' | 'veltoraCreditNote' | 'qrCodeCheckReport' | 'checkReport';

interface OperationState extends Partial<Record<ReportKind, LatestReport>> {
  reportErrorMessage: string | null;
}

/** The product codes of reports about the member. "Other" is the second code of the same report, not another person. */
const OperationReportCode = {
  riskReport: 1,
  otherRiskReport: 3,
  checkReport: 5,
  otherCheckReport: 7,
  veltoraCreditNote: 9,
  qrCodeCheckReport: 20,
};

const REPORT_KINDS: Record<number, ReportKind> = {
  [OperationReportCode.riskReport]: 'riskReport',
  [OperationReportCode.otherRiskReport]: 'riskReport',
  [OperationReportCode.checkReport]: 'checkReport',
  [OperationReportCode.otherCheckReport]: 'checkReport',
  [OperationReportCode.veltoraCreditNote]: 'veltoraCreditNote',
  [OperationReportCode.qrCodeCheckReport]: 'qrCodeCheckReport',
};

const RECENT_FOR_DAYS = 365;

const initialState: OperationState = { reportErrorMessage: null };

const operationSlice = createSlice({
  name: 'operation',
  initialState,
  reducers: {
    /** Of two entries of one kind the later in the list counts, whatever their dates. */
    setReports(state, { payload }: PayloadAction<{ gecmisEnGuncelRaporList?: LatestReport[] }>) {
      const reports = payload.gecmisEnGuncelRaporList;
      if (reports?.length === 0) Object.values(REPORT_KINDS).forEach(kind => delete state[kind]);
      const now = dayjs();
      for (const report of reports ?? []) {
        const kind = REPORT_KINDS[report.urunId];
        const age = now.diff(dayjs(report.urunTarihi, 'YYYY-MM-DD HH:mm:ss'), 'day', true);
        if (kind) state[kind] = age > RECENT_FOR_DAYS ? undefined : report;
      }
    },
    setOperationReportError(state, { payload }: PayloadAction<string>) {
      state.reportErrorMessage = payload;
    },
    clearOperationReportErrorMessage(state) {
      state.reportErrorMessage = null;
    },
    clearOperationScreen: () => initialState,
  },
});

export const operationReducer = operationSlice.reducer;
export const { setReports, setOperationReportError, clearOperationReportErrorMessage, clearOperationScreen } =
  operationSlice.actions;
