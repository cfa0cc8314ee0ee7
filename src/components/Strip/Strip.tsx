import { FlatList, type FlatListProps } from 'react-native';

import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';

interface StripProps<Item> extends FlatListProps<Item> {
  /** Between the cards. */
  gap: number;
}

/** A sideways row of cards. It starts at the page's margin, and scrolls through the margins to the screen's edges. */
export function Strip<Item>({ gap, ...listProps }: StripProps<Item>) {
  const margin = useResponsive().spacing(useTheme().theme.spacing.lg);

  return (
    <FlatList
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, marginHorizontal: -margin }}
      contentContainerStyle={{ gap, paddingHorizontal: margin }}
      {...listProps}
    />
  );
}
