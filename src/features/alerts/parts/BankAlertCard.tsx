/*
 * Shows a title with an optional badge beside it and a date below, as a bordered card. It formats
 * nothing: the texts appear as the caller passes them.
 */
import { StyleSheet, View } from 'react-native';

import { Badge } from '@/components/Badge/Badge';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

interface BankAlertCardProps {
  title: string;
  /**
   * When missing or empty, no badge is drawn and the title takes the whole row.
   */
  badgeText?: string;
  /**
   * Expected ready for display. A notice without a readable time brings an empty string.
   */
  date?: string;
}

/** One thing that a bank has reported in the member's name. */
export function BankAlertCard({ title, badgeText, date }: BankAlertCardProps) {
  const styles = useThemedStyle(bankAlertCardStyle);

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text font="DMSansMedium" style={styles.title}>
          {title}
        </Text>
        {badgeText ? <Badge label={badgeText} style={styles.badge} /> : null}
      </View>
      <Text variant="xs" color="body500">
        {date}
      </Text>
    </View>
  );
}

/**
 * `flex: 1` gives the title the width that the badge leaves, so a long title wraps, and
 * `flex-start` keeps the badge at its first line.
 */
const bankAlertCardStyle = ({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: {
      gap: spacing(8),
      padding: spacing(12),
      borderWidth: 1,
      borderColor: colors.borderColor,
      borderRadius: radius.sm,
      backgroundColor: colors.card,
    },
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(12) },
    title: { flex: 1, lineHeight: fontScale(20) },
    badge: { backgroundColor: colors.primary },
  });
