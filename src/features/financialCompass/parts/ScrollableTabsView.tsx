import { useState, useEffect } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { ScrollableTabs } from '@/components/ScrollableTabs/ScrollableTabs';
import { useResponsive } from '@/components/theme/useResponsive';
import { useAppDispatch } from '@/store/hooks';

import { setProductType } from '../financialCompassSection';

interface ViewTab {
  key: string;
  label: string;
  elementKey: string;
}

interface ScrollableTabsViewProps {
  tabs: ViewTab[];
  selectedIndex?: number;
  renderSection: (tab: ViewTab, index: number) => ReactNode;
}

/** A strip of equally wide tabs that keeps its own choice, over the chosen tab's section. */
export function ScrollableTabsView({ tabs, selectedIndex = 0, renderSection }: ScrollableTabsViewProps) {
  const dispatch = useAppDispatch();
  const screen = useScreenPart();
  const { width, spacing, responsiveWidth } = useResponsive();
  const [firstIndex] = useState(selectedIndex);
  const [activeTab, setActiveTab] = useState(firstIndex);
  const tabWidth = Math.min(Math.max((width - 24) / tabs.length, responsiveWidth(150)), responsiveWidth(250));
  const data = tabs.map(({ key, label, elementKey }) => ({
    key,
    title: label,
    ids: ElementIDs.tab(screen, elementKey),
  }));
  const shown = tabs[activeTab];

  useEffect(() => {
    if (firstIndex !== 0) dispatch(setProductType(firstIndex));
  }, [dispatch, firstIndex]);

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
        paddingLeft={spacing(24)}
      />
      {shown && renderSection(shown, activeTab)}
    </View>
  );
}
