// Amounts and dates are texts ready to be shown ("12.345,67 TL"); ratios are percentages.

type Figure = number | string;

/** A company's limits and debts over all institutions. `L` is a limit, `D` a debt. */
export interface CommercialLimitRiskSummary {
  totalLimit?: string;
  totalDebt?: string;
  totalRatio?: Figure;
  totalCashL?: string;
  totalCashD?: string;
  totalCashRatio?: Figure;
  totalNonCashL?: string;
  totalNonCashD?: string;
  totalNonCashRatio?: Figure;
  totalGroupL?: string;
  totalGroupD?: string;
  totalGroupRatio?: Figure;
}

/** The same at one institution. A risk is a debt. */
export interface LimitRiskEntry {
  /** "Tüm Bankalar Toplam" names the row of the totals. */
  bankName?: string;
  bankCode?: string;
  /** Stands for the institution in a report about somebody else. */
  organizationTitle?: string;
  generalRevisedDate?: string;
  totalLimit?: string;
  totalRisk?: string;
  totalRatio?: Figure;
  cashLimit?: string;
  cashRisk?: string;
  nonCashLimit?: string;
  nonCashRisk?: string;
  overdueAccountCount?: Figure;
  totalOverdueAmount?: string;
  groupLimit?: string;
  groupRisk?: string;
  groupRatio?: Figure;
}

/** The commercial loans that their lenders have closed and put into legal follow-up. */
export interface NonPerformingCommLoans {
  numOfFinInsNotifying?: string;
  totCurrentCreditBalance?: string;
  closestFollowUpDate?: string;
  lastFollowUpDate?: string;
  /** Empty when there are none. */
  creditBalanceDateOfFollowUp?: string;
}

export interface RiskReportBean {
  /** A person's accounts. */
  currentCreditBean?: {
    numberOfFinancialInstitutionForNotification?: Figure;
    numberOfCreditAccount?: Figure;
    lastCreditUsageDate?: string;
    numberOfFollowUpAccount?: Figure;
    delayedTotalDebt?: string;
    unfavorableSituatioOnThePaymentDate?: string;
    currentLongestDelayTime?: Figure;
  };
  /** A company's accounts. */
  commercialLimitRiskInfoBean?: {
    nfinancialIns?: Figure;
    limitDate?: string;
    fusingCreditDate?: string;
    lusingCreditDate?: string;
    ndelayedAcc?: Figure;
    /** Of the overdue accounts. */
    totalDebt?: string;
  };
  commercialLimitRiskSummaryBean?: CommercialLimitRiskSummary;
  limitRiskList?: LimitRiskEntry[];
  followUpLoansBeanUp?: { totalLimit?: string; totalBalanceWhenFollowUp?: string };
  /** Of the debts handed to asset management companies, the company's count, not the person's. */
  showCorporate?: boolean;
  vysDataCom?: { totalDebt?: string };
  vysDataInd?: { totalDebt?: string };
}
