/*
 * Shows the clarification text in a bottom sheet with a button to approve it.
 * `useClarificationText` links the sheet to the form: it takes the form and returns the sheet's
 * handle, the loaded text and the action of the button.
 */
import type { FieldValues, UseFormReturn } from 'react-hook-form';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { LoadedTextWall } from '@/components/TextWall/LoadedTextWall';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { useClarificationText } from './useClarificationText';

/** Stands beside a form that has the `CLARIFICATION_BOX`. */
export function ClarificationSheet<Values extends FieldValues>({ form }: { form: UseFormReturn<Values> }) {
  const { t } = useAppTranslation();
  const { sheet, text, approve } = useClarificationText(form);

  // Dragging on the content is turned off, so that a swipe over the long text is left to scrolling
  // and does not move the sheet.
  return (
    <CommonBottomSheetModal
      sheet={sheet}
      snapPoints={['85%']}
      isFlex
      noCross
      disableSessionControl
      enableContentPanningGesture={false}
    >
      <LoadedTextWall
        testID="clarification"
        read={text}
        title={t('common.agreement.title')}
        buttonTitle={t('common.readandapprovekkck')}
        onPress={approve}
      />
    </CommonBottomSheetModal>
  );
}
