import { StyleSheet, View, type ViewProps } from 'react-native';

import { fieldFrameStyle } from '../FieldFrame/fieldFrameStyle';
import { FloatingLabel } from '../FieldFrame/FloatingLabel';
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
export function ShownField({ label = '', value, numberOfLines, hasArrow, style, ...frameProps }: ShownFieldProps) {
  const frame = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(shownFieldStyle);
  const besideIcon = hasArrow && frame.besideIcon;

  return (
    <View accessible={!hasArrow} {...frameProps} style={[frame.box, styles.frame, besideIcon, style]}>
      <View style={[frame.labelLayer, styles.labelLayer, besideIcon]}>
        <FloatingLabel label={label} isFloated />
      </View>
      <Text font="DMSansMedium" variant="md" numberOfLines={numberOfLines} style={frame.underLabel}>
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

const shownFieldStyle = (_theme: AppTheme, { spacing, responsiveWidth, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    frame: {
      minHeight: responsiveHeight(56),
      justifyContent: 'center',
      paddingHorizontal: spacing(16),
      paddingVertical: spacing(7),
    },
    // It stays in place when the value takes more lines.
    labelLayer: { height: responsiveHeight(56) - 2 * responsiveWidth(1) },
  });
