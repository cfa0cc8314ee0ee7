import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StatusBar, View, type LayoutChangeEvent } from 'react-native';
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
import { sheetHeights, UNMEASURED } from './sheetRules';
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
  const [sizes, setSizes] = useState({ page: 0, header: 0, overview: 0, room: 0 });
  const edges = {
    headerBottom: sizes.header && sizes.header + responsive.spacing(HEADER_GAP),
    shortcutBottom: isGuest || !sizes.overview ? UNMEASURED.shortcutBottom : sizes.header + sizes.overview,
  };
  // In a low window the overview scrolls, and the wheel and the finger over it are its own.
  const scrolls = responsive.isLow || sizes.overview > sizes.room + styles.overview.paddingBottom;
  const heights = sheetHeights(
    { ...edges, pageHeight: sizes.page, isGuest, isAndroid: storeFamily === 'android' },
    responsive,
  );
  const sheet = useDashboardSheet(heights);
  const { isExpanded, setExpanded } = sheet;
  const [fadeAnim] = useState(() => new Animated.Value(0));
  const page = useRef<View>(null);
  const coveredArea = useRef<View>(null);

  useEffect(() => animateTo(fadeAnim, isExpanded ? 0 : 1, FADE_MS).start(), [fadeAnim, isExpanded]);

  const onWheel = useEffectEvent(sheet.onWheel);
  useEffect(() => (scrolls ? undefined : onWheelTurn(page.current, direction => onWheel(direction))), [scrolls]);
  useEffect(() => onKeyboardFocus(coveredArea.current, () => setExpanded(false)), [setExpanded]);

  // While the tab is hidden its views have no height.
  const measure =
    (part: keyof typeof sizes) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (layout.height > 0) setSizes(last => ({ ...last, [part]: layout.height }));
    };

  const header = (
    <View onLayout={measure('header')} style={{ paddingTop: insets.top }}>
      <UserHeader {...score} fadeAnim={fadeAnim} isFirstOnTop={isExpanded} />
    </View>
  );

  return (
    <View ref={page} onLayout={measure('page')} style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <Picture name="dashboardBackground" style={styles.fill} {...(!scrolls && sheet.swipeHandlers)}>
        <View
          // Or a phone would move the children to another parent under the finger, as the view is held.
          collapsable={false}
          style={[styles.fill, sheet.isHeld && styles.held, { marginBottom: heights.lower }]}
        >
          {!responsive.isLow && header}
          <ScrollView
            scrollEnabled={scrolls}
            bounces={false}
            onLayout={measure('room')}
            contentContainerStyle={isGuest && styles.centred}
          >
            <View ref={coveredArea}>
              {responsive.isLow && header}
              <View onLayout={measure('overview')} style={styles.overview}>
                {overview}
              </View>
            </View>
          </ScrollView>
        </View>
      </Picture>
      <DashboardSheet control={sheet}>{children}</DashboardSheet>
    </View>
  );
}
