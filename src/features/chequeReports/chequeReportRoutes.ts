import type { CheckControlInfo } from '@/features/cheques/chequeTypes';

import type { SummaryPeriod, Tally } from './summaryPeriods';

/** All but the reference are read by the page guard, or by nobody. */
interface ChequeReportParams {
  referenceNo?: string;
  routeAuthKey?: string;
  back?: boolean;
  backTo?: string;
}

export interface PostDatedCheques {
  /** Absent when the server has sent none, which is not the same as an empty list. */
  terms?: (Tally & { term: string })[];
  /** A plain number; "" when absent. */
  totalAmount: string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    QRReportPurchase: CheckControlInfo;
    CheckReportPurchase: undefined;
    CheckReportPurchaseForOther: undefined;
    CheckReportDetail: ChequeReportParams;
    QRCodeCheckReportDetail: ChequeReportParams;
    PresentedCheckDetails: {
      checkInfoSummary?: SummaryPeriod[];
      reportType?: 'qrReport' | 'checkReport';
      hideTabs?: boolean;
    };
    /** The second holds the cheques that their holders have registered. */
    PostDatedCheckDetails: { postDatedCheckInfo?: PostDatedCheques; kkckGeneralInfoBean?: Tally };
    CheckInfoSummary: { periodName?: string; currentData?: SummaryPeriod };
    /** The variant is read by the page guard alone. */
    CheckReportTutorial: ChequeReportParams & { screenVariant?: string };
    QRCodeCheckReportTutorial: ChequeReportParams & { screenVariant?: string };
  }
}
