/*
 * Draws a ring and, while `selected` is true, a dot centred in it. Sizes and colours come from the
 * theme through `radioButtonStyle`, and the caller's styles are laid over them.
 */
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

interface RadioButtonProps extends ViewProps {
  selected?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  selectedItemStyle?: StyleProp<ViewStyle>;
}

/** The mark alone: the row around it takes the press, and tells a screen reader whether it is chosen. */
export function RadioButton({ selected = false, customStyle, selectedItemStyle, ...props }: RadioButtonProps) {
  const styles = useThemedStyle(radioButtonStyle);

  // A `style` among the props is overwritten here; the ring takes its extra style from
  // `customStyle`.
  return (
    <View style={styles.row}>
      <View {...props} style={[styles.ring, customStyle]}>
        {selected && <View style={[styles.dot, selectedItemStyle]} />}
      </View>
    </View>
  );
}

const radioButtonStyle = ({ colors, dark }: AppTheme, { responsiveWidth }: ResponsiveHelpers) => {
  // All three measures go through `responsiveWidth`, so the shape stays round at any scale: where
  // 26 gives 26, the radius is 13.
  const circle = (size: number) => ({
    width: responsiveWidth(size),
    height: responsiveWidth(size),
    borderRadius: responsiveWidth(size) / 2,
  });

  return StyleSheet.create({
    row: { flexDirection: 'row' },
    ring: {
      ...circle(26),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: responsiveWidth(1),
      borderColor: dark ? colors.body450 : colors.borderColor,
    },
    dot: { ...circle(16), backgroundColor: colors.successLight },
  });
};
