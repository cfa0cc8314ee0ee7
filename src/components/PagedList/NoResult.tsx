import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '../elementIds/elementIds';
import { Icon, type IconName } from '../Icon/Icon';
import { IconDisc } from '../IconDisc/IconDisc';
import { Text } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

interface NoResultProps extends Partial<ElementIdProps> {
  text: string;
  iconName?: IconName;
}

/** What stands in the place of a list in which a search has found nothing. */
export function NoResult({ text, iconName = 'search', ...textIds }: NoResultProps) {
  const styles = useThemedStyle(noResultStyle);

  return (
    <View role="status" style={styles.block}>
      <IconDisc color="transparent" style={styles.ring}>
        <Icon name={iconName} size={32} />
      </IconDisc>
      <Text {...textIds} font="DMSansMedium" variant="md" align="center">
        {text}
      </Text>
    </View>
  );
}

const noResultStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    block: { gap: spacing(16), paddingTop: spacing(48), paddingHorizontal: spacing(24) },
    ring: { borderWidth: 1, borderColor: colors.disabledText },
  });
