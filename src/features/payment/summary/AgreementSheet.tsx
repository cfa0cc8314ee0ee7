import { StyleSheet, View } from 'react-native';

import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { ReadState } from '@/components/ReadState/ReadState';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { Text } from '@/components/Text/Text';
import { TextWall } from '@/components/TextWall/TextWall';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import type { AgreementKey } from '../paymentCodes';
import { selectAgreementText } from '../paymentSection';
import { paymentService, readAgreementText } from '../paymentService';
import { AGREEMENTS } from './agreements';

interface AgreementProps {
  agreement: AgreementKey;
  /** Whose contract is shown. */
  packageCode: string;
  onApprove: () => void;
}

export function AgreementSheet({
  sheet,
  onClose,
  ...shown
}: AgreementProps & { sheet: SheetControl; onClose: () => void }) {
  return (
    <CommonBottomSheetModal
      sheet={sheet}
      snapPoints={['84%']}
      enableContentPanningGesture={false}
      noCross
      isFlex
      onClose={onClose}
    >
      <Agreement key={shown.agreement} {...shown} />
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

  if (read.kind === 'failed' || read.kind === 'refused' || read.kind === 'denied') {
    return (
      <View style={styles.unread}>
        <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" color="accentText">
          {t(titleKey)}
        </Text>
        <ReadState read={read} compact />
      </View>
    );
  }
  return <TextWall title={t(titleKey)} text={text} buttonTitle="Okudum, onaylıyorum" onPress={onApprove} />;
}

const styles = StyleSheet.create({ unread: { gap: 12, marginTop: 24, paddingHorizontal: 16 } });
