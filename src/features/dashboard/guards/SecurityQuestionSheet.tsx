/*
 * Asks a member without a security question to set one, through a notice whose button leads to
 * that question's screen.
 */
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** Comes back at every return to the dashboard, until the question's own screen has saved one. */
export function SecurityQuestionSheet({ sheet }: { sheet: SheetControl }) {
  const { t } = useAppTranslation();

  // No `onGone` is passed, so this sheet never moves the queue on. `StartUpSheets` closes it when
  // the dashboard loses focus and opens it again on return, as long as its entry is still the
  // visible one.
  return (
    <NoticeSheet
      sheet={sheet}
      snapPoints={['40%']}
      noClosable
      noCross
      hideIndicator
      disableBackdropPress
      iconName="question"
      backgroundColor="primary"
      title={t('common.securityquestion.title')}
      subTitle={t('common.securityquestion.explanation.1')}
      buttonTitle={t('common.continue.button')}
      onPress={() => navigate(ScreenNames.SecurityQuestionScreen)}
    />
  );
}
