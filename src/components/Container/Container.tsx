import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { splitShorthands, type Shorthands } from '../theme/shorthands';
import type { AppTheme } from '../theme/themes';
import { useThemedStyle } from '../theme/useThemedStyle';

interface ContainerProps extends ViewProps, Omit<Shorthands, 'pb' | 'pv' | 'gap'> {
  backgroundColor?: string;
  shadow?: boolean;
  row?: boolean;
  header?: ReactNode;
  /** Added to the built style, whereas `style` replaces it. */
  customStyle?: StyleProp<ViewStyle>;
}

const containerStyle = ({ colors }: AppTheme) =>
  StyleSheet.create({
    container: { flex: 1, width: '100%' },
    shadow: { boxShadow: `0 2px 5px ${colors.bodyBlack}1A` },
    row: { flexDirection: 'row' },
  });

export function Container({
  backgroundColor,
  shadow,
  row,
  header,
  customStyle,
  style,
  children,
  ...props
}: ContainerProps) {
  const styles = useThemedStyle(containerStyle);
  const { layout, rest } = splitShorthands(props);
  const built = [
    styles.container,
    { backgroundColor },
    shadow && styles.shadow,
    row && styles.row,
    layout,
    customStyle,
  ];

  return (
    <View {...rest} style={style ?? built}>
      {header}
      {children}
    </View>
  );
}
