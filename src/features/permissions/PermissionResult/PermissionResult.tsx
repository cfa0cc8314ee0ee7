import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { returnToHub, returnToProfile } from '../leaveSharing';
import { permissionResultStyle } from './permissionResultStyle';

export function PermissionResult({ route }: ScreenProps<'PermissionResult'>) {
  const { type, title, description } = route.params ?? {};
  const styles = useThemedStyle(permissionResultStyle);
  const { t } = useAppTranslation();
  // The request under this page is settled, and so is its card in the list under that.
  useBackRule({ onBack: returnToHub });

  return (
    <View style={styles.page}>
      <View style={styles.outcome}>
        {type === 'success' ? (
          <Icon name="RoundedCheck" size={80} />
        ) : (
          <IconDisc color="transparent" style={styles.ring}>
            <Icon name="closed" size={40} tintColor="error" />
          </IconDisc>
        )}
        <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" align="center" style={styles.title}>
          {title ?? t('read.idle')}
        </Text>
        <Text variant="md" color="body500" align="center">
          {description}
        </Text>
      </View>
      <PageFooter variant="inline">
        <Button title={t('settings.reportsharingapprovals.reportsharingapprovals.button')} onPress={returnToHub} />
        <Button variant="text" underlined title={t('common.profile.button')} onPress={returnToProfile} />
      </PageFooter>
    </View>
  );
}
