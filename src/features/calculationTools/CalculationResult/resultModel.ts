/*
 * Turns a calculator's kind, the server's reply and the member's card figures into a view of the
 * result, and that view into a text for sharing. A table keyed by kind names the rows, the share
 * title and the disclaimer. describeResult looks the kind up there and fills the rows from the
 * reply, and prepareSharingText works on what describeResult returned, so both show the same
 * figures. No state is kept between calls, and a kind without a layout gives an empty view instead
 * of an error.
 */
import type { IconName } from '@/components/Icon/Icon';
import type { Translate } from '@/services/translations/i18n';

import type { CalculationResponse, CardFigures, ResultField } from '../calculationTypes';
import { CALCULATOR_TYPES } from '../calculatorTypes';
import { inLiras } from '../fieldRules';

export interface CalculationResultRow {
  /** Names the row in element identifiers. */
  elementKey: string;
  /** A CMS key. */
  label: string;
  /** As the server wrote it; "" when it sent none. */
  value: string;
}

/**
 * Ties a field of the reply to the row that shows it.
 */
interface RowSource {
  field: ResultField;
  label: string;
  /** Where that is not the field's name. */
  elementKey?: string;
  /** Left out when its figure is absent, empty or 0. */
  isOptional?: boolean;
}

interface ResultLayout {
  shareTitle: string;
  rows: RowSource[];
  disclaimer?: { iconName: IconName; text: string };
}

/**
 * Shared by the overdraft and the card layouts.
 */
const PAYMENT_HABITS = { iconName: 'graphAnalyticArrow', text: 'calculation.cardpayment.explanation' } as const;

/**
 * The order of the rows here is the order in the view and in the shared text. Partial makes a
 * lookup possibly undefined, so a reader must allow for a kind that has no entry. In the KMH
 * layout the row named toplamOdeme reads the field odeme: a reply with odeme '9 TL' and
 * toplamOdeme '1 TL' shows '9 TL'.
 */
const LAYOUTS: Partial<Record<string, ResultLayout>> = {
  [CALCULATOR_TYPES.RENT_INCREASE]: {
    shareTitle: 'calculation.renticreasecalculation.title',
    rows: [
      { field: 'yeniKiraTutari', label: 'calculation.newrentamount.title' },
      { field: 'kiraArtisOrani', label: 'calculation.rentincreaserate.title', elementKey: 'kiraArtisOranı' },
      { field: 'kiraArtisTutari', label: 'calculation.rentincreaseamount.title' },
    ],
  },
  [CALCULATOR_TYPES.CREDIT_CALCULATE]: {
    shareTitle: 'calculation.loancalculation.title',
    rows: [
      { field: 'krediTutari', label: 'calculation.loanamount.title' },
      { field: 'vadeSayisi', label: 'calculation.term.title' },
      { field: 'aylikTaksit', label: 'calculation.installmentamount.title' },
      { field: 'toplamOdeme', label: 'calculation.totalrepayment.amount.title' },
      { field: 'krediTahsisUcreti', label: 'calculation.loanallocationfee.title', isOptional: true },
    ],
    disclaimer: { iconName: 'info', text: 'calculation.annualcostrate.explanation' },
  },
  [CALCULATOR_TYPES.KMH]: {
    shareTitle: 'calculation.overdraftcalculation.title',
    rows: [
      { field: 'odenecekFaiz', label: 'calculation.interestamount.title' },
      { field: 'odenecekVergi', label: 'calculation.taxamount.title' },
      { field: 'odeme', label: 'calculation.repaymentamount.title', elementKey: 'toplamOdeme' },
      { field: 'odenecekGecikmeFaizi', label: 'calculation.latepayment.title', isOptional: true },
    ],
    disclaimer: PAYMENT_HABITS,
  },
  [CALCULATOR_TYPES.CREDIT_CARD_MIN_PAYMENT]: {
    shareTitle: 'calculation.creditcartminpayment.title',
    rows: [{ field: 'asgariOdemeTutari', label: 'calculation.minpaymentamount.title' }],
    disclaimer: PAYMENT_HABITS,
  },
};

