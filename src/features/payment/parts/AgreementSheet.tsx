import type { Ref } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { TextWall } from '@/components/TextWall/TextWall';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { AGREEMENTS } from '../agreements';
import type { AgreementKey } from '../paymentCodes';

interface AgreementSheetProps {
  ref: Ref<BottomSheetHandle>;
  agreement: AgreementKey;
  text?: string;
  onApprove: () => void;
  onMissingText: () => unknown;
  onClose: () => void;
}

export function AgreementSheet({ ref, agreement, text, onApprove, onMissingText, onClose }: AgreementSheetProps) {
  const { t } = useAppTranslation();

  return (
    <CommonBottomSheetModal
      ref={ref}
      snapPoints={['84%']}
      enableContentPanningGesture={false}
      noCross
      isFlex
      onClose={onClose}
    >
      <TextWall
        key={agreement}
        title={t(AGREEMENTS[agreement].titleKey)}
        text={text}
        buttonTitle="Okudum, onaylıyorum"
        onPress={onApprove}
        onMissingText={onMissingText}
      />
    </CommonBottomSheetModal>
  );
}
