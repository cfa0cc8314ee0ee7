import type { IconName } from '@/components/Icon/Icon';
import type { ImageKey } from '@/components/Picture/Images';
import type { Read } from '@/components/screenHooks/useRead';
import { LightColors, type ColorProp } from '@/components/theme/colors';
import type { CommercialLimits } from '@/features/reports/commercialLimits';
import { extractNumberFromString, parseCurrencyToNumber } from '@/services/format';
import type { Translate } from '@/services/translations/i18n';

import { readAmount } from '../../productAmounts';
import type { FinancialCompass } from '../../useFinancialCompass';

export interface FinancialCompassSliderItem {
  id: number;
  imageBackground: ImageKey;
  /** Of the arrow badge. */
  iconBacgroundcolor: ColorProp;
  title: string;
  /** The headline amount. */
  totalCountItem?: string;
  /** The compass tab that the card opens. */
  navigateIndex: number;
  totalDebtTitle: string;
  totalDebt?: string;
  availableLimitTitle?: string;
  availableLimit?: string;
  progress?: number | string;
  isVisible: boolean;
  infoIcon: IconName | null;
  infoText?: string;
}

export interface FinancialCompassSliderModel {
  title: string;
  /** The total debt, as the header shows it. */
  financialCompassTotalLimit?: string;
  product: FinancialCompassSliderItem[];
  /** An answer that is still to come, or that has failed. The total is unknown meanwhile. */
  missing?: Read<unknown>;
}

type Limits = CommercialLimits | undefined;
export type ProductReads = Pick<FinancialCompass, 'card' | 'loan' | 'overdraft'>;

const GROUNDS = {
  blue: { imageBackground: 'blueWaveGradient', iconBacgroundcolor: 'secondary' },
  // The card is dark in both themes, so its badge must not turn white with the texts.
  midnight: { imageBackground: 'midnightWaveGradient', iconBacgroundcolor: LightColors.bodyBlack },
  navy: { imageBackground: 'navyGradient', iconBacgroundcolor: 'cobaltBlue' },
  vignette: { imageBackground: 'bgBlueVignette', iconBacgroundcolor: 'primary' },
} as const;

/** Keys, and fixed texts, which the lookup gives back unchanged. `other` words a report about somebody else. */
const WORDING = {
  cards: {
    own: {
      title: 'homepage.financialcompass.creditcardlimits.title',
      overdue: 'homepage.financialcompass.creditcardlimits.debt',
    },
    other: { title: 'Kredi Kartı Limitleri', overdue: 'Vadesi geçmiş kredi kartı ödemesi bulunuyor' },
    settled: 'Ödenmemiş kredi kartı borcu bulunmuyor 👏',
  },
  loans: {
    own: {
      title: 'homepage.financialcompass.creditdebts.title',
      overdue: 'homepage.financialcompass.creditdebtscard.debt',
    },
    other: { title: 'Kredi Borçları', overdue: 'Vadesi geçmiş kredi ödemesi bulunuyor' },
    settled: 'Ödenmemiş kredi borcu bulunmuyor 👏',
  },
  overdrafts: {
    own: {
      title: 'homepage.financialcompass.additionalaccountlimits.title',
      overdue: 'homepage.financialcompass.additionalaccountlimit.debt',
    },
    other: { title: 'Ek Hesap (KMH) Limitleri', overdue: 'Vadesi geçmiş KMH ödemesi bulunuyor' },
    settled: 'Ödenmemiş KMH borcu bulunmuyor 👏',
  },
  commercial: {
    own: {
      title: 'financialcompass.mycommerciallimits.tab',
      overdue: 'financialcompass.overduepaymentcommercial.explanation',
    },
    other: { title: 'Ticari Limitler', overdue: 'financialcompass.overduepaymentcommercial.explanation' },
    settled: 'financialcompass.nooutstandingdebtcommercial.explanation',
  },
};

interface ProductCardOptions {
  t: Translate;
  view: 'own' | 'other';
  showCommercialLimit: boolean;
}

