import type { RefObject } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { InfoBox } from '@/components/InfoBox/InfoBox';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface PaymentErrorSheetProps {
  ref: RefObject<BottomSheetHandle | null>;
  message?: string;
  onClose?: () => void;
}

/** Tells why a payment cannot go on, and leaves the member where they can put it right. */
export function PaymentErrorSheet({ ref, message, onClose }: PaymentErrorSheetProps) {
  const { t } = useAppTranslation();

  return (
    <CommonBottomSheetModal ref={ref} onClose={onClose}>
      <InfoBox
        iconName="warning"
        title="İşleminize devam edilemiyor"
        subTitle={message || 'Lütfen girdiğiniz bilgileri kontrol edip tekrar deneyiniz.'}
        noLineCap
        buttonTitle={t('packages.tryagain')}
        onPress={() => ref.current?.close()}
      />
    </CommonBottomSheetModal>
  );
}
