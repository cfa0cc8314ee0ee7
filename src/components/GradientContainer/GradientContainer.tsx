/*
 * Wraps its children in a touchable card with a gradient behind them. Colours, stops and direction
 * go to the gradient, and the remaining props go to the touchable.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Col } from '../Col/Col';
import { Gradient, type GradientProps } from '../Gradient/Gradient';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '../TouchableOpacity/TouchableOpacity';

interface GradientContainerProps extends TouchableOpacityProps, Partial<GradientProps> {
  customStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

const gradientContainerStyle = (_: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: { marginTop: spacing(16), marginRight: spacing(12), width: responsiveWidth(296) },
    card: { borderRadius: responsiveWidth(8), overflow: 'hidden' },
    content: { padding: spacing(16) },
  });

/**
 * The default colours and stops pair up by index, three of each, so a caller that changes the
 * number of one has to pass the other too.
 */
export function GradientContainer({
  colors = ['#1e2785', '#2029a3', '#0D0A2C'],
  locations = [0.1, 0.3, 1],
  start = { x: 0, y: 1 },
  end = { x: 1, y: 0 },
  customStyle,
  contentStyle,
  children,
  ...touchableProps
}: GradientContainerProps) {
  const styles = useThemedStyle(gradientContainerStyle);
  // The caller's props are spread last and win. A passed `style` replaces the whole array, margins
  // and width included, whereas `customStyle` adds to it.
  return (
    <TouchableOpacity activeOpacity={1} style={[styles.container, customStyle]} {...touchableProps}>
      <View style={styles.card}>
        <Gradient colors={colors} locations={locations} start={start} end={end} />
        <Col style={[styles.content, contentStyle]}>{children}</Col>
      </View>
    </TouchableOpacity>
  );
}
