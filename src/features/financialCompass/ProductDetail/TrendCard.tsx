/*
 * Draws a ring with the product's ratio and, when there is enough history, a chart of limit and
 * debt. The kind chooses the words through RINGS, and the ring's legends and the chart's lines
 * share them, so that both name the same things alike. The ring is also told whether a chart goes
 * with it.
 */
import { useState } from 'react';

import { Picture } from '@/components/Picture/Picture';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CircleIndicator } from '../parts/CircleIndicator';
import { compassStyle } from '../parts/compassStyle';
import { DualLineChart } from '../parts/DualLineChart/DualLineChart';
import type { Product, ProductKind } from '../products';
import { getCurrentMonthIndex } from './productDetailModel';

/**
 * Keyed by ProductKind, so that a new kind does not compile until it has its words here.
 */
const RINGS: Record<ProductKind, Record<'type' | 'label' | 'limit' | 'debt', string>> = {
  card: {
    type: 'debt_limit',
    label: 'financialcompass.debtlimitratio',
    limit: 'financialcompass.creditcardlimit',
    debt: 'common.totaldebt',
  },
  loan: {
    type: 'loan_debt',
    label: 'financialcompass.loandebtratio',
    limit: 'financialcompass.loanamount',
    debt: 'homepage.financialcompass.remainingdebt.title',
  },
  overdraft: {
    type: 'limit_usage',
    label: 'financialcompass.limitusageratio',
    limit: 'financialcompass.additionalaccountlimit',
    debt: 'common.totaldebt',
  },
};

/** How much of the limit is used today, and how that has gone over the last months. */
export function TrendCard({ kind, product: { ratio, trend } }: { kind: ProductKind; product: Product }) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  // Fixed at the first render, so that later renders of the card look up the same month.
  const [today] = useState(() => new Date());
  const { type, label, limit, debt } = RINGS[kind];
  // A line needs two points: with no month or a single one, only the ring is drawn.
  const chartVisible = trend.length > 1;

  return (
    <Picture name="chartGradient" style={styles.card}>
      <CircleIndicator
        type={type}
        value={ratio || '-'}
        label={t(label)}
        primaryLegend={t(limit)}
        secondaryLegend={t(debt)}
        chartVisible={chartVisible}
      />
      {chartVisible && (
        <DualLineChart
          data={trend}
          defaultMonthIndex={getCurrentMonthIndex(trend, today)}
          names={{ limit: t(limit), debt: t(debt) }}
        />
      )}
    </Picture>
  );
}
