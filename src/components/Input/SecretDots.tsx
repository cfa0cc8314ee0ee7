import { View, type ViewProps } from 'react-native';

import { useTheme } from '../theme/useTheme';
import { useThemedStyle } from '../theme/useThemedStyle';
import { inputStyle } from './inputStyle';

interface SecretDotsProps extends Pick<ViewProps, 'style'> {
  count?: number;
  filled: number;
  isPin?: boolean;
  hasError: boolean;
}

/** One dot for each character that a secret can have, filled from the left. */
export function SecretDots({ count = 6, filled, isPin, hasError, style }: SecretDotsProps) {
  const { colors } = useTheme().theme;
  const styles = useThemedStyle(inputStyle);
  const ink = isPin ? colors.primary : colors.bodyBlack;
  const shape = [styles.dot, isPin && styles.pinDot, hasError && styles.failedDot];

  return (
    <View aria-hidden style={[isPin ? styles.pinDots : styles.dots, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[shape, { backgroundColor: index < filled ? ink : colors.dottedInput }]} />
      ))}
    </View>
  );
}
