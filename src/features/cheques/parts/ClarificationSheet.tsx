import type { FieldValues, UseFormReturn } from 'react-hook-form';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { Col } from '@/components/Col/Col';
import { TextWall } from '@/components/TextWall/TextWall';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { useClarificationText } from './useClarificationText';

/** Stands beside a form that has the `CLARIFICATION_BOX`. */
export function ClarificationSheet<Values extends FieldValues>({ form }: { form: UseFormReturn<Values> }) {
  const { t } = useAppTranslation();
  const { sheet, text, approve, fetchText } = useClarificationText(form);

  return (
    <CommonBottomSheetModal
      sheet={sheet}
      snapPoints={['85%']}
      isFlex
      noCross
      disableSessionControl
      enableContentPanningGesture={false}
    >
      {!text && (
        <Col ph={16}>
          <ErrorLine />
        </Col>
      )}
      <TextWall
        testID="clarification"
        title={t('common.agreement.title')}
        text={text}
        buttonTitle={t('common.readandapprovekkck')}
        onPress={approve}
        onMissingText={fetchText}
      />
    </CommonBottomSheetModal>
  );
}
