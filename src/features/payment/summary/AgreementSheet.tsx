import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { TextWall } from '@/components/TextWall/TextWall';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { AgreementKey } from '../paymentCodes';
import { AGREEMENTS } from './agreements';

interface AgreementSheetProps {
  sheet: SheetControl;
  agreement: AgreementKey;
  text?: string;
  onApprove: () => void;
  onMissingText: () => unknown;
  onClose: () => void;
}

export function AgreementSheet({ sheet, agreement, text, onApprove, onMissingText, onClose }: AgreementSheetProps) {
  const { t } = useAppTranslation();

  return (
    <CommonBottomSheetModal
      sheet={sheet}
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
