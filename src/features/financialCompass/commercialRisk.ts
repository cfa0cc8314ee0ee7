/*
 * Fits a company's limits and debts into the shape of a risk report and makes the tiles from them.
 * What the reader returns is handed to the tile function, which lays it over the held report, if
 * there is one, and filters the tiles that come back. Amounts are taken partly from
 * readCommercialLimits and partly from the reply itself.
 */
import { RiskReportDetailControls } from '@/features/reports/commercial/riskReportDetailControls';
import { readCommercialLimits } from '@/features/reports/commercialLimits';
import type { CommercialLimitRiskResponse } from '@/features/reports/commercialLimitTypes';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { textOf } from '@/services/api/replyFields';

const DAILY_REPORT = 'GUNLUK_RAPOR';
const FOLLOW_UP_TILE = 6;

export type CommercialRisk = ReturnType<typeof readCommercialRisk>;

/** Gives the figures the form that they have in a risk report, so that the same cards and tiles draw both. */
export function readCommercialRisk(reply: CommercialLimitRiskResponse) {
  const { limit, debt, percentUsed, cash, nonCash, overdueDebt, ownReport } = readCommercialLimits(reply);
  const followUpDebt = reply.takibeAlindigiTarihtekiBorcTutarlariToplami;

  // totalDebt occurs twice with two meanings: the whole debt in the summary, the overdue one in
  // the accounts. The two counts turn a 0 into '', whereas followUpDebt is undefined only when the
  // reply has none, so that a 0 is kept. A talepId that is absent or not a number becomes 0.
  return {
    summary: {
      totalLimit: limit,
      totalDebt: debt,
      totalRatio: percentUsed,
      totalCashL: cash.limit,
      totalCashD: cash.debt,
      totalCashRatio: textOf(reply.nakdiProgress),
      totalNonCashL: nonCash.limit,
      totalNonCashD: nonCash.debt,
      totalNonCashRatio: textOf(reply.gayriNakdiProgress),
      totalGroupL: textOf(reply.toplamGrupLimit),
      totalGroupD: textOf(reply.toplamGrupBorc),
      totalGroupRatio: textOf(reply.grupProgress),
    },
    accounts: {
      nfinancialIns: textOf(reply.bildirimdeBulunanFinansKurulusuSayisi || ''),
      limitDate: textOf(reply.enGuncelLimitTahsisTarihi),
      fusingCreditDate: textOf(reply.ilkKrediKullandirimTarihi),
      lusingCreditDate: textOf(reply.sonKrediKullandirimTarihi),
      ndelayedAcc: textOf(reply.gecikmedekiHesapSayisi || ''),
      totalDebt: overdueDebt,
    },
    followUpDebt: followUpDebt == null ? undefined : textOf(followUpDebt),
    isFromDailyReport: reply.kaynakTablo === DAILY_REPORT,
    pdfRequest: { referansNo: textOf(reply.referansNo), talepId: Number(reply.guncelRiskRaporTalepId) || 0 },
    ownReport,
  };
}

/** The member's own tiles. Only the way to the loans in follow-up and the transferred debts come from the report. */
export function FinancialCompassDetailControls(
  risk: CommercialRisk,
  report: ReportDetail | undefined,
  onFollowUp: () => void,
) {
  // The order matters: the member's own figures come after the spread and replace the report's.
  // Without a report the spread adds nothing.
  const bean = {
    ...report?.riskReportBean,
    commercialLimitRiskInfoBean: risk.accounts,
    followUpLoansBeanUp: { totalBalanceWhenFollowUp: risk.followUpDebt },
  };
  const tiles = RiskReportDetailControls(bean, report?.nonPerformingCommLoans, onFollowUp);
  // The follow-up tile is left out only when the figures come from the daily report.
  return tiles.filter(({ id }) => id !== FOLLOW_UP_TILE || !risk.isFromDailyReport);
}
