import { useSheet } from '@/components/BottomSheet/useSheet';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Outcome } from '@/components/Outcome/Outcome';
import { OutcomeDisc } from '@/components/Outcome/OutcomeDisc';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { reset } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { setDeepLink } from '@/store/deepLinkSection';
import { useAppDispatch } from '@/store/hooks';

import { homeButton } from '../resultPages';
import { KkckResultIDs as IDs } from './KkckResultIDs';

export function KkckResult({ route: { params } }: ScreenProps<'KkckResult'>) {
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  const loginSheet = useSheet();
  useBackRule({ isHeld: true });

  const { testId = 'default', status, message = t('read.idle'), description, secondaryButton } = params ?? {};
  const mainButton = params?.mainButton ?? homeButton(true);
  const needsLogin = params?.requiresAuth && params.isAuthenticated === false;

  function leaveFor(page: 'Login' | 'Register') {
    dispatch(setDeepLink({ path: 'check-registration-system', params: {} }));
    reset(page);
  }

  return (
    <Outcome
      mark={<OutcomeDisc status={status} ids={{ disc: IDs.icon(testId) }} />}
      title={message}
      description={description}
      mainButton={needsLogin ? { label: mainButton.label, onPress: () => loginSheet.open() } : mainButton}
      secondaryButton={secondaryButton}
      ids={{
        title: IDs.message,
        description: IDs.description,
        mainButton: IDs.mainButton(testId),
        secondaryButton: IDs.secondaryButton(testId),
      }}
    >
      <ConfirmationModal
        sheet={loginSheet}
        title="Merhaba!"
        description="Kayıtlı çeki düzenlemek için lütfen giriş yapın veya kayıt olun."
        confirmButtonText="Kaydol"
        cancelButtonText="Giriş Yap"
        onConfirm={() => leaveFor(ScreenNames.Register)}
        onCancel={() => leaveFor(ScreenNames.Login)}
      />
    </Outcome>
  );
}
