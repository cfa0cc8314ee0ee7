import type { ImageKey } from '@/components/Picture/Images';
import type { Translate } from '@/services/translations/i18n';

import type { Numeric } from '../reportTypes';
import type { CommercialLimitRiskSummary } from '../riskReportTypes';

export interface LimitDebtCard {
  type: 'total' | 'cach' | 'noncach';
  /** The stem of the card's identifiers. */
  accesibilityLabel: string;
  bgVariant: ImageKey;
  title: string;
  totalLimit: string;
  totalDebt: string;
  progressValue: Numeric;
}

const figuresOf = (limit?: string, debt?: string, ratio?: Numeric) => ({
  totalLimit: amountOf(limit),
  totalDebt: amountOf(debt),
  progressValue: ratio ?? 0,
});

/** The server's "-" is a 0. An amount that has not come is none. */
const amountOf = (amount?: string) => (amount === '-' ? '0 TL' : amount || '-');

/** The total, cash and non-cash cards of a company; none unless it has a limit. "-" counts as one. */
export function FINANCIAL_CARDS(summary: CommercialLimitRiskSummary | undefined, t: Translate): LimitDebtCard[] {
  if (!summary?.totalLimit && !summary?.totalCashL && !summary?.totalNonCashL) return [];
  return [
    {
      type: 'total',
      accesibilityLabel: 'total_limit_debt',
      bgVariant: 'navyGradient',
      title: t('common.totallimit'),
      ...figuresOf(summary.totalLimit, summary.totalDebt, summary.totalRatio),
    },
    {
      type: 'cach',
      accesibilityLabel: 'cache_limit_debt',
      bgVariant: 'navyGradient_2',
      title: t('financialreports.cashlimits'),
      ...figuresOf(summary.totalCashL, summary.totalCashD, summary.totalCashRatio),
    },
    {
      type: 'noncach',
      accesibilityLabel: 'noncache_limit_debt',
      bgVariant: 'blueWaveGradient',
      title: t('financialreports.noncashlimits'),
      ...figuresOf(summary.totalNonCashL, summary.totalNonCashD, summary.totalNonCashRatio),
    },
  ];
}