/**
 * Each elementKey is also the name under which the figure is looked up in CardFigures, so it
 * cannot be renamed for the identifiers alone.
 */
const CARD_EXTRAS = [
  { elementKey: 'toplamLimit', label: 'calculation.totallimit.title', iconName: 'wallet' },
  { elementKey: 'donemBorcu', label: 'calculation.statementbalance.title', iconName: 'moneyPile' },
] as const;

/**
 * An optional row is dropped when its figure is falsy: missing, '' or the number 0, but not the
 * text '0,00 TL'. The other rows stay, and ?? turns just null and undefined into '', so a term of
 * 0 is shown as '0'. With a null result the rows that are not optional remain, all with ''.
 */
const rowsOf = (sources: RowSource[], result: CalculationResponse | null): CalculationResultRow[] =>
  sources
    .filter(({ field, isOptional }) => !isOptional || result?.[field])
    .map(({ field, label, elementKey = field }) => ({ elementKey, label, value: String(result?.[field] ?? '') }));

/** What the card calculator shows beside its result: the free share of the limit, and the member's own figures. */
function cardDetailsOf(result: CalculationResponse, figures: Partial<CardFigures>) {
  // Number('') would be 0, a full-looking answer for a missing figure, so blank text becomes NaN
  // first. '45.5' gives 45.5 and 0 stays 0, while '%45' is no number and gives NaN.
  const percent = Number(String(result.kullanilabilirLimit ?? '').trim() || NaN);
  // The share is undefined when unreadable, which keeps it apart from a real 0. A figure the
  // member has not given counts as 0.
  return {
    availablePercent: Number.isNaN(percent) ? undefined : percent,
    extras: CARD_EXTRAS.map(extra => ({ ...extra, value: inLiras(figures[extra.elementKey] ?? 0) })),
  };
}

/** What the result page shows. Nothing is worked out here: every figure of a row is the server's. */
export function describeResult(kind: string, result: CalculationResponse | null, figures: Partial<CardFigures>) {
  // An unknown kind falls back to {}: no title, no rows, no disclaimer, and so hasFigures is
  // false.
  const { shareTitle, rows: sources = [], disclaimer } = LAYOUTS[kind] ?? {};
  const rows = rowsOf(sources, result);
  // A link or a reload brings no result, or that of another calculator.
  const hasFigures = rows.some(({ value }) => value !== '');
  const isCard = kind === CALCULATOR_TYPES.CREDIT_CARD_MIN_PAYMENT;
  // The member's figures alone do not make a card: it also takes a reply with a filled row.
  // Otherwise old figures could stand beside an empty result.
  const card = isCard && result && hasFigures ? cardDetailsOf(result, figures) : undefined;
  return { shareTitle, rows, hasFigures, card, disclaimer };
}

/**
 * Derived from the function, so a key added to its return value reaches the readers of the view by
 * itself.
 */
export type ResultView = ReturnType<typeof describeResult>;

export function prepareSharingText({ shareTitle, rows, card }: ResultView, t: Translate, storePage: string) {
  // A kind without a layout has no title of its own and is shared under the general one.
  const title = t(shareTitle ?? 'calculation.calculationresult.title');
  // Lines within a paragraph are parted by one line break, paragraphs by an empty line.
  const linesOf = (figures: CalculationResultRow[]) => figures.map(row => `${t(row.label)}: ${row.value}`).join('\n');
  const invitation = `${title}\n${t('calculation.download.explanation')} ${storePage}`;
  // The card's own figures form a paragraph between the rows and the invitation. Without a card
  // the spread adds nothing, so no empty paragraph is left behind. The free share and the
  // disclaimer are not shared.
  const paragraphs = [title, linesOf(rows), ...(card ? [linesOf(card.extras)] : []), invitation];
  return { title: `Veltora ${title}`, message: paragraphs.join('\n\n') };
}
