/*
 * Makes a label pressable and opens an explanation in a notice sheet. The sheet's handle is
 * created inside the component, so each total on a screen opens its own, and the host needs to
 * keep no state for it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { Icon } from '@/components/Icon/Icon';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface ExplainedTotalProps {
  /** Tells what the total holds; without it, how foreign currencies enter a report. */
  content?: string;
  style?: StyleProp<ViewStyle>;
  /** The total's label. */
  children: ReactNode;
}

/** The label of a total of cheques, which opens the sheet that explains the amount. */
export function ExplainedTotal({ content, style, children }: ExplainedTotalProps) {
  const styles = useThemedStyle(explainedTotalStyle);
  const { c } = useAppTranslation();
  const sheet = useSheet();
  const total = c('financialreports.totalcheckamount');

  // The sheet stands beside the label, not in it, so the caller's `style` reaches the label alone.
  // `hitSlop` widens the area that reacts by 14 on each side without moving anything.
  return (
    <>
      <TouchableOpacity hitSlop={14} onPress={() => sheet.open()} style={[styles.label, style]}>
        {children}
        <Icon name="infoBlue" size={16} />
      </TouchableOpacity>
      <NoticeSheet
        sheet={sheet}
        showCrossBackground
        iconName="infoMessageWhite"
        backgroundColor="primary"
        title={total.value}
        subTitle={content || total.desc}
        subTitleSize="md"
      />
    </>
  );
}

const explainedTotalStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({ label: { flexDirection: 'row', alignItems: 'center', gap: spacing(4) } });
