/*
 * Answers calls about cards, loans, overdrafts and limit risk. Each goes through aboutSubject,
 * which settles from the request's raporReferansNo whose finances are meant and as of which
 * report, then merges the answer into the accepted envelope. The three product calls share one
 * handler built in a loop. The limit risk call takes its figures from the risk report and renames
 * them, so the two agree.
 */
import dayjs from 'dayjs';

import type * as Wire from '@/features/financialCompass/compassTypes';
import type { CommercialLimitRiskResponse } from '@/features/reports/commercialLimitTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, NO_SUCH_REPORT } from '../envelope';
import { compassAnswerOf, lastReportedOn } from '../world/compassProducts';
import type { Member } from '../world/members';
import { financesOn } from '../world/productHistory';
import { aReport, newestReport, RISK_REPORT, type Report } from '../world/reports';
import { riskReportOf } from '../world/riskReport';

const { FinancialCompass } = Endpoints;

/** The same figures as in the subject's risk report, under the names that this answer has for them. */
function commercialLimitsOf(subject: Member, report: Report | undefined): CommercialLimitRiskResponse {
  // Without a report, aReport() stands in so that the figures can still be worked out. The fields
  // that identify a report are added at the end, and only when a real one was passed in.
  const bean = riskReportOf(subject, report ?? aReport()).riskReportBean;
  // The empty object lets the destructuring go through when there is no riskReportBean. Both names
  // are then undefined and the result is {}, which the route still sends as an accepted answer.
  const { commercialLimitRiskSummaryBean: summary, commercialLimitRiskInfoBean: accounts } = bean ?? {};
  if (!summary || !accounts) return {};
  return {
    toplamLimit: summary.totalLimit,
    toplamBorc: summary.totalDebt,
    toplamLimitBorcOrani: `%${summary.totalRatio}`,
    progress: summary.totalRatio,
    guncellemeTarihi: lastReportedOn(report).format('DD/MM/YYYY'),
    toplamNakdiLimit: summary.totalCashL,
    toplamNakdiBorc: summary.totalCashD,
    toplamNakdiLimitBorcOrani: summary.totalCashRatio,
    nakdiProgress: summary.totalCashRatio,
    toplamGayriNakdiLimit: summary.totalNonCashL,
    toplamGayriNakdiBorc: summary.totalNonCashD,
    toplamGayriNakdiLimitBorcOrani: summary.totalNonCashRatio,
    gayriNakdiProgress: summary.totalNonCashRatio,
    toplamGrupLimit: summary.totalGroupL,
    toplamGrupBorc: summary.totalGroupD,
    grupProgress: summary.totalGroupRatio,
    bildirimdeBulunanFinansKurulusuSayisi: accounts.nfinancialIns,
    enGuncelLimitTahsisTarihi: accounts.limitDate,
    ilkKrediKullandirimTarihi: accounts.fusingCreditDate,
    sonKrediKullandirimTarihi: accounts.lusingCreditDate,
    gecikmedekiHesapSayisi: accounts.ndelayedAcc,
    gecikmedekiBorcToplami: accounts.totalDebt,
    takibeAlindigiTarihtekiBorcTutarlariToplami: bean?.followUpLoansBeanUp?.totalBalanceWhenFollowUp,
    ...(report && {
      referansNo: report.referenceNo,
      guncelRiskRaporTalepId: report.requestId,
      detayReferansNo: report.referenceNo,
      detayTalepId: String(report.requestId),
      raporTarihi: dayjs(report.createdAt).format('DD.MM.YYYY'),
    }),
  };
}

export function financialCompassRoutes(api: Api) {
  /** Answers about the member, or about the subject of one of the member's own reports. */
  function aboutSubject(path: string, answer: (subject: Member, report?: Report) => ApiResponseEnvelope) {
    api.member<Wire.CompassRequest, ApiResponseEnvelope>(path, ({ body, member }) => {
      // Only the member's own reports are searched, so a reference number from anybody else's
      // counts as unknown.
      const report = member.reports.find(({ referenceNo }) => referenceNo === body.raporReferansNo);
      // A request without a reference number is valid: report stays undefined and the answer is
      // about the member. Only a number that was given and not found is refused.
      if (body.raporReferansNo && !report) return NO_SUCH_REPORT;
      // A report without `about` is about the member who holds it. The answer is spread last, so
      // its fields win over those of accepted.
      return { ...accepted, ...answer(report?.about ?? member, report) };
    });
  }

  // `as const` keeps the kinds as literal types, which is what lets `kind` index the finances
  // below.
  for (const [path, kind, listName] of [
    [FinancialCompass.GetCreditCardInfo, 'cards', 'bankaKartList'],
    [FinancialCompass.GetCreditInfo, 'loans', 'krediList'],
    [FinancialCompass.GetOverdraftAccountInfo, 'overdrafts', 'ekHesapList'],
  ] as const) {
    aboutSubject(path, ({ finances }, report): Wire.CreditCardInfoResult & Wire.CreditInfoResult => {
      // With a report, the products are asked for as of its creation time; without one, the date
      // passed on is undefined.
      const products = financesOn(finances, report?.createdAt)[kind];
      if (!products) return {};
      const { totals, list } = compassAnswerOf(finances, products, report);
      // The computed key gives each call its own list name: 'cards' goes out under bankaKartList,
      // 'loans' under krediList.
      return { ...totals, [listName]: list };
    });
  }

  aboutSubject(FinancialCompass.GetLimitRisk, (subject, report) =>
    commercialLimitsOf(subject, report ?? newestReport(subject, RISK_REPORT)),
  );
}
