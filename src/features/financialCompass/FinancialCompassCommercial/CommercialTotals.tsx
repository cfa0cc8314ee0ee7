/*
 * Draws the company-wide sums that stand above the cards, in one of two shapes. The group view
 * gets two plain cards for limit and debt, and the other view gets a sideways strip of three
 * boxes, each with a limit, a debt and a ratio. Both shapes word their amounts through `amount`
 * and name their elements through `idsOf`, so a missing summary shows in the same way in either.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Strip } from '@/components/Strip/Strip';
import { useResponsive } from '@/components/theme/useResponsive';
import { TabType } from '@/features/reports/commercial/TabType';
import type { CommercialLimitRiskSummary } from '@/features/reports/riskReportTypes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { InfoCards } from '../parts/InfoCards';
import { LimitBox } from '../parts/LimitBox';
import { NO_AMOUNT } from './commercialInstitutions';

/** The totals over the cards. Without a summary they are unknown. */
export function CommercialTotals({ view, summary }: { view: TabType; summary?: CommercialLimitRiskSummary }) {
  const { t } = useAppTranslation();
  const { spacing, responsiveWidth } = useResponsive();
  const screen = useScreenPart();
  // The dash stands for no summary at all. With a summary, an absent or empty field reads as "0
  // TL", so `{}` gives zeros where undefined gives dashes.
  const amount = (text?: string) => (summary ? text || NO_AMOUNT : '-');
  const idsOf = (name: string) => ({
    label: ElementIDs.text(screen, `${name}_label`),
    value: ElementIDs.text(screen, `${name}_value`),
  });

  if (view === TabType.GROUP) {
    const entries = [
      { key: 'limit', title: t('common.totallimit'), subTitle: amount(summary?.totalGroupL), ids: idsOf('limit') },
      { key: 'debt', title: t('common.totaldebt'), subTitle: amount(summary?.totalGroupD), ids: idsOf('debt') },
    ];
    return <InfoCards entries={entries} />;
  }

  // Without a summary `progress` stays undefined, so an unknown ratio is not passed on as 0. With
  // one, an absent ratio does become 0.
  const box = (title: string, limit?: string, debt?: string, ratio?: number | string) => ({
    title: t(title),
    limit: amount(limit),
    debt: amount(debt),
    progress: summary && (ratio ?? 0),
  });
  const boxes = [
    {
      ...box('common.totallimit', summary?.totalLimit, summary?.totalDebt, summary?.totalRatio),
      ids: { ...idsOf('limit'), debt: idsOf('debt').label },
    },
    {
      ...box('financialreports.cashlimits', summary?.totalCashL, summary?.totalCashD, summary?.totalCashRatio),
      ids: idsOf('cash_limit'),
    },
    {
      ...box(
        'financialreports.noncashlimits',
        summary?.totalNonCashL,
        summary?.totalNonCashD,
        summary?.totalNonCashRatio,
      ),
      ids: idsOf('non_cash_limit'),
    },
  ];

  return (
    <Strip
      data={boxes}
      renderItem={({ item }) => <LimitBox {...item} />}
      cardWidth={responsiveWidth(270)}
      gap={spacing(12)}
      restsAt="margin"
      // None of its cards takes the focus, so a keyboard scrolls the row itself.
      tabIndex={0}
    />
  );
}
