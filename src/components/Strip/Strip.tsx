import { useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, View, type FlatListProps } from 'react-native';

import { followMouseAndKeys, restingCard } from '@/platform/sidewaysScroll/sidewaysScroll';

import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';

interface StripProps<Item> extends FlatListProps<Item> {
  /** Between the cards. */
  gap: number;
  /** With it, the row comes to rest card by card, each in the middle of the screen or at the page's margin. */
  cardWidth?: number;
  restsAt?: 'middle' | 'margin';
}

/** A sideways row of cards. It starts at the page's margin, and scrolls through the margins to the screen's edges. */
export function Strip<Item>({ gap, cardWidth, restsAt = 'middle', renderItem, ...listProps }: StripProps<Item>) {
  const { spacing, width } = useResponsive();
  const margin = spacing(useTheme().theme.spacing.lg);
  const list = useRef<FlatList<Item>>(null);

  const left = restsAt === 'margin' ? margin : undefined;
  const stopOf = (index: number, card: number) =>
    Math.max(0, margin + index * (card + gap) - (left ?? (width - card) / 2));
  const stops = cardWidth ? Array.from(listProps.data ?? [], (_, index) => stopOf(index, cardWidth)) : undefined;
  const getStops = useEffectEvent(() => stops);
  useEffect(() => followMouseAndKeys(list.current, () => getStops()), []);

  return (
    <FlatList
      ref={list}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      snapToOffsets={stops}
      decelerationRate={stops && 'fast'}
      style={{ flexGrow: 0, marginHorizontal: -margin }}
      contentContainerStyle={{ gap, paddingHorizontal: margin }}
      renderItem={
        cardWidth
          ? info => <View style={[restingCard(left), { width: cardWidth }]}>{renderItem?.(info)}</View>
          : renderItem
      }
      {...listProps}
    />
  );
}
