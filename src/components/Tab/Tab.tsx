/*
 * Draws equally wide tabs over an indicator that slides to the active one. The row's measured
 * width gives the width of one tab, and this times the active index gives the indicator's offset.
 * A press reports an index to the caller, whose new `activeTab` then starts the slide. A long
 * press is handled here alone: it remembers the tab whose title the tooltip spells out.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Text } from '../Text/Text';
import { animateTo } from '../theme/animateTo';
import { useThemedStyle } from '../theme/useThemedStyle';
import { Tooltip } from '../Tooltip/Tooltip';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { tabStyle } from './tabStyle';
import { useTabIds } from './useTabIds';

export interface TabItem {
  key: string | number;
  /** A content key or a plain text. */
  title: string;
  /** Ends the tab's element identifiers. */
  testKey?: string | number;
}

interface TabProps {
  tabs: readonly TabItem[];
  /**
   * An index into `tabs`, not a tab's `key`.
   */
  activeTab: number;
  onChangeTab: (index: number) => void;
  uniqueId?: string;
}

const SLIDE_MS = 300;

/** A segmented bar with a sliding indicator. The caller keeps the choice. */
export function Tab({ tabs, activeTab, onChangeTab, uniqueId }: TabProps) {
  const styles = useThemedStyle(tabStyle);
  const { t } = useAppTranslation();
  const ids = useTabIds(uniqueId);
  // Zero until the first layout, so the indicator has no width before then and slides to its place
  // from the left edge.
  const [width, setWidth] = useState(0);
  const [explainedIndex, setExplainedIndex] = useState<number>();
  const [offset] = useState(() => new Animated.Value(0));
  // An empty list divides by 1 instead of 0, which keeps the width a finite number.
  const tabWidth = width / Math.max(tabs.length, 1);
  // If the list has become shorter than the remembered index, this is undefined and the tooltip
  // hides.
  const explainedTab = explainedIndex === undefined ? undefined : tabs[explainedIndex];

  useEffect(() => {
    // In a row of 300 points with three tabs, tab 2 puts the indicator at 2 * 100 = 200. A new
    // width starts a slide too, and the cleanup stops the old one first.
    const slide = animateTo(offset, activeTab * tabWidth, SLIDE_MS);
    slide.start();
    return () => slide.stop();
  }, [offset, activeTab, tabWidth]);

  return (
    <View style={styles.bar} {...ids.tabContainer}>
      <View
        role="tablist"
        style={styles.row}
        onLayout={event => setWidth(event.nativeEvent.layout.width)}
        {...ids.tabContentContainer}
      >
        <Animated.View
          style={[styles.indicator, { width: tabWidth, transform: [{ translateX: offset }] }]}
          {...ids.animatedTabContainer}
        />
        {tabs.map(({ key, title, testKey }, index) => (
          <TouchableOpacity
            key={key}
            accessibilityRole="tab"
            aria-selected={index === activeTab}
            style={styles.tab}
            onPress={() => index !== activeTab && onChangeTab(index)}
            onLongPress={() => setExplainedIndex(index)}
            {...ids.getTabButton(String(testKey))}
          >
            <Text
              font="DMSansMedium"
              variant="sm"
              color={index === activeTab ? 'primaryText' : 'body450'}
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.75}
              {...ids.getTabText(String(testKey))}
            >
              {t(title)}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      <Tooltip
        visible={explainedTab !== undefined}
        text={explainedTab ? t(explainedTab.title) : ''}
        targetIndex={explainedIndex ?? 0}
        targetWidth={tabWidth}
        containerPadding={0}
        onHide={() => setExplainedIndex(undefined)}
      />
    </View>
  );
}
