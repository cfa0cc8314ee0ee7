import type { SnapPoint } from '@/components/BottomSheet/snapPoints';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { PhoneUpdateFlow } from '../authRoutes';

interface PhoneUpdateSheetProps {
  sheet: SheetControl;
  message?: string | null;
  flowType?: PhoneUpdateFlow;
  snapPoints?: SnapPoint[];
}

/** Tells that the member's number stands in the way, and leads to its update. */
export function PhoneUpdateSheet({ sheet, message, flowType, snapPoints }: PhoneUpdateSheetProps) {
  const { t } = useAppTranslation();

  return (
    <NoticeSheet
      sheet={sheet}
      snapPoints={snapPoints}
      disableSessionControl
      title={t('common.newphone.title')}
      subTitle={message || t('common.updatephone.error')}
      buttonTitle={t('common.update.button')}
      onPress={() => navigate(ScreenNames.UpdatePhoneNumberFormStep, flowType ? { flowType } : {})}
    />
  );
}
