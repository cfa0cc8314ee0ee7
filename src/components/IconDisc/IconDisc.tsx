/*
 * Draws a coloured circle and centres its children in it, with the side scaled to the screen and
 * the colour taken from the theme.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { resolveColor, type ColorProp } from '../theme/colors';
import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';

interface IconDiscProps extends ViewProps {
  /** In points of the design frame. */
  size?: number;
  color?: ColorProp;
}

/**
 * A radius far beyond half the side rounds it fully at any usual size.
 */
const styles = StyleSheet.create({
  disc: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
});

/** The round ground of an icon. */
export function IconDisc({ size = 80, color = 'primary', style, ...props }: IconDiscProps) {
  const backgroundColor = resolveColor(useTheme().theme.colors, color);
  const side = useResponsive().responsiveWidth(size);
  // The caller's style comes last, so it can override the side and the colour too.
  return <View {...props} style={[styles.disc, { width: side, height: side, backgroundColor }, style]} />;
}
