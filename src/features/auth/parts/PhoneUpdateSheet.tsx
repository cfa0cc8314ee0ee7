import type { RefObject } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SnapPoint } from '@/components/BottomSheet/snapPoints';
import { InfoBox } from '@/components/InfoBox/InfoBox';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { PhoneUpdateFlow } from '../authRoutes';

interface PhoneUpdateSheetProps {
  ref: RefObject<BottomSheetHandle | null>;
  message?: string | null;
  flowType?: PhoneUpdateFlow;
  snapPoints?: SnapPoint[];
}

/** Tells that the member's number stands in the way, and leads to its update. */
export function PhoneUpdateSheet({ ref, message, flowType, snapPoints }: PhoneUpdateSheetProps) {
  const { t } = useAppTranslation();

  function startUpdate() {
    ref.current?.close();
    navigate(ScreenNames.UpdatePhoneNumberFormStep, flowType ? { flowType } : {});
  }

  return (
    <CommonBottomSheetModal ref={ref} snapPoints={snapPoints} disableSessionControl>
      <InfoBox
        iconName="warning"
        title={t('common.newphone.title')}
        subTitle={message || t('common.updatephone.error')}
        noTitleLineCap
        noLineCap
        buttonTitle={t('common.update.button')}
        onPress={startUpdate}
      />
    </CommonBottomSheetModal>
  );
}
