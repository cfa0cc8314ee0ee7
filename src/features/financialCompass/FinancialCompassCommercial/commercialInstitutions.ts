/*
 * Turns the rows of a risk report into the cards of the limits page, one set by institution and
 * one by group, and sorts them. Amounts stay the text that the report gave and are parsed just for
 * comparing and dividing, so what is shown is not reformatted here. The sort options and the
 * sorting both come from `ORDERS`, which keeps their ids in step.
 */
import type { LimitRiskEntry } from '@/features/reports/riskReportTypes';
import { parseNumber } from '@/services/format';

import type { Bank } from '../products';

/**
 * Compared exactly with the bank name. A total row spelled otherwise would become a card.
 */
const TOTAL_ROW = 'Tüm Bankalar Toplam';
export const NO_AMOUNT = '0 TL';

/** One card of the limits page: an institution, or a group of them. */
export interface CommercialInstitution {
  /** Several cards may share one. */
  id: string;
  name: string;
  /** The bank's EFT code. */
  logo: string;
  organizationTitle: string;
  updateDate: string;
  /**
   * May be absent, unlike the cash and group amounts, which are filled with "0 TL". Whoever shows
   * it must deal with that.
   */
  totalLimit?: string;
  totalDebt?: string;
  debtRatio: number | string;
  cashLimit: string;
  cashDebt: string;
  nonCashLimit: string;
  nonCashDebt: string;
  groupLimit: string;
  groupDebt: string;
  delayedAccountCount?: number | string;
  delayedAmount?: string;
}

/**
 * `||` replaces empty text as well as absent text, while `??` on the ratio replaces only null and
 * undefined.
 */
const institutionOf = (row: LimitRiskEntry, position: number): CommercialInstitution => ({
  id: row.bankCode || row.organizationTitle || `inst-${position}`,
  name: row.bankName || '',
  logo: row.bankCode || '',
  organizationTitle: row.organizationTitle || '',
  updateDate: row.generalRevisedDate || '-',
  totalLimit: row.totalLimit,
  totalDebt: row.totalRisk,
  debtRatio: row.totalRatio ?? 0,
  cashLimit: row.cashLimit || NO_AMOUNT,
  cashDebt: row.cashRisk || NO_AMOUNT,
  nonCashLimit: row.nonCashLimit || NO_AMOUNT,
  nonCashDebt: row.nonCashRisk || NO_AMOUNT,
  groupLimit: row.groupLimit || NO_AMOUNT,
  groupDebt: row.groupRisk || NO_AMOUNT,
  delayedAccountCount: row.overdueAccountCount,
  delayedAmount: row.totalOverdueAmount,
});

/**
 * The later fields override those of the institution card. The rest, such as the cash limits,
 * still belong to the single row and are not summed over the group.
 */
const groupOf = (row: LimitRiskEntry, position: number): CommercialInstitution => ({
  ...institutionOf(row, position),
  id: row.organizationTitle || row.bankName || `group-${position}`,
  name: `Grup ${row.organizationTitle || row.bankName || ''}`,
  totalLimit: row.groupLimit,
  totalDebt: row.groupRisk,
  debtRatio: row.groupRatio ?? 0,
});

/** The cards of both views. A group stands where its first row stood, with the figures of its last. */
export function commercialCardsOf(limitRiskList: LimitRiskEntry[]) {
  const rows = limitRiskList.filter(({ bankName }) => bankName !== TOTAL_ROW);
  // Setting a key again in a Map replaces the value but keeps its place, which is what gives the
  // order described above. "0 TL" is non-empty text, so such a row still makes a group.
  const groups = new Map(
    rows.flatMap((row, position) =>
      row.groupLimit
        ? [[row.organizationTitle || row.bankName || row.bankCode || '', groupOf(row, position)] as const]
        : [],
    ),
  );
  return { institution: rows.map(institutionOf), group: [...groups.values()] };
}

/** In per cent of whole lira, and not capped. */
export function calculateDebtRatio(debt: string | undefined, limit: string | undefined) {
  const limitAmount = parseNumber(limit);
  return limitAmount > 0 ? Math.round((parseNumber(debt) * 100) / limitAmount) : 0;
}

const ORDERS = [
  { id: 'limit-asc', by: 'totalLimit', sign: 1, group: 'Limite Göre (Artan)', institution: 'Toplam Limit (Artan)' },
  { id: 'limit-desc', by: 'totalLimit', sign: -1, group: 'Limite Göre (Azalan)', institution: 'Toplam Limit (Azalan)' },
  { id: 'debt-asc', by: 'totalDebt', sign: 1, group: 'Borca Göre (Artan)', institution: 'Toplam Borç (Artan)' },
  { id: 'debt-desc', by: 'totalDebt', sign: -1, group: 'Borca Göre (Azalan)', institution: 'Toplam Borç (Azalan)' },
] as const;

export const GROUP_SORT_OPTIONS = ORDERS.map(({ id, group }) => ({ id, label: group }));
export const INSTITUTION_SORT_OPTIONS = ORDERS.map(({ id, institution }) => ({ id, label: institution }));

export function sortInstitutions(cards: CommercialInstitution[], choice: string) {
  // An empty or unknown choice returns the given array itself, in report order. Otherwise a copy
  // is sorted, as `sort` would reorder the caller's array. For descending, 20.000 against 1.000
  // gives -1 × 19.000, so the larger comes first.
  const order = ORDERS.find(({ id }) => id === choice);
  if (!order) return cards;
  return [...cards].sort((a, b) => order.sign * (parseNumber(a[order.by]) - parseNumber(b[order.by])));
}

export const bankOf = ({ logo, name, organizationTitle }: CommercialInstitution): Bank => ({
  code: logo,
  name,
  alias: organizationTitle,
});
