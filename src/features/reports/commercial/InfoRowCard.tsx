// No screen uses this today.
import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

/**
 * The title and the value are shown as given, without translation or formatting.
 */
interface InfoRowCardProps {
  title: string;
  /** The address of a vector picture. */
  iconName: string;
  value: string;
  /** Ends its identifiers. */
  id?: number | string;
}

/** One fact on one line. */
export function InfoRowCard({ title, iconName, value, id }: InfoRowCardProps) {
  const styles = useThemedStyle(infoRowCardStyle);
  const screen = useScreenPart();
  // Compared with undefined rather than tested for truth, so an id of 0 still counts and gives
  // title_0. Without an id the names stay bare, and several rows on one screen would then share
  // them.
  const suffix = id === undefined ? '' : `_${id}`;

  return (
    <View style={styles.row}>
      <View {...ElementIDs.icon(screen, `icon${suffix}`)}>
        <RemoteSvg uri={iconName} />
      </View>
      <Text font="DMSansMedium" variant="xs" style={styles.title} {...ElementIDs.text(screen, `title${suffix}`)}>
        {title}
      </Text>
      <Text font="DMSansMedium" variant="xs" {...ElementIDs.text(screen, `value${suffix}`)}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The title takes all the free width, which pushes the value to the right edge. The height is a
 * minimum, so a title that wraps onto a second line makes the row grow instead of being cut off.
 */
const infoRowCardStyle = ({ colors, radius }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(8),
      minHeight: responsiveHeight(48),
      paddingHorizontal: spacing(12),
      borderWidth: 1,
      borderColor: colors.darkBlue,
      borderRadius: radius.sm,
    },
    title: { flex: 1 },
  });
