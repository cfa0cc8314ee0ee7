import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { readPackageDate } from '@/features/packages/packageDates';
import type { MyPackage } from '@/features/packages/packageTypes';
import type { LatestReport, SameDayControlResponse } from '@/features/reports/reportRequestTypes';
import { dayjs } from '@/services/calendar';
import { LoginType } from '@/store/authSection';

type ReportKind = 'riskReport' | 'veltoraCreditNote' | 'qrCodeCheckReport' | 'checkReport';

interface OperationState extends Partial<Record<ReportKind, LatestReport>> {
  /** Absent until the first load, which is not the same as owning none. */
  isPackagesExist?: boolean;
  /** Those of the member's own kind. */
  packages: MyPackage[];
  packagesErrorMessage: string | null;
  reportErrorMessage: string | null;
  sameDayReportRequestControl?: SameDayControlResponse;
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

const initialState: OperationState = { packages: [], packagesErrorMessage: null, reportErrorMessage: null };

const operationSlice = createSlice({
  name: 'operation',
  initialState,
  reducers: {
    /** Takes the server's whole list, and keeps the packages of the member's kind. */
    setMyPackages(state, { payload }: PayloadAction<{ packages?: MyPackage[] | null; loginType?: LoginType }>) {
      const isCommercial = payload.loginType === LoginType.Commercial;
      const own = (payload.packages ?? []).filter(({ userType }) => userType === (isCommercial ? 'Y' : 'T'));
      if (isCommercial) own.sort((a, b) => readPackageDate(a.endDate).diff(readPackageDate(b.endDate)));
      state.packages = own;
      state.isPackagesExist = own.length > 0;
    },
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
    setSameDayReportRequestControl(state, { payload }: PayloadAction<SameDayControlResponse>) {
      state.sameDayReportRequestControl = payload;
    },
    setOperationPackagesError(state, { payload }: PayloadAction<string>) {
      state.packagesErrorMessage = payload;
    },
    setOperationReportError(state, { payload }: PayloadAction<string>) {
      state.reportErrorMessage = payload;
    },
    clearOperationPackagesErrorMessage(state) {
      state.packagesErrorMessage = null;
    },
    clearOperationReportErrorMessage(state) {
      state.reportErrorMessage = null;
    },
    clearOperationScreen: () => initialState,
  },
});

export const operationReducer = operationSlice.reducer;
export const {
  setMyPackages,
  setReports,
  setSameDayReportRequestControl,
  setOperationPackagesError,
  setOperationReportError,
  clearOperationPackagesErrorMessage,
  clearOperationReportErrorMessage,
  clearOperationScreen,
} = operationSlice.actions;
