import dayjs from 'dayjs';

import type { CashCheckSummaryResponse } from '@/features/dashboard/dashboardTypes';
import type * as Wire from '@/features/financialCompass/compassTypes';
import type { CommercialLimitRiskResponse } from '@/features/reports/commercialLimitTypes';
import { Endpoints } from '@/services/endpoints';
import { formatExactLiras } from '@/services/format';

import type { Api } from '../api';
import { accepted } from '../envelope';
import type { BankProduct, CreditLine, Finances, Loan } from '../world/finances';
import type { Member } from '../world/members';
import { newestReport, RISK_REPORT } from '../world/reports';

const { Dashboard, FinancialCompass } = Endpoints;

const CHEQUE_INDEX_RANGES = [
  { min: 0, max: 0 },
  { min: 1, max: 500 },
  { min: 501, max: 999 },
  { min: 1000, max: 1000 },
];

const lira = (amount = 0) => formatExactLiras(amount);
const percentOf = ({ debt, limit }: CreditLine) => (limit ? Math.round((100 * debt) / limit) : 0);
const sum = <Item>(items: Item[], amountOf: (item: Item) => number | undefined) =>
  items.reduce((total, item) => total + (amountOf(item) ?? 0), 0);

const together = (lines: CreditLine[]): CreditLine => ({
  limit: sum(lines, line => line.limit),
  debt: sum(lines, line => line.debt),
  overdue: sum(lines, line => line.overdue),
});

const lastReportedOn = () => dayjs().subtract(2, 'day');

const figuresOf = (line: CreditLine) => ({
  toplamLimit: lira(line.limit),
  toplamBorc: lira(line.debt),
  borcLimitOrani: `%${percentOf(line)}`,
  progress: percentOf(line),
});

const productOf = (product: BankProduct): Wire.CompassProduct => ({
  ...figuresOf(product),
  kurumKodu: product.bank.code,
  kurumAdi: product.bank.name,
  kapaliMi: Boolean(product.isClosed),
  vadesiGecmisBorc: lira(product.overdue),
  sistemGuncellenmeTarihi: lastReportedOn().format('DD.MM.YYYY'),
});

const loanOf = (loan: Loan) => ({ ...productOf(loan), krediTuru: loan.kind, krediTutari: lira(loan.limit) });

const openOnes = <Product extends BankProduct>(products: Product[]) => products.filter(({ isClosed }) => !isClosed);

function totalsOf(products: BankProduct[]) {
  const total = together(openOnes(products));
  return {
    ...figuresOf(total),
    toplamAdet: openOnes(products).length,
    kullanilabilirLimit: lira(total.limit - total.debt),
    toplamVadesiGecmisBorc: lira(total.overdue),
  };
}

function commercialLimitsOf({ cash, nonCash }: NonNullable<Finances['commercial']>): CommercialLimitRiskResponse {
  const total = together([cash, nonCash]);
  return {
    toplamLimit: lira(total.limit),
    toplamBorc: lira(total.debt),
    toplamLimitBorcOrani: `%${percentOf(total)}`,
    progress: percentOf(total),
    guncellemeTarihi: lastReportedOn().format('DD/MM/YYYY'),
    gecikmedekiBorcToplami: lira(total.overdue),
    toplamNakdiLimit: lira(cash.limit),
    toplamNakdiBorc: lira(cash.debt),
    toplamNakdiLimitBorcOrani: percentOf(cash),
    toplamGayriNakdiLimit: lira(nonCash.limit),
    toplamGayriNakdiBorc: lira(nonCash.debt),
    toplamGayriNakdiLimitBorcOrani: percentOf(nonCash),
  };
}

function ownRiskReportOf(member: Member): CommercialLimitRiskResponse | undefined {
  const report = newestReport(member, RISK_REPORT);
  return (
    report && {
      detayReferansNo: report.referenceNo,
      detayTalepId: String(report.requestId),
      raporTarihi: dayjs(report.createdAt).format('DD.MM.YYYY'),
    }
  );
}

export function financialCompassRoutes(api: Api) {
  api.member<void, Wire.CreditCardInfoResult>(FinancialCompass.GetCreditCardInfo, ({ member }) => {
    const { cards } = member.finances;
    return { ...accepted, ...(cards && { ...totalsOf(cards), bankaKartList: cards.map(productOf) }) };
  });

  api.member<void, Wire.CreditInfoResult>(FinancialCompass.GetCreditInfo, ({ member }) => {
    const { loans } = member.finances;
    if (!loans) return accepted;
    const krediTaksitlerToplami = lira(sum(openOnes(loans), loan => loan.instalment));
    return { ...accepted, ...totalsOf(loans), krediTaksitlerToplami, krediList: loans.map(loanOf) };
  });

  api.member<void, Wire.OverdraftAccountInfoResult>(FinancialCompass.GetOverdraftAccountInfo, ({ member }) => {
    const { overdrafts } = member.finances;
    return { ...accepted, ...(overdrafts && { ...totalsOf(overdrafts), ekHesapList: overdrafts.map(productOf) }) };
  });

  api.member<void, CommercialLimitRiskResponse>(FinancialCompass.GetLimitRisk, ({ member }) => {
    const { commercial } = member.finances;
    return { ...accepted, ...(commercial && { ...commercialLimitsOf(commercial), ...ownRiskReportOf(member) }) };
  });

  api.member<void, CashCheckSummaryResponse>(Dashboard.CheckCard, ({ member }) => {
    const { cheques } = member.finances;
    if (!cheques) return { ...accepted, cekOzetiGosterilecekMi: false };
    return {
      ...accepted,
      cekOzetiGosterilecekMi: true,
      endeks: String(cheques.index),
      odenmemisCekAdet: cheques.unpaid,
      raporTarihi: lastReportedOn().format('DD.MM.YYYY'),
      referansNo: `VC${member.memberNo}`,
      skorAralikBeanList: CHEQUE_INDEX_RANGES,
    };
  });
}
