import { StyleSheet, View, type ViewProps } from 'react-native';

import { fieldFrameStyle } from '../FieldFrame/fieldFrameStyle';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

export interface ShownFieldProps extends ViewProps {
  label?: string;
  value?: string;
  numberOfLines?: number;
  /** For a field inside a button that leads to where it is changed. */
  hasArrow?: boolean;
}

/** A value in the look of a form's entry, for reading alone. It belongs to no form, and grows with its text. */
export function ShownField({ label, value, numberOfLines, hasArrow, style, ...frameProps }: ShownFieldProps) {
  const frame = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(shownFieldStyle);

  return (
    <View accessible={!hasArrow} {...frameProps} style={[frame.box, styles.frame, hasArrow && frame.besideIcon, style]}>
      <Text font="DMSansMedium" variant="xs" color="body450" style={styles.label}>
        {label}
      </Text>
      <Text font="DMSansMedium" variant="md" numberOfLines={numberOfLines}>
        {value}
      </Text>
      {hasArrow && (
        <View style={frame.iconSlot}>
          <Icon name="right" size={24} />
        </View>
      )}
    </View>
  );
}

const shownFieldStyle = (_theme: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    frame: {
      minHeight: responsiveHeight(56),
      justifyContent: 'center',
      paddingHorizontal: spacing(16),
      paddingTop: spacing(6),
      paddingBottom: spacing(7.5),
    },
    // As far from the value as a floating label, which stands beside it on many pages.
    label: { marginBottom: spacing(1.5) },
  });
