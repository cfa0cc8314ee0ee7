import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

export function ErrorInfoModal({ sheet }: { sheet: SheetControl }) {
  const { t, c } = useAppTranslation();

  return (
    <NoticeSheet
      sheet={sheet}
      staysOpen
      title={t('common.failedtoloaddata')}
      subTitle={c('common.failedtoloaddata').desc}
      buttonTitle={t('common.profile.button')}
      onPress={() => sheet.closeThen(() => navigate(ScreenNames.Profile))}
      textButtonTitle={t('common.dashboard.button')}
      textButtonOnPress={() => sheet.closeThen(() => navigate(ScreenNames.Dashboard))}
    />
  );
}
