/*
 * Converts the products of one kind, such as loans or cards, into the answer that the financial
 * compass shows: a list with details for each product, and totals over it. Closed products stay in
 * the list but count towards just one of the totals, the overdue debt of closed products. The
 * report is optional; where there is one, it sets the dates and decides whether banks are named.
 * Amounts are formatted as the last step, after all sums are done on plain numbers.
 */
import dayjs from 'dayjs';

import type * as Wire from '@/features/financialCompass/compassTypes';

import { lira, percentOf, type CreditLine, type Finances, type Loan } from './finances';
import { isLoan, monthName, type MonthStatus, type ReportedProduct } from './productHistory';
import type { Report } from './reports';
import { bankAlias, bankCodesOf } from './riskReport';

const DAY = 'DD.MM.YYYY';

/**
 * Without a report the date falls back to now, which gives the day before yesterday.
 */
export const lastReportedOn = (report?: Report) => dayjs(report?.createdAt).subtract(2, 'day');

/**
 * An item whose amount is missing adds nothing to the total.
 */
const sum = <Item>(items: Item[], amountOf: (item: Item) => number | undefined) =>
  items.reduce((total, item) => total + (amountOf(item) ?? 0), 0);

/**
 * Needs no more than a limit and a debt, so it serves a single product and the sum of many alike.
 */
const figuresOf = (line: CreditLine) => ({
  toplamLimit: lira(line.limit),
  toplamBorc: lira(line.debt),
  borcLimitOrani: `%${percentOf(line)}`,
  progress: percentOf(line),
});

/**
 * The period is put together from the last month in the list to the first, so it reads from old to
 * new only while the statuses come newest first. It needs at least one month.
 */
function performanceOf(product: ReportedProduct): Wire.PaymentPerformanceInfo {
  const payments = product.statuses.map(({ status, month }) => ({
    tarih: month.format('YYYY-MM-DD'),
    tarihAciklama: `${monthName(month)} ${month.year()}`,
    durum: status,
  }));
  const countOf = (status: MonthStatus) => payments.filter(({ durum }) => durum === status).length;
  return {
    basariliOdemeAdet: countOf('B'),
    gecikmeOdemeAdet: countOf('G'),
    kanuniTakipAdet: countOf('K'),
    bilinmeyenOdemeAdet: countOf('X'),
    donem: `${payments.at(-1)?.tarihAciklama} - ${payments[0]?.tarihAciklama}`,
    odemeDetayList: payments,
  };
}

/**
 * The number of instalments is 1.2 times the limit divided by the instalment, rounded up to full
 * years. A limit of 100000 with instalments of 4000 gives 120000 / 4000 = 30, or 2.5 years, and so
 * 36.
 */
const loanDetailOf = (loan: Loan): Wire.CompassProductDetail => ({
  krediTuru: loan.kind,
  taksitTutari: lira(loan.instalment),
  taksitSayisi: 12 * Math.ceil((1.2 * loan.limit) / loan.instalment / 12),
  kalanKrediTutari: lira(loan.debt),
  krediBorcOrani: `%${percentOf(loan)}`,
});

function detailOf(product: ReportedProduct, report?: Report): Wire.CompassProductDetail {
  const { limit, debt, overdue, followUp, isClosed, openedIn, lastMonth } = product;
  // Legal follow-up outranks closure: a product with both is shown as being in follow-up.
  const status = followUp ? 'Kanuni Takipte' : isClosed ? 'Kapalı' : 'Açık';
  const cardFigures = {
    toplamBorc: lira(debt),
    kullanilabilirLimit: lira(limit - debt),
    toplamTaksitliBakiye: lira(0.4 * debt),
  };
  // Several dates are derived from the last month on record. If that is March 2024, a closed
  // product was closed on 21.03.2024 and last reported on 28.03.2024, and a follow-up began on
  // 09.02.2024. An open product takes its reporting date from the report instead.
  return {
    ...(isLoan(product) ? { krediDurumu: status, ...loanDetailOf(product) } : { urunDurumu: status, ...cardFigures }),
    sorumlulukDurumu: 'Asıl Borçlu',
    gecikmedekiBorc: lira(overdue),
    takibeAlinanBakiye: lira(followUp),
    kanuniTakipTarihi: followUp ? lastMonth.subtract(1, 'month').date(9).format(DAY) : '-',
    acilisTarihi: openedIn.date(14).format(DAY),
    kapanisTarihi: isClosed ? lastMonth.date(21).format(DAY) : '-',
    bankaBildirimDonemi: (isClosed ? lastMonth.date(28) : lastReportedOn(report)).format(DAY),
    referansNo: product.referenceNo,
    odemePerformansBilgi: performanceOf(product),
    limitBorcTrendList: product.trend.map(standing => ({
      ay: monthName(standing.month),
      yil: standing.month.year(),
      limit: standing.limit,
      toplamBorc: Math.round(100 * standing.debt) / 100,
      dovizCinsi: 'TL',
    })),
  };
}

/** One kind's products with their totals. A report about somebody else gives the banks' aliases alone. */
export function compassAnswerOf(finances: Finances, products: ReportedProduct[], report: Report | undefined) {
  // Taken from all the finances, not from the products passed in, so a bank keeps the same alias
  // whichever kind of product is asked for.
  const bankCodes = bankCodesOf(finances);
  const open = products.filter(({ isClosed }) => !isClosed);
  const closed = products.filter(({ isClosed }) => isClosed);
  const total = { limit: sum(open, ({ limit }) => limit), debt: sum(open, ({ debt }) => debt) };

  // The bank's code and name are left out of the object altogether when the report is about
  // somebody else; the alias is there in both cases.
  const list = products.map((product): Wire.CompassProduct => ({
    ...figuresOf(product),
    ...(isLoan(product) && { krediTuru: product.kind, krediTutari: lira(product.limit) }),
    ...(!report?.about && { kurumKodu: product.bank.code, kurumAdi: product.bank.name }),
    kurumRumuzu: bankAlias(bankCodes.indexOf(product.bank.code)),
    kapaliMi: Boolean(product.isClosed),
    vadesiGecmisBorc: lira(product.overdue),
    sistemGuncellenmeTarihi: dayjs(report?.createdAt ?? lastReportedOn()).format(DAY),
    detayBilgi: detailOf(product, report),
  }));

  // The ratio is that of the summed figures, not an average of the products' ratios. Debts of 1000
  // on a limit of 10000 and 4000 on 5000 make 5000 on 15000, a third, although the single ratios
  // average 45 percent.
  const totals = {
    ...figuresOf(total),
    toplamAdet: open.length,
    kullanilabilirLimit: lira(total.limit - total.debt),
    krediTaksitlerToplami: lira(sum(open.filter(isLoan), loan => loan.instalment)),
    toplamVadesiGecmisBorc: lira(sum(open, ({ overdue }) => overdue)),
    kapaliToplamVadesiGecmisBorc: lira(sum(closed, ({ overdue }) => overdue)),
    riskRaporuHamData: report && { referansNo: report.referenceNo },
  };
  return { totals, list };
}