/** A person's four cards. A list that is present shows its card, even when it is empty. */
export function productCards({ card, loan, overdraft }: ProductReads, limits: Limits, options: ProductCardOptions) {
  const [cards, loans, overdrafts] = [card.value, loan.value, overdraft.value];
  const { t, view, showCommercialLimit } = options;

  function worded(family: keyof typeof WORDING, overdueAmount: string | undefined) {
    const { [view]: texts, settled } = WORDING[family];
    const isOverdue = Number(extractNumberFromString(overdueAmount ?? '')) > 0;
    // An amount that was not reported is not the same as nothing overdue.
    const isKnown = readAmount(overdueAmount) !== undefined;
    return {
      title: t(texts.title),
      totalDebtTitle: t('common.totaldebt'),
      infoIcon: isOverdue ? ('infoRound' as const) : null,
      infoText: isKnown ? t(isOverdue ? texts.overdue : settled) : undefined,
    };
  }

  return [
    {
      ...GROUNDS.blue,
      ...worded('cards', cards?.overdueDebt),
      totalCountItem: cards?.limit,
      totalDebt: cards?.debt,
      availableLimitTitle: t('homepage.financialcompass.availablelimit.title'),
      availableLimit: cards?.availableLimit,
      progress: cards?.percentUsed,
      isVisible: Boolean(cards?.products),
    },
    {
      ...GROUNDS.midnight,
      ...worded('loans', loans?.overdueDebt),
      totalCountItem: loans?.debt,
      totalDebtTitle: t('homepage.financialcompass.totalloaninstallments.title'),
      totalDebt: loans?.instalments,
      progress: loans?.percentUsed,
      isVisible: Boolean(loans?.products),
    },
    {
      ...GROUNDS.navy,
      ...worded('overdrafts', overdrafts?.overdueDebt),
      totalCountItem: overdrafts?.limit,
      totalDebt: overdrafts?.debt,
      progress: overdrafts?.percentUsed,
      isVisible: Boolean(overdrafts?.products),
    },
    {
      ...GROUNDS.vignette,
      ...worded('commercial', limits?.overdueDebt),
      totalCountItem: limits?.limit,
      totalDebt: limits?.debt,
      progress: limits?.percentUsed,
      isVisible: showCommercialLimit && Boolean(limits?.debt || limits?.limit),
    },
  ].map((item, id): FinancialCompassSliderItem => ({ ...item, id, navigateIndex: id }));
}

/** A company's two cards. */
export function companyCards(limits: Limits, t: Translate): FinancialCompassSliderItem[] {
  const shared = { totalDebtTitle: t('common.totaldebt'), isVisible: true, infoIcon: null };
  return [
    {
      ...shared,
      ...GROUNDS.midnight,
      id: 0,
      navigateIndex: 0,
      title: t('common.mycashlimits'),
      totalCountItem: limits?.cash.limit,
      totalDebt: limits?.cash.debt,
      progress: limits?.cash.percentUsed,
    },
    {
      ...shared,
      ...GROUNDS.blue,
      id: 1,
      navigateIndex: 2,
      title: t('common.mynoncashlimits'),
      totalCountItem: limits?.nonCash.limit,
      totalDebt: limits?.nonCash.debt,
      progress: limits?.nonCash.percentUsed,
    },
  ];
}

/** Cuts a third decimal. The rounding before it only removes the error of binary fractions. */
const toKurus = (amount?: string) => Math.trunc(Math.round(parseCurrencyToNumber(amount) * 1000) / 10);

/** In lira, added in whole kuruş; nothing when the debt on some products is not known. Commercial debt counts also while its card is hidden. */
export function sumOfDebts({ card, loan, overdraft }: ProductReads, limits: Limits) {
  const groups = [card.value, loan.value, overdraft.value];
  if (groups.some(group => group?.products?.length && readAmount(group.debt) === undefined)) return undefined;
  return groups.reduce((kurus, group) => kurus + toKurus(group?.debt), toKurus(limits?.debt)) / 100;
}
