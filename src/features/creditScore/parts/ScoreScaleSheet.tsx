/*
 * Wraps the scale card and the explanation below it in a bottom sheet. The caller's props are
 * spread after the defaults, so they can replace the snap point of 55%, the cross or the padding
 * flag.
 */
import { View } from 'react-native';

import {
  CommonBottomSheetModal,
  type CommonBottomSheetModalProps,
} from '@/components/BottomSheet/CommonBottomSheetModal';
import { useResponsive } from '@/components/theme/useResponsive';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CreditScoreExplanation } from './CreditScoreExplanation';
import { ScaleCard } from './ScaleCard';

/** Explains the scale and its zones. The children head the card, usually a `ScoreFigure`. */
export function ScoreScaleSheet({ children, ...sheetProps }: CommonBottomSheetModalProps) {
  const { c } = useAppTranslation();
  const { spacing } = useResponsive();

  // The sheet's own padding is switched off because the inner view sets its own, scaled by
  // `spacing`.
  return (
    <CommonBottomSheetModal snapPoints={['55%']} showCrossBackground isPadding={false} {...sheetProps}>
      <View style={{ paddingHorizontal: spacing(16), paddingTop: spacing(4), paddingBottom: spacing(8) }}>
        <ScaleCard description={c('financialreports.risklevelcreditscore').desc}>{children}</ScaleCard>
        <CreditScoreExplanation />
      </View>
    </CommonBottomSheetModal>
  );
}
