import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { Text } from '@/components/Text/Text';
import type { ColorProp } from '@/components/theme/colors';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { reset } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { setDeepLink } from '@/store/deepLinkSection';
import { useAppDispatch } from '@/store/hooks';

import type { KkckResultParams } from '../chequeRoutes';
import { homeButton } from '../resultPages';
import { KkckResultIDs as IDs } from './KkckResultIDs';
import { kkckResultStyle } from './kkckResultStyle';

const LOOKS: Record<KkckResultParams['status'], { icon: IconName; disc: ColorProp }> = {
  error: { icon: 'circleExclamation', disc: 'error' },
  success: { icon: 'check', disc: 'malachite' },
  existing: { icon: 'mark', disc: 'primary' },
  cancelled: { icon: 'cancelMark', disc: 'primary' },
};

export function KkckResult({ route: { params } }: ScreenProps<'KkckResult'>) {
  const styles = useThemedStyle(kkckResultStyle);
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  const loginSheet = useSheet();
  useBackRule({ isHeld: true });

  const { testId = 'default', status, message = t('read.idle'), description, secondaryButton } = params ?? {};
  const mainButton = params?.mainButton ?? homeButton(true);
  const needsLogin = params?.requiresAuth && params.isAuthenticated === false;
  const look = status && LOOKS[status];

  function leaveFor(page: 'Login' | 'Register') {
    dispatch(setDeepLink({ path: 'check-registration-system', params: {} }));
    reset(page);
  }

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <View style={styles.outcome}>
        <IconDisc color={look?.disc ?? 'transparent'} {...IDs.icon(testId)}>
          <Icon name={look?.icon ?? 'circleExclamation'} size={32} tintColor={look ? 'secondaryText' : 'body500'} />
        </IconDisc>
        <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" align="center" {...IDs.message}>
          {message}
        </Text>
        <Text font="DMSansMedium" variant="md" align="center" style={styles.description} {...IDs.description}>
          {description}
        </Text>
      </View>
      <PageFooter variant="inline">
        <Button
          title={mainButton.label}
          onPress={needsLogin ? () => loginSheet.open() : mainButton.onPress}
          {...IDs.mainButton(testId)}
        />
        {secondaryButton && (
          <Button
            variant="text"
            underlined
            title={secondaryButton.label}
            onPress={secondaryButton.onPress}
            {...IDs.secondaryButton(testId)}
          />
        )}
      </PageFooter>
      <ConfirmationModal
        sheet={loginSheet}
        title="Merhaba!"
        description="Kayıtlı çeki düzenlemek için lütfen giriş yapın veya kayıt olun."
        confirmButtonText="Kaydol"
        cancelButtonText="Giriş Yap"
        onConfirm={() => leaveFor(ScreenNames.Register)}
        onCancel={() => leaveFor(ScreenNames.Login)}
      />
    </SafeAreaView>
  );
}
