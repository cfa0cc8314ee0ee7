import { StyleSheet, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface ReportInfoListProps {
  /** A label is a CMS key, or a fixed text. */
  items: { label: string; value?: string }[];
  /** After how many lines a value is cut. A company may differ from another in the last words of its name alone. */
  lines?: number;
}

/** The head of a report: whom it is about, and when it was made. */
export function ReportInfoList({ items, lines = 4 }: ReportInfoListProps) {
  const styles = useThemedStyle(reportInfoListStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();

  return (
    <View style={styles.card}>
      {items.map(({ label, value }, index) => (
        <View key={label} style={styles.row}>
          <Text color="body500" style={styles.label} {...ElementIDs.text(screen, String(index))}>
            {t(label)}
          </Text>
          <Text
            font="DMSansMedium"
            align="right"
            selectable
            numberOfLines={lines}
            style={styles.value}
            {...ElementIDs.text(screen, String(index))}
          >
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const reportInfoListStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: { gap: spacing(12), padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.background },
    row: { flexDirection: 'row', gap: spacing(16) },
    label: { flexShrink: 1 },
    // Beside a long label an amount still has its one line.
    value: { flex: 1, minWidth: '42%' },
  });
