// The bodies of the two reports on a cheque's drawer. Amounts, dates and counts come worded for display, and several
// field names are misspelt by the server.

/** Any of the fields may be absent or null, and a figure may be a number. */
type Texts<Field extends string> = Partial<Record<Field, string | number | null>>;

/** The cheque index, 0 to 1000. */
type CheckPointSummary = Texts<'point'>;

/** The presented cheques are the `submit…` pair in a QR-coded report, and the `check…` pair in the other. */
export type CheckInfoSummaryPeriod = Texts<
  | 'periodName'
  | 'submitTotal'
  | 'submitAmount'
  | 'checkCount'
  | 'checkAmount'
  | 'paymentWhenSubmitTotal'
  | 'paymentWhenSubmitAmount'
  | 'backWrittenAndPaymentTotal'
  | 'backWrittenAndPaymentAmount'
  | 'backWrittenAndNotPaymentTotal'
  | 'backWrittenAndNotPaymentAmount'
  | 'paymentTotalPercent'
  | 'notPaymentTotalPercent'
  | 'paymentAmountPercent'
  | 'notPaymentAmountPercent'
>;

export type PostDatedTerm = Texts<'term' | 'numberOf' | 'amount'>;

/** `decisionDate` is ISO 8601. */
export type UyapDecision = Texts<'status' | 'statusDescription' | 'decisionDate'>;

/** `term` is as "Oca 24"; `warning` is "Y" for a month with more cheques than the others. */
export type MonthlyCheckAmount = Texts<'term' | 'total' | 'warning'>;

/** `type` is "V" for post-dated cheques, "OKG" for presented ones. */
export type DrawerCheckSummary = Texts<
  'term' | 'year' | 'type' | 'lowestAmaount' | 'highestAmount' | 'averageCheckAmount'
>;

/** A status is a letter: "E" there is a record, "H" there is none, "X" undecided, "B" no data was obtained. */
export type QrGeneralCheckInfo = Texts<
  | 'banOfCheckStatus'
  | 'checkBanDate'
  | 'bankruptcyDecision'
  | 'bankruptcyDecisionDescription'
  | 'injunctionStatus'
  | 'firstCheckSubmitDate'
  | 'lastCheckSubmitDate'
  | 'averageOfCheckAmount'
  | 'dateOfLastPaidCheck'
  | 'numberOfBank'
  | 'numOfOpenCheck'
  | 'lastCheckSubmitDateInLast5Year'
  | 'numberOfpaidCheck'
>;

export interface QrCheckReportBean extends Texts<
  | 'checkRequestResult'
  | 'checkRequestResultDesc'
  | 'checkRequestResultInfo'
  | 'checkBankInstitutionCode'
  | 'requestedCheckBank'
  | 'requestedCheckNo'
  | 'checkTotal'
  | 'checkDelayDate'
  | 'checkSaveDate'
> {
  companyAuthorizedList?: string[];
  showCompanyAuthorizedList?: boolean;
  checkPointSummary?: CheckPointSummary | null;
  qrGeneralCheckInfo?: QrGeneralCheckInfo;
  uyapDecisionList?: UyapDecision[];
  checkInfoSummary?: CheckInfoSummaryPeriod[];
  /** The past six months, then the next six. */
  montlyCheckAmountList?: MonthlyCheckAmount[];
  /** `totalAmount` is a plain number. */
  postDatedCheckInfo?: Texts<'totalAmount'> & { postDatedCheckList?: PostDatedTerm[] };
  /** The post-dated cheques that their holders have registered. */
  kkckGeneralInfoBean?: Texts<'checkCount' | 'checkAmount'>;
}

export type GeneralCheckInfo = Texts<
  | 'nofSubmittedCheck'
  | 'submittedCheckAmount'
  | 'nofPaidCheckWhenSubmitted'
  | 'paidCheckWhenSubmittedAmount'
  | 'nofbackWrittenUnpaid'
  | 'backWrittenUnpaidAmount'
  | 'nofbackWrittenPaid'
  | 'backWrittenPaidAmount'
  | 'dateOfFirstSubmitCheck'
  | 'dateOfLasttSubmitCheck'
  | 'backWrittenOfFirstCheckDate'
  | 'backWrittenOfLastCheckDate'
  | 'unPaidCheckAmount'
  | 'nofBank'
>;

export type BackWrittenCheck = Texts<
  'organizationName' | 'amount' | 'branchName' | 'orderNo' | 'notificationDate' | 'statusCodeDescription'
>;

export type PrecautionaryCheck = Texts<
  'bankName' | 'amount' | 'branchName' | 'seqNo' | 'notificationDate' | 'statusDesc'
>;

export interface CheckReportBean {
  checkPointSummary?: CheckPointSummary | null;
  /** Oldest first; `month` is 1 to 12. */
  trendDataList?: Texts<'month' | 'year' | 'score'>[];
  checkTurkeyGenelSummary?: Texts<'message'>;
  generalCheckInfo?: GeneralCheckInfo;
  openCheckInfo?: Texts<'nofOpenCheck' | 'forwardTerm'>;
  drawerCheckSummaryList?: DrawerCheckSummary[];
  checkInfoSummaryList?: CheckInfoSummaryPeriod[];
  /** `term` is a number of months, or "B12" for more than twelve. */
  postDatedCheckList?: PostDatedTerm[];
  checkAccountOnBank?: string[];
  backWrittenCheckList?: BackWrittenCheck[];
  precautionaryCheckList?: PrecautionaryCheck[];
}
