import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, View } from 'react-native';

import { tabStyle } from '@/components/Tab/tabStyle';
import { useTabIds } from '@/components/Tab/useTabIds';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { prefersReducedMotion } from '@/platform/motion/motion';
import { followMouseAndKeys } from '@/platform/sidewaysScroll/sidewaysScroll';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { pastReportsStyle } from './pastReportsStyle';
import type { ProductTab } from './productTabs';

interface PastReportsTabsProps {
  tabs: ProductTab[];
  selected: ProductTab;
  onChange: (tab: ProductTab) => void;
}

const SLIDE_MS = 220;
/** Of the tab before the selected one, so much stays in sight. */
const GLIMPSE = 24;

/** A segmented bar that is wider than the screen: each tab is as wide as its title. */
export function PastReportsTabs({ tabs, selected, onChange }: PastReportsTabsProps) {
  const bar = useThemedStyle(tabStyle);
  const styles = useThemedStyle(pastReportsStyle);
  const { t } = useAppTranslation();
  const ids = useTabIds();
  const strip = useRef<ScrollView>(null);
  const [widths, setWidths] = useState<Record<string, number>>({});
  const [place] = useState(() => new Animated.ValueXY());

  // A browser reports a tab's size but not a later shift, so its place is added up from the tabs before it.
  const left = tabs.slice(0, tabs.indexOf(selected)).reduce((sum, { key }) => sum + (widths[key] ?? 0), 0);
  const width = widths[selected.key] ?? 0;

  useEffect(() => {
    if (width === 0) return undefined;
    const animated = !prefersReducedMotion();
    // A width is no transform, so this cannot run natively as `animateTo` would.
    const slide = Animated.timing(place, {
      toValue: { x: left, y: width },
      duration: animated ? SLIDE_MS : 0,
      useNativeDriver: false,
    });
    slide.start();
    strip.current?.scrollTo({ x: Math.max(left - GLIMPSE, 0), animated });
    return () => slide.stop();
  }, [place, left, width]);

  useEffect(() => followMouseAndKeys(strip.current, () => undefined), []);

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.stripContent}
    >
      <View {...ids.tabContainer} style={bar.bar}>
        <View {...ids.tabContentContainer} role="tablist" style={bar.row}>
          <Animated.View style={[bar.indicator, { left: place.x, width: place.y }]} />
          {tabs.map(tab => (
            <TouchableOpacity
              key={tab.key}
              {...ids.getTabButton(tab.testKey)}
              accessibilityRole="tab"
              aria-selected={tab === selected}
              onPress={() => onChange(tab)}
              onLayout={({ nativeEvent: { layout } }) => setWidths(known => ({ ...known, [tab.key]: layout.width }))}
              style={styles.tab}
            >
              <Text
                {...ids.getTabText(tab.testKey)}
                font="DMSansMedium"
                color={tab === selected ? 'primaryText' : 'body450'}
                numberOfLines={1}
              >
                {t(tab.title)}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      </View>
    </ScrollView>
  );
}
