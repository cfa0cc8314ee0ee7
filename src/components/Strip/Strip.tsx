import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';

import { followMouseAndKeys, restingCard } from '@/platform/sidewaysScroll/sidewaysScroll';

import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';

interface StripProps<Item> extends ScrollViewProps {
  /** A handful: all are drawn at once. */
  data: readonly Item[];
  renderItem: (card: { item: Item; index: number }) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string;
  /** Between the cards. */
  gap: number;
  /** With it, the row comes to rest card by card, each in the middle of the screen or at the page's margin. */
  cardWidth?: number;
  restsAt?: 'middle' | 'margin';
}

/** A sideways row of cards. It starts at the page's margin, and scrolls through the margins to the screen's edges. */
export function Strip<Item>(props: StripProps<Item>) {
  const { data, renderItem, keyExtractor, gap, cardWidth, restsAt = 'middle', ...scrollProps } = props;
  const { spacing, width } = useResponsive();
  const margin = spacing(useTheme().theme.spacing.lg);
  const list = useRef<ScrollView>(null);

  const left = restsAt === 'margin' ? margin : undefined;
  const stopOf = (index: number, card: number) =>
    Math.max(0, margin + index * (card + gap) - (left ?? (width - card) / 2));
  const stops = cardWidth ? data.map((_, index) => stopOf(index, cardWidth)) : undefined;
  const getStops = useEffectEvent(() => stops);
  useEffect(() => followMouseAndKeys(list.current, () => getStops()), []);

  return (
    <ScrollView
      ref={list}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      snapToOffsets={stops}
      decelerationRate={stops && 'fast'}
      style={{ flexGrow: 0, marginHorizontal: -margin }}
      contentContainerStyle={{ gap, paddingHorizontal: margin }}
      {...scrollProps}
    >
      {data.map((item, index) => (
        <View
          key={keyExtractor?.(item, index) ?? index}
          style={cardWidth ? [restingCard(left), { width: cardWidth }] : styles.cell}
        >
          {renderItem({ item, index })}
        </View>
      ))}
    </ScrollView>
  );
}

/** A card that has its own width is as high as the row. */
const styles = StyleSheet.create({ cell: { flexDirection: 'row' } });
