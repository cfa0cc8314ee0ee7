/*
 * Builds the body of a risk report from the subject's finances as they stood when the report was
 * made. Personal products are condensed into account figures; commercial lines are summed, set
 * beside a larger group and divided among three banks, with a total row after them. Amounts stay
 * numbers through these steps and are formatted by `lira` and `percentOf` only when a result is
 * put together. Demo companies also get loans in follow-up, from the part registered at the end.
 */
import dayjs from 'dayjs';

import type { ReportDetail } from '@/features/reports/reportTypes';
import type * as Wire from '@/features/reports/riskReportTypes';

import { BANKS, lira, percentOf, type BankProduct, type CreditLine, type Finances } from './finances';
import type { Member } from './members';
import { addMemberPart } from './parts';
import { financesOn } from './productHistory';
import type { Report } from './reports';

/** Commercial loans that a bank has closed and put into legal follow-up, in lira. */
interface FollowUp {
  /**
   * Sent as `creditBalanceDateOfFollowUp`, which carries an amount in spite of its name.
   */
  balanceAtStart: number;
  balance: number;
}

type Commercial = NonNullable<Finances['commercial']>;

/** How a company's limits lie among the banks. The debts lie otherwise, so that each bank has a ratio of its own. */
const SHARES = [
  { limit: 0.5, debt: 0.62 },
  { limit: 0.3, debt: 0.28 },
  { limit: 0.2, debt: 0.1 },
];
/** The company's group, measured by the company. */
const GROUP = { limit: 2.4, debt: 2.9 };

/**
 * A negative `months` gives a later date, as the revision dates need. The day is set to the 12th,
 * which every month has.
 */
const monthsBefore = ({ createdAt }: Report, months: number) =>
  dayjs(createdAt).subtract(months, 'month').date(12).format('DD.MM.YYYY');

/**
 * `overdue` is not carried over, so `totalOf` yields 0 for scaled lines; that is why `limitRowOf`
 * takes the overdue amount as a parameter.
 */
const scaled = (line: CreditLine, by: CreditLine) => ({ limit: line.limit * by.limit, debt: line.debt * by.debt });

const totalOf = ({ cash, nonCash }: Commercial) => ({
  limit: cash.limit + nonCash.limit,
  debt: cash.debt + nonCash.debt,
  overdue: (cash.overdue ?? 0) + (nonCash.overdue ?? 0),
});

/**
 * The order matters: `bankCodesOf` keeps first appearances, so the bank of a card comes before one
 * that has only a loan.
 */
export const productsOf = ({ cards = [], loans = [], overdrafts = [] }: Finances): BankProduct[] => [
  ...cards,
  ...loans,
  ...overdrafts,
];

/** Each bank once. Its place here gives it its alias. */
export const bankCodesOf = (finances: Finances) => [...new Set(productsOf(finances).map(({ bank }) => bank.code))];

/** A report about somebody else names no bank. */
export const bankAlias = (position: number) => String.fromCharCode(65 + position);
export const anonymousName = (position: number) => `${bankAlias(position)} Kurumu`;

function accountsOf(finances: Finances, report: Report): Wire.RiskReportBean['currentCreditBean'] {
  const products = productsOf(finances);
  // A closed product still counts as an account and for its bank, but its arrears are left out.
  const overdue = products.filter(product => product.overdue && !product.isClosed);
  return {
    numberOfFinancialInstitutionForNotification: String(bankCodesOf(finances).length),
    numberOfCreditAccount: String(products.length),
    lastCreditUsageDate: products.length ? monthsBefore(report, 4) : undefined,
    numberOfFollowUpAccount: String(overdue.length),
    delayedTotalDebt: lira(overdue.reduce((total, product) => total + (product.overdue ?? 0), 0)),
    unfavorableSituatioOnThePaymentDate: overdue.length ? 'Var' : 'Yok',
    currentLongestDelayTime: overdue.length ? '1 Ay' : undefined,
  };
}

function summaryOf(commercial: Commercial): Wire.CommercialLimitRiskSummary {
  const { cash, nonCash } = commercial;
  const total = totalOf(commercial);
  // A total limit of 1,000,000 with a debt of 400,000 gives the group 2,400,000 and 1,160,000.
  const group = scaled(total, GROUP);
  return {
    totalLimit: lira(total.limit),
    totalDebt: lira(total.debt),
    totalRatio: percentOf(total),
    totalCashL: lira(cash.limit),
    totalCashD: lira(cash.debt),
    totalCashRatio: percentOf(cash),
    totalNonCashL: lira(nonCash.limit),
    totalNonCashD: lira(nonCash.debt),
    totalNonCashRatio: percentOf(nonCash),
    totalGroupL: lira(group.limit),
    totalGroupD: lira(group.debt),
    totalGroupRatio: percentOf(group),
  };
}

