/*
 * Draws a bordered warning with the package's name and remaining days, and a button that leads to
 * the packages. It takes its props straight from packageReminderOf, which yields a reminder only
 * for 1 to 31 whole days, so no other count reaches the text from there.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import { Palette } from '@/components/theme/palette';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { alertServiceStyle } from './alertServiceStyle';
import type { PackageReminder } from './packageReminder';

/** Says that the package which gives the service is about to end. */
export function PackageBanner({ packageName, daysLeft }: PackageReminder) {
  const styles = useThemedStyle(alertServiceStyle);
  const { t } = useAppTranslation();

  // The message has `fill` so that it takes the width left beside the disc and wraps there instead
  // of pushing past the border.
  return (
    <View style={styles.banner}>
      <View style={styles.bannerMessage}>
        <IconDisc size={40} color="warning">
          <Icon name="warning" size={22} tintColor={Palette.SHARK} />
        </IconDisc>
        <Text style={styles.fill}>{t('alertservice.explanation.11', { package: packageName, value: daysLeft })}</Text>
      </View>
      <Button size="md" title={t('alertservice.renewpackage.button')} onPress={() => navigate(ScreenNames.Packages)} />
    </View>
  );
}
