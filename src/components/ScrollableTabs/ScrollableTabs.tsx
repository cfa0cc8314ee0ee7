/*
 * Draws a horizontal row of tabs and scrolls it so that the active one stands in the middle.
 * Layout events fill two pieces of state, the width of the strip and the size of each cell by its
 * key, and a render works out the active tab's offset from them. An effect scrolls when that
 * offset changes, whether through another active tab or a new measurement, while a press scrolls
 * at once. The caller owns the active index and hears of a press through onChange.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, View, type LayoutRectangle, type ScrollViewProps } from 'react-native';

import { prefersReducedMotion } from '@/platform/motion/motion';

import type { ElementIdProps } from '../elementIds/elementIds';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { scrollableTabsStyle } from './scrollableTabsStyle';

interface ScrollableTabsProps {
  data: readonly { key: string | number; title: string; ids?: ElementIdProps }[];
  activeTab: number;
  onChange: (index: number) => void;
  height?: number;
  paddingLeft?: number;
  /** Without it each tab is as wide as its title. */
  tabWidth?: number;
  scrollProps?: ScrollViewProps;
}

/** A strip of tabs that may be wider than the screen, and keeps the chosen one in its middle. */
export function ScrollableTabs({
  data,
  activeTab,
  onChange,
  height = 44,
  paddingLeft = 16,
  tabWidth,
  scrollProps,
}: ScrollableTabsProps) {
  const styles = useThemedStyle(scrollableTabsStyle);
  const strip = useRef<ScrollView>(null);
  const [stripWidth, setStripWidth] = useState(0);
  // Kept by key and not by index, so a tab that changes its place keeps its known width.
  const [cells, setCells] = useState<Record<string, LayoutRectangle>>({});

  // A browser reports a cell's size but not a later shift, so its place is added up from the cells before it.
  const widths = data.map(({ key }) => cells[key]?.width ?? 0);
  // With a paddingLeft of 16 and cells 80 and 100 wide, the centre of index 1 is 16 + 80 + 50 =
  // 146. A cell that is not measured yet counts as 0.
  const centreOf = (index: number) =>
    widths.slice(0, index).reduce((sum, width) => sum + width, paddingLeft + (widths[index] ?? 0) / 2);
  // That centre of 146 in a strip 200 wide gives an offset of 46. In one 400 wide it would be -54,
  // so the strip stays at 0.
  const offsetFor = (index: number) => Math.max(centreOf(index) - stripWidth / 2, 0);
  // Undefined until the strip has a width, and when activeTab points at no tab.
  const activeOffset = data[activeTab] && stripWidth > 0 ? offsetFor(activeTab) : undefined;

  // It depends on the number alone, so a render that leaves the offset as it was does not pull
  // back a strip that was scrolled by hand.
  useEffect(() => {
    if (activeOffset !== undefined) strip.current?.scrollTo({ x: activeOffset, animated: !prefersReducedMotion() });
  }, [activeOffset]);

  function choose(index: number) {
    onChange(index);
    // A press on the tab that is already active changes no offset and so starts no effect. This
    // brings such a tab back to the middle.
    strip.current?.scrollTo({ x: offsetFor(index), animated: !prefersReducedMotion() });
  }

  return (
    <View style={[styles.container, { height }]} onLayout={event => setStripWidth(event.nativeEvent.layout.width)}>
      <ScrollView
        ref={strip}
        role="tablist"
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.strip, { paddingLeft }]}
        {...scrollProps}
      >
        {data.map(({ key, title, ids }, index) => (
          <TouchableOpacity
            key={key}
            accessibilityRole="tab"
            aria-selected={index === activeTab}
            onPress={() => choose(index)}
            onLayout={({ nativeEvent: { layout } }) => setCells(known => ({ ...known, [key]: layout }))}
            style={[
              styles.cell,
              index === 0 && styles.firstCell,
              index === data.length - 1 && styles.lastCell,
              { width: tabWidth, height },
            ]}
            {...ids}
          >
            <View style={[styles.tab, index === activeTab && styles.activeTab]}>
              <Text
                font="DMSansMedium"
                variant="sm"
                color={index === activeTab ? 'primaryText' : 'body450'}
                align="center"
                numberOfLines={1}
              >
                {title}
              </Text>
            </View>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}
