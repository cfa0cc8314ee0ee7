import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, StatusBar, View, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Picture } from '@/components/Picture/Picture';
import { animateTo } from '@/components/theme/animateTo';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { onKeyboardFocus, onWheelTurn } from '@/platform/deskInput/deskInput';
import { storeFamily } from '@/platform/device/device';

import { UserHeader, type HeaderScore } from '../parts/UserHeader';
import { dashboardFrameStyle, HEADER_GAP } from './dashboardFrameStyle';
import { DashboardSheet } from './DashboardSheet';
import { sheetHeights, UNMEASURED, type Edges } from './sheetRules';
import { useDashboardSheet } from './useDashboardSheet';

interface DashboardFrameProps extends HeaderScore {
  isGuest?: boolean;
  /** The card and the shortcuts, which the raised sheet covers. */
  overview: ReactNode;
  /** The sheet's sections. */
  children: ReactNode;
}

const FADE_MS = 350;

/** What the dashboards of guests and members share: the header and an overview on a dark ground, the sheet over them. */
export function DashboardFrame({ isGuest = false, overview, children, ...score }: DashboardFrameProps) {
  const styles = useThemedStyle(dashboardFrameStyle);
  const responsive = useResponsive();
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const [edges, setEdges] = useState(UNMEASURED);
  const heights = sheetHeights({ ...edges, isGuest, isAndroid: storeFamily === 'android' }, responsive);
  const sheet = useDashboardSheet(heights);
  const { isExpanded, setExpanded } = sheet;
  const [fadeAnim] = useState(() => new Animated.Value(0));
  const page = useRef<View>(null);
  const overviewArea = useRef<View>(null);

  useEffect(() => animateTo(fadeAnim, isExpanded ? 0 : 1, FADE_MS).start(), [fadeAnim, isExpanded]);

  const onWheel = useEffectEvent(sheet.onWheel);
  useEffect(() => onWheelTurn(page.current, direction => onWheel(direction)), []);
  useEffect(() => onKeyboardFocus(overviewArea.current, () => setExpanded(false)), [setExpanded]);

  // Both measured views begin at the top of the page. While the tab is hidden they have no height.
  const measure =
    (edge: keyof Edges, gap = 0) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (layout.height > 0) setEdges(last => ({ ...last, [edge]: layout.height + gap }));
    };

  return (
    <View ref={page} style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <Picture name="dashboardBackground" style={styles.fill} {...sheet.swipeHandlers}>
        <View
          // Or a phone would move the children to another parent under the finger, as the view is held.
          collapsable={false}
          onLayout={isGuest ? undefined : measure('shortcutBottom')}
          style={[sheet.isHeld && styles.held, isGuest && [styles.fill, { marginBottom: heights.lower }]]}
        >
          <View onLayout={measure('headerBottom', responsive.spacing(HEADER_GAP))} style={{ paddingTop: insets.top }}>
            <UserHeader {...score} fadeAnim={fadeAnim} isFirstOnTop={isExpanded} />
          </View>
          <View ref={overviewArea} style={styles.overview}>
            {overview}
          </View>
        </View>
      </Picture>
      <DashboardSheet control={sheet}>{children}</DashboardSheet>
    </View>
  );
}
