import { StyleSheet, View } from 'react-native';

import { EmptyRing } from '../Empty/EmptyRing';
import { EmptySentence } from '../Empty/EmptySentence';
import type { IconName } from '../Icon/Icon';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

interface NoResultProps {
  testID?: string;
  text: string;
  iconName?: IconName;
  iconSize?: number;
}

/** What stands in the place of a list in which a search has found nothing. */
export function NoResult({ text, iconName = 'search', iconSize, ...textIds }: NoResultProps) {
  const styles = useThemedStyle(noResultStyle);

  return (
    <View role="status" style={styles.block}>
      <EmptyRing iconName={iconName} iconSize={iconSize} />
      <EmptySentence {...textIds}>{text}</EmptySentence>
    </View>
  );
}

const noResultStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    block: { gap: spacing(16), paddingTop: spacing(48), paddingHorizontal: spacing(24) },
  });
