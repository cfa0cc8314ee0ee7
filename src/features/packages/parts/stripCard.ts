import type { ViewStyle } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';

/** The frame of every card in a strip of packages. It grows to the height of its tallest neighbour. */
export const stripCard = ({ colors, radius }: AppTheme): ViewStyle => ({
  flexGrow: 1,
  borderWidth: 1,
  borderColor: colors.borderColor,
  borderRadius: radius.sm,
  backgroundColor: colors.card,
});
