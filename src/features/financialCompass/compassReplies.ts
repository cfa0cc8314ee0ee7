/*
 * Translates the replies about cards, loans and overdrafts into the product types that the screens
 * use. Each reply goes through groupOf, which reads the totals and hands every listed product to a
 * reader; that one in turn reads the detail, the payment performance and the trend. Almost any
 * wire field may be absent, so the small readers at the top settle what absence becomes. The
 * spending alert comes from a reply of its own and takes no part in this path.
 */
import { THRESHOLD_TYPES, type AlertConfiguration } from '@/features/alerts/alertTypes';
import { listOf, numberOf, textOf } from '@/services/api/replyFields';
import { parseFormattedNumberValue } from '@/services/format';

import type * as Wire from './compassTypes';
import type { PaymentPerformance, Product, ProductGroup, SpendingAlert, TrendPoint } from './products';

/**
 * Folds an empty text into undefined, so that later code has a single sign for "not reported".
 */
const reported = (field: string | number | undefined) => textOf(field) || undefined;

const trendPointOf = (point: Wire.LimitDebtTrendPoint): TrendPoint => ({
  month: textOf(point.ay),
  year: textOf(point.yil),
  limit: numberOf(point.limit),
  debt: numberOf(point.toplamBorc),
  currency: textOf(point.dovizCinsi),
});

/**
 * The counts get no default of 0, because the page words a 0 and an absent count differently for
 * delayed payments and follow-up.
 */
const performanceOf = (info: Wire.PaymentPerformanceInfo): PaymentPerformance => ({
  onTime: numberOf(info.basariliOdemeAdet),
  delayed: numberOf(info.gecikmeOdemeAdet),
  followUp: numberOf(info.kanuniTakipAdet),
  unknown: numberOf(info.bilinmeyenOdemeAdet),
  period: reported(info.donem),
  months: listOf(info.odemeDetayList).map(month => ({
    date: textOf(month.tarih),
    label: textOf(month.tarihAciklama),
    status: textOf(month.durum),
  })),
});

const detailOf = (detail: Wire.CompassProductDetail): Product['detail'] => ({
  responsibility: reported(detail.sorumlulukDurumu),
  followUpBalance: reported(detail.takibeAlinanBakiye),
  followUpDate: reported(detail.kanuniTakipTarihi),
  debtInDelay: reported(detail.gecikmedekiBorc),
  openedOn: reported(detail.acilisTarihi),
  closedOn: reported(detail.kapanisTarihi),
  reportingPeriod: reported(detail.bankaBildirimDonemi),
  reference: reported(detail.referansNo),
  loanType: reported(detail.krediTuru),
  instalment: reported(detail.taksitTutari),
  instalmentCount: reported(detail.taksitSayisi),
  remainingPrincipal: reported(detail.kalanKrediTutari),
  debt: reported(detail.toplamBorc),
  availableLimit: reported(detail.kullanilabilirLimit),
  instalmentBalance: reported(detail.toplamTaksitliBakiye),
});

export function readProduct(product: Wire.CompassProduct): Product {
  // With an empty object in place of a missing detail, the readers below still run and leave its
  // fields unreported.
  const detail = product.detayBilgi ?? {};
  // The trend arrives newest first and is turned round, because getCurrentMonthIndex takes the
  // last point for the newest. reverse works in place, but on the array that map has made, so the
  // reply keeps its order. isFromRiskReport is false only until groupOf sets it from the totals.
  return {
    bank: { code: reported(product.kurumKodu), name: reported(product.kurumAdi), alias: reported(product.kurumRumuzu) },
    isClosed: Boolean(product.kapaliMi),
    status: reported(detail.urunDurumu),
    debt: reported(product.toplamBorc),
    limit: reported(product.toplamLimit),
    overdueDebt: reported(product.vadesiGecmisBorc),
    ratio: reported(product.borcLimitOrani),
    percentUsed: numberOf(product.progress) ?? 0,
    reportedOn: reported(product.sistemGuncellenmeTarihi),
    loanAmount: reported(product.krediTutari),
    loanType: reported(product.krediTuru),
    detail: detailOf(detail),
    performance: performanceOf(detail.odemePerformansBilgi ?? {}),
    trend: listOf(detail.limitBorcTrendList).map(trendPointOf).reverse(),
    isFromRiskReport: false,
  };
}

/** A loan keeps its status and its ratio in fields of its own. */
const readLoan = (loan: Wire.CompassProduct): Product => ({
  ...readProduct(loan),
  status: reported(loan.detayBilgi?.krediDurumu),
  ratio: reported(loan.detayBilgi?.krediBorcOrani),
});

function groupOf(
  totals: Wire.CreditCardInfoResult & Wire.CreditInfoResult,
  list: Wire.CompassProduct[] | undefined,
  readOne = readProduct,
): ProductGroup {
  // Holds for the whole reply and is copied to each product, where it decides whether the summary
  // has a reference row.
  const isFromRiskReport = Boolean(totals.riskRaporuHamData);
  // products stays undefined when the reply has no list, which keeps that apart from an empty one.
  // The count prefers the reply's own: with toplamAdet absent, a list of 3 counts as 3, and no
  // list as 0.
  return {
    products: list === undefined ? undefined : listOf(list).map(row => ({ ...readOne(row), isFromRiskReport })),
    // For a member without products the banks report no list at all.
    count: textOf(totals.toplamAdet ?? list?.length ?? 0),
    debt: textOf(totals.toplamBorc),
    limit: textOf(totals.toplamLimit),
    ratio: textOf(totals.borcLimitOrani),
    availableLimit: textOf(totals.kullanilabilirLimit),
    instalments: textOf(totals.krediTaksitlerToplami),
    percentUsed: numberOf(totals.progress) ?? 0,
    overdueDebt: textOf(totals.toplamVadesiGecmisBorc),
    closedOverdueDebt: textOf(totals.kapaliToplamVadesiGecmisBorc),
  };
}

export const readCards = (reply: Wire.CreditCardInfoResult) => groupOf(reply, reply.bankaKartList);
export const readLoans = (reply: Wire.CreditInfoResult) => groupOf(reply, reply.krediList, readLoan);
export const readOverdrafts = (reply: Wire.OverdraftAccountInfoResult) => groupOf(reply, reply.ekHesapList);

export function readSpendingAlert(reply: AlertConfiguration): SpendingAlert {
  const rule = reply.uyariTanimDetaylari?.BORC;
  // Only a rule of the type BORC.over supplies its criterion; any other kind of rule is passed
  // over.
  const criterion = rule?.uyariTurId === THRESHOLD_TYPES.BORC.over ? textOf(rule.kriterDegeri) : '';
  // A result of 0 or NaN becomes undefined, so that a limit that is present is never 0.
  return { limit: parseFormattedNumberValue(criterion) || undefined };
}
