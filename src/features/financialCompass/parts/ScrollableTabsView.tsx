// No screen uses this today.
import { useState, useEffect } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ScrollViewProps } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { ScrollableTabs } from '@/components/ScrollableTabs/ScrollableTabs';
import type { AppTheme } from '@/components/theme/themes';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppDispatch } from '@/store/hooks';

import { setProductType } from '../financialCompassSection';

/**
 * The strip is indented on one side at a time, so its visible width is the screen's less one
 * margin.
 */
const MARGIN = 24;
/**
 * The strip counts as scrolled to its end this many points early, so a scroll that stops just
 * short still switches the style.
 */
const END_TOLERANCE = 10;

interface ViewTab {
  key: string;
  label: string;
  elementKey: string;
}

interface ScrollableTabsViewProps {
  tabs: ViewTab[];
  /**
   * Read on the first render only; a later change of this prop does not move the choice.
   */
  selectedIndex?: number;
  renderSection: (tab: ViewTab, index: number) => ReactNode;
}

/** A strip of equally wide tabs that keeps its own choice, over the chosen tab's section. */
export function ScrollableTabsView({ tabs, selectedIndex = 0, renderSection }: ScrollableTabsViewProps) {
  const styles = useThemedStyle(scrollableTabsViewStyle);
  const dispatch = useAppDispatch();
  const screen = useScreenPart();
  const { width, responsiveWidth } = useResponsive();
  // State without a setter holds on to the first value, so the effect below does not run again
  // when the prop changes.
  const [firstIndex] = useState(selectedIndex);
  const [activeTab, setActiveTab] = useState(firstIndex);
  // Tabs share the visible width equally within a lower and an upper bound. At a width of 384,
  // three tabs would get 360 / 3 = 120 each; if the lower bound comes to 150 they get that
  // instead, and the strip has to scroll.
  const tabWidth = Math.min(Math.max((width - MARGIN) / tabs.length, responsiveWidth(150)), responsiveWidth(250));
  const data = tabs.map(({ key, label, elementKey }) => ({
    key,
    title: label,
    ids: ElementIDs.tab(screen, elementKey),
  }));
  // Undefined when the index lies outside the tabs, as with an empty list; no section is drawn
  // then.
  const shown = tabs[activeTab];

  // The scroll offset from which the end is in view. Three tabs of 150 in a visible 360 give 450 -
  // 360 - 10 = 80. Two tabs of 180 just fit and give -10, and at 0 or less the end style is used
  // from the start.
  const endOffset = tabs.length * tabWidth - (width - MARGIN) - END_TOLERANCE;
  const [isAtEnd, setAtEnd] = useState(false);
  const scrollProps: ScrollViewProps = {
    pagingEnabled: true,
    contentContainerStyle: undefined,
    style: isAtEnd || endOffset <= 0 ? styles.end : styles.start,
    scrollEventThrottle: 16,
    // Runs many times during a scroll, but React leaves the view alone while the boolean stays the
    // same.
    onScroll: ({ nativeEvent }) => setAtEnd(nativeEvent.contentOffset.x >= endOffset),
  };

  // Tells the store about a first tab other than 0. For 0 nothing is dispatched, and the store
  // keeps the product type it had.
  useEffect(() => {
    if (firstIndex !== 0) dispatch(setProductType(firstIndex));
  }, [dispatch, firstIndex]);

  // The store and the local state have to change together: the section drawn here follows only the
  // local index.
  function choose(index: number) {
    dispatch(setProductType(index));
    setActiveTab(index);
  }

  return (
    <View>
      <ScrollableTabs
        data={data}
        activeTab={activeTab}
        onChange={choose}
        tabWidth={tabWidth}
        paddingLeft={0}
        scrollProps={scrollProps}
      />
      {shown && renderSection(shown, activeTab)}
    </View>
  );
}

/** The strip runs off the screen on the side where more tabs lie. */
const scrollableTabsViewStyle = ({ radius }: AppTheme) =>
  StyleSheet.create({
    start: { marginLeft: MARGIN, borderTopLeftRadius: radius.sm, borderBottomLeftRadius: radius.sm },
    end: { marginRight: MARGIN, borderTopRightRadius: radius.sm, borderBottomRightRadius: radius.sm },
  });
