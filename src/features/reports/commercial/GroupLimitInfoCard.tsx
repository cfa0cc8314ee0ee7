/*
 * Shows a single limit card under a heading for the group view. The title and description given by
 * the caller go to the heading.
 */
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CashorNonCashLimitCard, type CashorNonCashLimitCardProps } from './CashorNonCashLimitCard';
import { LimitsEntry, type LimitsEntryHeading } from './LimitsEntry';
import { TabType } from './TabType';

interface GroupLimitInfoCardProps
  extends
    LimitsEntryHeading,
    Pick<CashorNonCashLimitCardProps, 'bgVariant' | 'totalDebt' | 'totalLimit' | 'progressValue'> {
  accesibilityLabel: string;
}

/** The limit and the debt of the group that a company belongs to. */
export function GroupLimitInfoCard({
  title,
  desc,
  isFromDashboard,
  referenceNo,
  accesibilityLabel,
  ...card
}: GroupLimitInfoCardProps) {
  const { t } = useAppTranslation();

  // The card's own title is always the translated total limit, because the caller's title has
  // already been taken out of the remaining props.
  return (
    <LimitsEntry viewType={TabType.GROUP} {...{ title, desc, isFromDashboard, referenceNo }}>
      <CashorNonCashLimitCard {...card} title={t('common.totallimit')} accessibilityLabel={accesibilityLabel} />
    </LimitsEntry>
  );
}
