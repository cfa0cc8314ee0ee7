/*
 * Fills the score scale sheet with two texts, a caption over the average itself. The caller owns
 * the sheet control and opens it.
 */
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { Text } from '@/components/Text/Text';
import { ScoreScaleSheet } from '@/features/creditScore/parts/ScoreScaleSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** Explains the country's average score. */
export function NonLoginCreditScoreBottomSheet({ sheet }: { sheet: SheetControl }) {
  // The two lookups differ: t gives the text itself, while c gives an entry whose value has to be
  // read.
  const { t, c } = useAppTranslation();

  return (
    <ScoreScaleSheet sheet={sheet}>
      <Text font="DMSansMedium" color="secondaryText">
        {c('financialreports.risklevelcreditscore').value}
      </Text>
      <Text font="SpaceGroteskSemiBold" variant="xxl" color="secondaryText">
        {t('homepage.turkeyaveragecreditscore')}
      </Text>
    </ScoreScaleSheet>
  );
}
