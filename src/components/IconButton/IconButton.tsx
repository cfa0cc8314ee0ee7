/*
 * Makes a touchable out of an `Icon`, with a touch area that reaches past a small drawing. The
 * label and the press handlers pass straight through to `TouchableOpacity`.
 */
import { StyleSheet } from 'react-native';

import { Icon, type IconName, type IconProps } from '../Icon/Icon';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '../TouchableOpacity/TouchableOpacity';

interface IconButtonProps extends TouchableOpacityProps, Pick<IconProps, 'size' | 'color' | 'tintColor'> {
  iconName: IconName;
  /** What a screen reader says, since the button shows no text. */
  'aria-label': string;
  /**
   * The ground behind the icon keeps its 40 by 40 design size, whatever `size` is.
   */
  showCrossBackground?: boolean;
}

/**
 * The least width of the touch area, in points. A size of 40 gets 2 more on each side, 24 gets 10,
 * and 44 or above gets none.
 */
const FINGER = 44;

export function IconButton({
  iconName,
  size = 40,
  color,
  tintColor,
  showCrossBackground,
  style,
  ...props
}: IconButtonProps) {
  const styles = useThemedStyle(iconButtonStyle);

  // The spread comes after `activeOpacity` and `hitSlop`, so a caller can replace both; `style` is
  // taken out of it and merged, so the centring stays.
  return (
    <TouchableOpacity
      activeOpacity={1}
      hitSlop={Math.max(0, (FINGER - size) / 2)}
      {...props}
      style={[styles.button, showCrossBackground && styles.disc, style]}
    >
      <Icon name={iconName} size={size} color={color} tintColor={tintColor} />
    </TouchableOpacity>
  );
}

const iconButtonStyle = ({ colors }: AppTheme, { responsiveWidth, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    button: { alignItems: 'center', justifyContent: 'center' },
    disc: {
      width: responsiveWidth(40),
      height: responsiveHeight(40),
      borderRadius: responsiveHeight(40) / 2,
      backgroundColor: colors.textFieldBaseColor,
    },
  });
