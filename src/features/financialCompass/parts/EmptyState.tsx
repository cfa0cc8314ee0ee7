import type { ReactNode } from 'react';
import { View, StyleSheet } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Icon, type IconName } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

interface EmptyStateProps {
  text: string;
  icon?: IconName;
  ids?: ElementIdProps;
  /** The next step. */
  children?: ReactNode;
}

/** Says why a page or a tab has nothing to show. */
export function EmptyState({ text, icon = 'card', ids, children }: EmptyStateProps) {
  const styles = useThemedStyle(emptyStateStyle);

  return (
    <View style={styles.column}>
      <View style={styles.halo}>
        <IconDisc>
          <Icon name={icon} size={32} tintColor="secondaryText" />
        </IconDisc>
      </View>
      <Text font="SpaceGroteskMedium" variant="lg" align="center" style={styles.text} {...ids}>
        {text}
      </Text>
      {children}
    </View>
  );
}

const emptyStateStyle = ({ colors }: AppTheme, { spacing, fontScale, rawHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    column: { alignItems: 'center', gap: spacing(16), paddingTop: rawHeight(120) },
    halo: { padding: spacing(16), borderRadius: 999, backgroundColor: colors.body600 },
    text: { lineHeight: fontScale(26) },
  });