function limitRowOf(commercial: Commercial, share: CreditLine, overdue: number): Wire.LimitRiskEntry {
  const cash = scaled(commercial.cash, share);
  const nonCash = scaled(commercial.nonCash, share);
  const total = totalOf({ cash, nonCash });
  const group = scaled(total, GROUP);
  return {
    totalLimit: lira(total.limit),
    totalRisk: lira(total.debt),
    totalRatio: percentOf(total),
    cashLimit: lira(cash.limit),
    cashRisk: lira(cash.debt),
    nonCashLimit: lira(nonCash.limit),
    nonCashRisk: lira(nonCash.debt),
    overdueAccountCount: overdue ? '1' : '0',
    totalOverdueAmount: lira(overdue),
    groupLimit: lira(group.limit),
    groupRisk: lira(group.debt),
    groupRatio: percentOf(group),
  };
}

function limitRowsOf(commercial: Commercial, report: Report): Wire.LimitRiskEntry[] {
  const { overdue } = totalOf(commercial);
  const { banks = BANKS } = commercial;
  // The limit shares and the debt shares each add up to 1, so the rows sum to the total row. With
  // a limit of 1,000,000 and a debt of 400,000 the banks get 500,000 and 248,000, then 300,000 and
  // 112,000, then 200,000 and 40,000. The first bank carries the whole overdue amount, and the
  // revision dates lie 3, 5 and 7 months after the report.
  const rows = SHARES.map((share, position) => ({
    ...limitRowOf(commercial, share, position ? 0 : overdue),
    ...(!report.about && { bankName: banks[position]?.name, bankCode: banks[position]?.code }),
    organizationTitle: report.about ? bankAlias(position) : banks[position]?.name,
    generalRevisedDate: monthsBefore(report, -3 - 2 * position),
  }));
  return [...rows, { ...limitRowOf(commercial, { limit: 1, debt: 1 }, overdue), bankName: 'Tüm Bankalar Toplam' }];
}

/**
 * The number of banks follows `SHARES`, not `commercial.banks`, so that it matches the rows. At
 * most one account is late, as in the first row.
 */
function companyOf(commercial: Commercial, report: Report): Wire.RiskReportBean {
  const { overdue } = totalOf(commercial);
  return {
    commercialLimitRiskSummaryBean: summaryOf(commercial),
    limitRiskList: limitRowsOf(commercial, report),
    commercialLimitRiskInfoBean: {
      nfinancialIns: String(SHARES.length),
      limitDate: monthsBefore(report, 5),
      fusingCreditDate: monthsBefore(report, 112),
      lusingCreditDate: monthsBefore(report, 2),
      ndelayedAcc: overdue ? '1' : '0',
      totalDebt: lira(overdue),
    },
  };
}

const loansInFollowUp = (followUp: FollowUp, report: Report): Wire.NonPerformingCommLoans => ({
  numOfFinInsNotifying: '1',
  totCurrentCreditBalance: lira(followUp.balance),
  closestFollowUpDate: monthsBefore(report, 14),
  lastFollowUpDate: monthsBefore(report, 21),
  creditBalanceDateOfFollowUp: lira(followUp.balanceAtStart),
});

/** What a risk report adds to the score: worked out from what the banks told on its day, so that it agrees with the compass. */
export function riskReportOf(subject: Member, report: Report): ReportDetail {
  const { company, followUp } = subject;
  const finances = financesOn(subject.finances, report.createdAt);
  // Closed products count here too, unlike in the arrears of `accountsOf`.
  const personalFollowUp = productsOf(finances).reduce((total, product) => total + (product.followUp ?? 0), 0);
  // The explicit undefined removes a company's score when this object is spread over the common
  // fields. Account figures depend on there being no company, the commercial beans on
  // `finances.commercial`, so a person with commercial lines gets both.
  return {
    ...(company && { creditReportBean: undefined }),
    riskReportBean: {
      ...(!company && { currentCreditBean: accountsOf(finances, report) }),
      ...(finances.commercial && companyOf(finances.commercial, report)),
      followUpLoansBeanUp: {
        totalLimit: lira(personalFollowUp),
        totalBalanceWhenFollowUp: lira(followUp?.balance),
      },
      showCorporate: Boolean(company),
      [company ? 'vysDataCom' : 'vysDataInd']: { totalDebt: lira(0) },
    },
    nonPerformingCommLoans: followUp ? loansInFollowUp(followUp, report) : { creditBalanceDateOfFollowUp: '' },
  };
}

declare module './members' {
  interface Member {
    followUp?: FollowUp;
  }
}

// For everybody else `followUp` stays undefined, and `riskReportOf` then sends an empty balance.
addMemberPart(({ kind, isDemo }) =>
  kind === 'company' && isDemo ? { followUp: { balanceAtStart: 240_000, balance: 86_450.75 } } : {},
);
