import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { resetToTabs } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Button } from '../Button/Button';
import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Icon } from '../Icon/Icon';
import { IconDisc } from '../IconDisc/IconDisc';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { resultScreenStyle } from './resultScreenStyle';

const DISC_COLORS = { success: 'malachite', error: 'error' };

export function ResultScreen({ route }: ScreenProps<'ResultScreen'>) {
  const { status = 'error', message, description, mainButton, secondaryButton } = route.params ?? {};
  const styles = useThemedStyle(resultScreenStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const isSuccess = status === 'success';
  const main = mainButton ?? { label: t('Ana Sayfaya Dön'), onPress: () => resetToTabs() };

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <View style={styles.outcome}>
        <IconDisc size={88} color={DISC_COLORS[status] ?? 'transparent'} style={styles.disc}>
          <Icon name={isSuccess ? 'check' : 'circleExclamation'} size={32} tintColor="secondaryText" />
        </IconDisc>
        <Text
          role="heading"
          font="SpaceGroteskSemiBold"
          variant="xl"
          align="center"
          {...ElementIDs.text(screen, 'result_screen_title')}
        >
          {message ?? t(isSuccess ? 'common.transactioncomplated.title' : 'common.requestfailed')}
        </Text>
        <Text font="DMSansMedium" variant="md" align="center" {...ElementIDs.text(screen, 'result_screen_content')}>
          {description}
        </Text>
      </View>
      <View style={styles.buttons}>
        <Button
          title={main.label}
          onPress={main.onPress}
          {...ElementIDs.button(screen, 'result_screen_button_primary')}
        />
        {secondaryButton && (
          <Button
            variant="text"
            title={secondaryButton.label}
            onPress={secondaryButton.onPress}
            customStyle={styles.link}
            underlined
            {...ElementIDs.button(screen, 'result_screen_button_secondary')}
          />
        )}
      </View>
    </SafeAreaView>
  );
}
