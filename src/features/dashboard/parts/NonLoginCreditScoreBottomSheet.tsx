import type { Ref } from 'react';

import type { BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { Text } from '@/components/Text/Text';
import { ScoreScaleSheet } from '@/features/creditScore/parts/ScoreScaleSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** Explains the country's average score. */
export function NonLoginCreditScoreBottomSheet({ ref }: { ref: Ref<BottomSheetHandle> }) {
  const { t, c } = useAppTranslation();

  return (
    <ScoreScaleSheet ref={ref}>
      <Text font="DMSansMedium" color="secondaryText">
        {c('financialreports.risklevelcreditscore').value}
      </Text>
      <Text font="SpaceGroteskSemiBold" variant="xxl" color="secondaryText">
        {t('homepage.turkeyaveragecreditscore')}
      </Text>
    </ScoreScaleSheet>
  );
}
