import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { withoutBlanks } from '@/services/format';

interface PackagesUnavailableProps {
  subTitle?: string;
  iconName?: IconName;
  iconSize?: number;
}

/** Stands in place of a list that has no package to offer. */
export function PackagesUnavailable({ subTitle, iconName = 'closed', iconSize = 48 }: PackagesUnavailableProps) {
  const styles = useThemedStyle(packagesUnavailableStyle);
  const screen = useScreenPart();
  const base = withoutBlanks(subTitle) || 'unavailable';
  const box = (name: string) => ElementIDs.container(screen, `${name}_${base}`);

  return (
    <View style={styles.column} {...box('packagesUnavailable')}>
      <IconDisc color="transparent" style={styles.ring} {...box('iconContainer')}>
        <Icon name={iconName} size={iconSize} {...box('closedIcon')} />
      </IconDisc>
      <Text font="SpaceGroteskMedium" variant="lg" align="center" {...ElementIDs.text(screen, `subtitle_${base}`)}>
        {subTitle}
      </Text>
    </View>
  );
}

const packagesUnavailableStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    column: { alignItems: 'center', gap: spacing(16), marginTop: spacing(128), paddingHorizontal: spacing(8) },
    ring: { borderWidth: 1, borderColor: colors.borderColor },
  });
