/*
 * Shows a notice with a close button and removes itself when that is pressed. Being closed is
 * known only to this component, so the notice is back whenever it is mounted anew.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { IconButton } from '@/components/IconButton/IconButton';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { regularReportSettingsStyle } from './regularReportSettingsStyle';

/** Says that the day can be changed no more, until it is closed. */
export function RightChangeReportingPeriodNotExist() {
  const styles = useThemedStyle(regularReportSettingsStyle);
  const { t } = useAppTranslation();
  const [isShown, setIsShown] = useState(true);
  // Placed after the hooks, which have to run in the same order on each render.
  if (!isShown) return null;

  // The status role lets assistive technology treat the text as a notice, and the close button
  // needs its label because it shows only an icon.
  return (
    <View role="status" style={styles.notice}>
      <Icon name="checkInfoCircle" size={32} />
      <Text font="DMSansMedium" numberOfLines={2} style={styles.fill}>
        {t('mypackages.explanation.5')}
      </Text>
      <IconButton aria-label={t('common.close.button')} iconName="close" size={20} onPress={() => setIsShown(false)} />
    </View>
  );
}
