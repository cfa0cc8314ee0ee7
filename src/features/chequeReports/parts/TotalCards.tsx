import { CheckInfoCard, CheckInfoCardPair } from '@/features/cheques/parts/CheckInfoCard';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { Tally } from '../summaryPeriods';

/** The number and the sum of the cheques that a page goes on to divide. */
export function TotalCards({ countTitle, count, amount }: Tally & { countTitle: string }) {
  const { t } = useAppTranslation();

  return (
    <CheckInfoCardPair>
      <CheckInfoCard idKey="totalCheckCount" title={countTitle} value={count} />
      <CheckInfoCard
        idKey="totalCheckAmount"
        title={t('financialreports.totalcheckamount')}
        value={amount}
        showInfoIcon
      />
    </CheckInfoCardPair>
  );
}
