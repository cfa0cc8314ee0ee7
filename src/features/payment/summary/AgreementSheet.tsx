import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { LoadedTextWall } from '@/components/TextWall/LoadedTextWall';
import { readAgreementText } from '@/features/auth/agreementText/readAgreementText';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import type { AgreementKey } from '../paymentCodes';
import { selectAgreementText } from '../paymentSection';
import { paymentService } from '../paymentService';
import { AGREEMENTS } from './agreements';

interface AgreementProps {
  agreement: AgreementKey;
  /** Whose contract is shown. */
  packageCode: string;
  onApprove: () => void;
}

export function AgreementSheet({ sheet, ...shown }: AgreementProps & { sheet: SheetControl }) {
  return (
    <CommonBottomSheetModal sheet={sheet} snapPoints={['84%']} enableContentPanningGesture={false} noCross isFlex>
      <Agreement {...shown} />
    </CommonBottomSheetModal>
  );
}

/** Drawn only while the sheet is open. It asks for its text unless the store holds it, and the reply lands there. */
function Agreement({ agreement, packageCode, onApprove }: AgreementProps) {
  const { t } = useAppTranslation();
  const { titleKey, typeCode } = AGREEMENTS[agreement];
  const text = useAppSelector(state => selectAgreementText(state, agreement, packageCode));
  const request = text ? SKIP : { packageCode, agreementType: typeCode };
  const read = useRead(paymentService.endpoints.getAgreementInfo, request, readAgreementText);

  return (
    <LoadedTextWall read={read} title={t(titleKey)} text={text} buttonTitle="Okudum, onaylıyorum" onPress={onApprove} />
  );
}
