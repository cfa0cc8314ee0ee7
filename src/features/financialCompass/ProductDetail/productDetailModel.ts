/*
 * Works out the texts and choices of a product's page from its figures, without state or requests.
 * Tables hold the wording by kind, and the functions pick from them, translate with the t they are
 * given and fill in the amounts. Absent figures arrive as undefined and turn into '-' or a text
 * for missing data here. Whose product it is changes the words of the warning and of the follow-up
 * count.
 */
import type { IconName } from '@/components/Icon/Icon';
import { MONTH_NAMES } from '@/services/format/dates';
import { lowerCase } from '@/services/format/typedText';
import type { Translate } from '@/services/translations/i18n';

import type { InfoCardEntry } from '../parts/InfoCards';
import { isOverDueDebt } from '../productAmounts';
import type { PaymentPerformance, Product, ProductKind, TrendPoint } from '../products';

type InfoRow = [key: string, title: string, value: string | undefined];

const NO_DATA = 'financialcompass.notreceiveddata';

/**
 * Functions rather than plain lists, because isClosed swaps a row: a closed card shows its limit
 * in place of the available one, a closed overdraft its closing date in place of the opening one.
 */
const INFO_ROWS: Record<ProductKind, (product: Product) => InfoRow[]> = {
  card: ({ detail, isClosed, limit }) => [
    ['totalDebt', 'common.totaldebt', detail.debt],
    isClosed
      ? ['availableLimit', 'financialcompass.creditcardlimit', limit]
      : ['availableLimit', 'homepage.financialcompass.availablelimit.title', detail.availableLimit],
    ['totalInstallmentBalance', 'financialcompass.totalinstallmentbalance.title', detail.instalmentBalance],
  ],
  loan: ({ detail, loanAmount }) => [
    ['creditAmount', 'financialcompass.loanamount', loanAmount],
    ['installmentAmount', 'financialcompass.installmentamount', detail.instalment],
    ['remainingCreditAmount', 'financialcompass.outstandingprincipal', detail.remainingPrincipal],
    ['installmentCount', 'financialcompass.numberofinstallment', detail.instalmentCount],
  ],
  overdraft: ({ detail, isClosed, debt, limit, status }) => [
    ['toplamBorc', 'common.totaldebt', debt],
    ['toplamLimit', 'common.totallimit', limit],
    ['creditStatus', 'financialcompass.loanstatus', status],
    isClosed
      ? ['closingDate', 'financialcompass.closeddate', detail.closedOn]
      : ['openingDate', 'financialcompass.opendate', detail.openedOn],
  ],
};

/** On a loan an empty figure and a bare 0 count as not reported, too. */
export function getInfoCards(kind: ProductKind, product: Product, t: Translate): InfoCardEntry[] {
  return INFO_ROWS[kind](product).map(([key, title, value]) => {
    // A loan's '0' becomes '-', while a card keeps it. Only the bare text counts: '0 TL' stays as
    // it is.
    const isBlank = kind === 'loan' && (value === '' || value === '0');
    return { key, title: t(title), subTitle: value === undefined || isBlank ? '-' : value };
  });
}

export interface PaymentPerformanceFigure extends InfoCardEntry {
  icon: IconName;
  /** Some month went this way. */
  hasMonths: boolean;
}

export function getPaymentPerformanceDetails(
  { onTime, delayed, followUp }: PaymentPerformance,
  isThirdPerson: boolean,
  t: Translate,
): PaymentPerformanceFigure[] {
  // A count of 3 gives `some`, 0 the translated `none`, and undefined the text for missing data.
  // `some` comes translated and is built before the count is checked, so an undefined count may
  // get into it but is never shown.
  const worded = (count: number | undefined, none: string, some: string) =>
    count ? some : t(count === 0 ? none : NO_DATA);

  // For payments on time a count of 0 reads like missing data; the other two have words of their
  // own for it.
  return [
    {
      key: 'onTimePayment',
      icon: 'checkRoundGreen',
      hasMonths: Boolean(onTime),
      title: t('financialcompass.paymentperformance.ontimepayment.title'),
      subTitle: worded(onTime, NO_DATA, `${onTime} ${t('financialcompass.paymentontime')}`),
    },
    {
      key: 'delayedPayment',
      icon: 'hourGlass',
      hasMonths: Boolean(delayed),
      title: t('financialcompass.paymentperformance.delayedpayment.title'),
      subTitle: worded(
        delayed,
        'financialcompass.delayedpayment2',
        `${delayed} ${t('financialcompass.delayedpayment3')}`,
      ),
    },
    {
      key: 'legalFollowUp',
      icon: 'pen',
      hasMonths: Boolean(followUp),
      title: t('financialcompass.paymentperformance.legalpursuit.title'),
      subTitle: worded(
        followUp,
        isThirdPerson ? 'Takibe alınmış borç bulunmuyor' : 'financialcompass.nooutstandingdebt',
        t('financialcompass.numoftrackedpayment', { count: followUp }),
      ),
    },
  ];
}

const DEBT_SENTENCES = {
  followUp: { own: 'financialcompass.hasfollowupdebt', other: 'tutarında takibe alınmış borç bulunmaktadır.' },
  card: {
    own: 'financialcompass.overduecarddebt.explanation',
    other: 'tutarında vadesi geçmiş kart borcu bulunmaktadır.',
  },
  loan: {
    own: 'financialcompass.overdueloandebt.explanation',
    other: 'tutarında vadesi geçmiş kredi borcu bulunmaktadır.',
  },
  overdraft: {
    own: 'financialcompass.overdueaddaccountdebt.explanation',
    other: 'tutarında vadesi geçmiş ek hesap borcu bulunmaktadır.',
  },
};

/** The warning over a product's figures; "" when nothing is owed late. */
export function followUpOrOverdueDebtText(
  kind: ProductKind,
  { detail }: Product,
  isThirdPerson: boolean,
  t: Translate,
) {
  const { followUpBalance, followUpDate, debtInDelay } = detail;
  // Under follow-up as well, the amount that is named is the overdue one wherever there is one.
  const amount = [debtInDelay, followUpBalance].find(isOverDueDebt);
  // A follow-up date alone gives no warning: there must be an amount to name.
  if (!amount) return '';

  // A date is enough to speak of follow-up, with '-' counting as none. A card with an overdue
  // amount, no follow-up balance and '-' gets the card's sentence; with any other date, the one
  // for follow-up.
  const isFollowedUp = isOverDueDebt(followUpBalance) || Boolean(followUpDate && followUpDate !== '-');
  const sentence = t(DEBT_SENTENCES[isFollowedUp ? 'followUp' : kind][isThirdPerson ? 'other' : 'own']);
  // A sentence may place the amount itself; if it does not, the amount leads, as in '1.500 TL
  // tutarında vadesi geçmiş kart borcu bulunmaktadır.'
  return sentence.includes('{{amount}}') ? sentence.replace('{{amount}}', amount) : `${amount} ${sentence}`;
}

/** Today's month in the trend; until the banks have reported it, the newest. */
export function getCurrentMonthIndex(trend: TrendPoint[], today: Date) {
  const thisMonth = lowerCase(MONTH_NAMES[today.getMonth()] ?? '');
  const isNow = ({ month, year }: TrendPoint) => lowerCase(month) === thisMonth && Number(year) === today.getFullYear();
  const index = trend.findIndex(isNow);
  // The last point is the newest because readProduct turns the trend to oldest first. Six months
  // without a match give 5, and an empty trend gives 0 rather than -1.
  return index < 0 ? Math.max(trend.length - 1, 0) : index;
}
