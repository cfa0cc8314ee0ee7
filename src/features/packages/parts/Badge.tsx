/*
 * Draws a small coloured pill with a short bold text. The variant picks a pair of colour keys,
 * which the current theme turns into real colours at render, so the badge follows a change of
 * theme.
 */
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import type { ColorKey } from '@/components/theme/colors';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

/**
 * `satisfies` checks the colour keys and still keeps the exact names, from which the `variant`
 * prop takes its type: a look added here can be used at once.
 */
const LOOKS = {
  green: { fill: 'malachite', ink: 'secondaryText' },
  orange: { fill: 'orange', ink: 'secondaryText' },
  gray: { fill: 'borderColor', ink: 'bodyBlack' },
} satisfies Record<string, { fill: ColorKey; ink: ColorKey }>;

/** What the catalogue wants said of a package's price. */
export interface PackagePromotion {
  /**
   * `promotionOf` sets this only when the amount is given too, so a badge is not left without its
   * figure.
   */
  indirimliGosterim?: boolean;
  /**
   * A plain `toString` of the number: 1250.5 arrives as "1250.5", not yet written as a price.
   */
  indirimTutari?: string;
  avantajliGosterim?: boolean;
  /**
   * A percentage as text, without its sign.
   */
  indirimOrani?: string;
  populerGosterim?: boolean;
}

interface BadgeProps {
  variant: keyof typeof LOOKS;
  text: string;
  testId?: ElementIdProps;
}

export function Badge({ variant, text, testId }: BadgeProps) {
  const styles = useThemedStyle(badgeStyle);
  const { colors } = useTheme().theme;
  const { fill, ink } = LOOKS[variant];

  return (
    <View style={[styles.pill, { backgroundColor: colors[fill] }]}>
      <Text font="DMSansBold" variant="xxs" color={ink} align="center" style={styles.text} {...testId}>
        {text}
      </Text>
    </View>
  );
}

const badgeStyle = ({ radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    pill: {
      minWidth: responsiveWidth(79),
      paddingHorizontal: spacing(8),
      paddingVertical: spacing(3),
      borderRadius: radius.md,
    },
    text: { fontVariant: ['tabular-nums'] },
  });
