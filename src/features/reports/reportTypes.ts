import type { CheckReportBean, QrCheckReportBean } from './chequeReportTypes';
import type { NonPerformingCommLoans, RiskReportBean } from './riskReportTypes';

/** The server sends its figures as numbers or as text. */
export type Numeric = number | string;

/** Both ends belong to the range. */
export interface ScoreRange {
  min: number;
  max: number;
}

export interface CreditScoreTrendPoint {
  year: Numeric;
  /** 1 to 12. */
  month: Numeric;
  score: Numeric;
}

/** A bought report of any kind. */
export interface ReportDetail {
  referenceNo?: string;
  requestId?: Numeric;
  productId?: number;
  /** "1" for a report about the member. */
  productFeature?: string;
  /** "Şahsi" for a report about the member. */
  productFeatureExplanation?: string;
  /** The report is about a person, not a company. */
  individual?: boolean;
  /** The report is about somebody else. */
  masked?: boolean;
  reportOwner?: string;
  reportDate?: string;
  tcknVkn?: string;
  /** Present when no score could be given; the explanation says why. */
  exclusionCode?: string | null;
  exclusionCodeExplanation?: string | null;
  /** The banks have reported no cheque of the drawer; a QR-coded report says so in the message. */
  dataNotExists?: boolean;
  dataExistenceMessage?: string;
  productType?: string;
  checkReportBean?: CheckReportBean;
  qrCheckReportBean?: QrCheckReportBean;
  creditReportBean?: {
    creditPointAreaBean?: {
      creditPoint?: Numeric | null;
      /** Oldest first. */
      trendDataList?: CreditScoreTrendPoint[] | null;
      graphicPropertyList?: ScoreRange[];
    };
  };
  riskReportBean?: RiskReportBean;
  nonPerformingCommLoans?: NonPerformingCommLoans;
}
