/*
 * Lists the items of a report as rows and explains the pressed one in a sheet that all rows share.
 * A press gives the item to `sheet.open`, and `ReportUsageModal` reads it back as the sheet's
 * `subject`. The row shows only icon and title; the description appears in the sheet alone.
 */
import { StyleSheet, View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { useBlur } from '@/components/screenHooks/useBlur';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ReportUsageModal, type UsageItem } from './ReportUsageModal';

/** What a report contains, row by row. A row opens its explanation. */
export function LongUsageArea({ data }: { data: readonly UsageItem[] }) {
  const styles = useThemedStyle(longUsageAreaStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  const sheet = useSheet<UsageItem>();
  // The sheet is closed when the page loses focus, so an explanation doesn't stay open once the
  // member has gone elsewhere.
  useBlur(sheet.close);

  // The untranslated title is the React key, so two items with the same title would clash. The
  // element ids count by position instead: the first row has `long_usage_area_button_0`, `icon_0`
  // and `title_0`, and they shift when an item is put in front. A row without an icon starts with
  // its text.
  return (
    <View style={styles.list} {...ElementIDs.list(screen, 'longUsageAreaList')}>
      {data.map((item, index) => (
        <TouchableOpacity
          key={item.title}
          activeOpacity={0.85}
          onPress={() => sheet.open(item)}
          style={styles.row}
          {...ElementIDs.button(screen, `long_usage_area_button_${index}`)}
        >
          {item.icon && (
            <Icon name={item.icon} size={24} tintColor="accentText" {...ElementIDs.icon(screen, `icon_${index}`)} />
          )}
          <Text font="DMSansMedium" style={styles.title} {...ElementIDs.text(screen, `title_${index}`)}>
            {t(item.title)}
          </Text>
        </TouchableOpacity>
      ))}
      <ReportUsageModal
        sheet={sheet}
        ids={{
          disc: ElementIDs.container(screen, 'report_usage_icon_view'),
          icon: ElementIDs.icon(screen, 'report_usage_icon'),
          title: ElementIDs.text(screen, 'report_usage_title'),
          subTitle: ElementIDs.text(screen, 'report_usage_description'),
        }}
        {...ElementIDs.modal(screen, 'usage_container')}
      />
    </View>
  );
}

/**
 * `minHeight` instead of a fixed height lets a row grow when its title wraps, which `flex: 1` on
 * the title brings about at the row's edge.
 */
const longUsageAreaStyle = ({ colors, radius }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    list: { gap: spacing(12) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(10),
      minHeight: responsiveHeight(56),
      paddingHorizontal: spacing(16),
      paddingVertical: spacing(12),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    title: { flex: 1 },
  });
