import { formatExactLiras } from '@/services/format';

import type { Member } from './members';
import { addMemberPart } from './parts';

/** Amounts are in lira. A loan's limit is the amount that was lent. */
export interface CreditLine {
  limit: number;
  debt: number;
  overdue?: number;
}

interface Bank {
  code: string;
  name: string;
}

export interface BankProduct extends CreditLine {
  bank: Bank;
  isClosed?: boolean;
  /** The balance that was taken into legal follow-up. */
  followUp?: number;
  /** The status of its last months, newest first: "BBG". */
  payments?: string;
}

export interface Loan extends BankProduct {
  kind: string;
  instalment: number;
}

/** What the banks report about a member. */
export interface Finances {
  cards?: BankProduct[];
  loans?: Loan[];
  overdrafts?: BankProduct[];
  commercial?: { cash: CreditLine; nonCash: CreditLine; banks?: Bank[] };
}

export const lira = (amount = 0) => formatExactLiras(amount);
export const percentOf = ({ debt, limit }: CreditLine) => (limit ? Math.round((100 * debt) / limit) : 0);

export const MELTEM = { code: '905', name: 'Meltem Finansman' };
export const MERIDYEN = { code: '901', name: 'Meridyen Bankası' };
export const POYRAZ = { code: '902', name: 'Poyraz Bank' };
export const LODOS = { code: '903', name: 'Lodos Katılım' };
export const KARAYEL = { code: '904', name: 'Karayel Bankası' };

export const BANKS = [KARAYEL, LODOS, MELTEM, MERIDYEN, POYRAZ];

const personalFinances = (): Finances => ({
  cards: [
    { bank: MERIDYEN, limit: 85_000, debt: 24_318.4 },
    { bank: POYRAZ, limit: 40_000, debt: 6096.85 },
    { bank: LODOS, limit: 15_000, debt: 0, isClosed: true },
  ],
  loans: [
    { bank: MERIDYEN, kind: 'Taşıt Kredisi', limit: 320_000, debt: 148_760.12, instalment: 12_480.5 },
    { bank: LODOS, kind: 'İhtiyaç Kredisi', limit: 60_000, debt: 18_204.3, instalment: 3215.75 },
  ],
  overdrafts: [{ bank: POYRAZ, limit: 20_000, debt: 2750 }],
});

/** The same debts, with a past: one payment is overdue, and more has been closed. */
function demoFinances(): Finances {
  const { cards = [], loans = [], overdrafts = [] } = personalFinances();
  return {
    cards: cards.map(card =>
      card.bank === POYRAZ ? { ...card, overdue: 1250, payments: 'GBBBBBBBGBBBBBBBXX' } : card,
    ),
    loans: [
      ...loans,
      { bank: MELTEM, kind: 'İhtiyaç Kredisi', limit: 24_000, debt: 0, instalment: 1480.25, isClosed: true },
    ],
    overdrafts: [...overdrafts, { bank: MERIDYEN, limit: 7500, debt: 0, isClosed: true }],
  };
}

const companyFinances = (): Finances => ({
  commercial: { cash: { limit: 8_500_000, debt: 3_642_180.45 }, nonCash: { limit: 4_000_000, debt: 1_120_000 } },
});

const LOAN_KEYS: Partial<Record<string, string>> = { 'Konut Kredisi': 'KONUT', 'Taşıt Kredisi': 'TASIT' };

/** The right answers to the credit-history question. */
export const creditHistoryOf = ({ finances: { cards = [], loans = [], overdrafts = [] }, formerProducts }: Member) => [
  ...formerProducts,
  ...cards.map(({ bank }) => ({ bank, kind: 'KART' })),
  ...loans.map(({ bank, kind }) => ({ bank, kind: LOAN_KEYS[kind] ?? 'IHTIYAC' })),
  ...overdrafts.map(({ bank }) => ({ bank, kind: 'KMH' })),
];

declare module './members' {
  interface Member {
    finances: Finances;
    /** Closed too long ago for any report or page. Only the credit-history question still knows of them. */
    formerProducts: { bank: Bank; kind: string }[];
  }
}

addMemberPart(({ kind, isDemo }) => {
  if (kind === 'applicant') return { finances: {}, formerProducts: [{ bank: MERIDYEN, kind: 'KART' }] };
  const finances = kind === 'company' ? companyFinances() : isDemo ? demoFinances() : personalFinances();
  return { finances, formerProducts: [] };
});
