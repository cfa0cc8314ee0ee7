/*
 * Holds a row with an arrow button and the bottom sheet that it opens on a set of tips. The page
 * number is kept here, above both of its users: the sheet's stepper shows it, and `TipPages` draws
 * it and reports back through `onPageSeen`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import { IconButton } from '@/components/IconButton/IconButton';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useFinancialFitTutorialCreditNoteData } from '@/features/reports/useFinancialFitTutorialCreditNoteData';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { FinancialFitTutorialIDs as IDs } from './FinancialFitTutorialIDs';
import { financialFitTutorialStyle } from './financialFitTutorialStyle';
import { TipPages } from './TipPages';

/** The row that asks how to raise a score, and the sheet that answers. */
export function ScoreTips() {
  const styles = useThemedStyle(financialFitTutorialStyle);
  const { t } = useAppTranslation();
  const tips = useFinancialFitTutorialCreditNoteData();
  const sheet = useSheet();
  // Counted from 0, with the number of steps taken from the tips themselves.
  const [page, setPage] = useState(0);

  // The page goes back to 0 before the sheet opens; otherwise a member who left at the third tip
  // would come back to it, as this state outlives the closing of the sheet.
  function open() {
    EventHelpers.financialFitHowToButton();
    setPage(0);
    sheet.open();
  }

  // Only the arrow opens the sheet, not the row around it, so the button borrows the row's
  // sentence as its label.
  return (
    <>
      <View testID={IDs.howToRow.testID} style={[styles.card, styles.row]}>
        <Text {...IDs.howToTitle} font="SpaceGroteskSemiBold" variant="md" style={styles.fill}>
          {t('financialfit.explanation.2')}
        </Text>
        <IconButton
          {...IDs.howToArrow}
          iconName="arrowInBlue"
          aria-label={t('financialfit.explanation.2')}
          onPress={open}
        />
      </View>
      <CommonBottomSheetModal
        sheet={sheet}
        hideIndicator
        enableContentPanningGesture={false}
        hasStepper
        currentStep={page}
        totalSteps={tips.length}
      >
        <TipPages tips={tips} page={page} onPageSeen={setPage} onDone={sheet.close} />
      </CommonBottomSheetModal>
    </>
  );
}
