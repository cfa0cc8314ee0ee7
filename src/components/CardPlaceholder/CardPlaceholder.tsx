import { View } from 'react-native';

import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';

/** A quiet shape in the place of a card that has not come yet, and as high, so that nothing moves when it does. */
export function CardPlaceholder({ height }: { height: number }) {
  const { spacing } = useResponsive();
  const { colors, radius } = useTheme().theme;

  return <View style={{ height: spacing(height), borderRadius: radius.sm, backgroundColor: colors.body200 }} />;
}
