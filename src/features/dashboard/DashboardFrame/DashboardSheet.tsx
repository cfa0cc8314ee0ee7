/*
 * Draws the sheet and passes gestures, wheel turns and keyboard focus to the control it is given.
 * Whether it is raised and how much of it shows is held in useDashboardSheet, which DashboardFrame
 * calls so that the area above can move the same sheet.
 */
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { Animated, ScrollView, View } from 'react-native';

import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { onKeyboardFocus, onWheelTurn } from '@/platform/deskInput/deskInput';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { DashboardIDs } from '../DashboardIDs';
import { dashboardFrameStyle } from './dashboardFrameStyle';
import type { DashboardSheetControl } from './useDashboardSheet';

/** The lower part of the dashboard. It never closes, and its list scrolls only while it is raised. */
export function DashboardSheet({ control, children }: { control: DashboardSheetControl; children: ReactNode }) {
  const { isExpanded, setExpanded, isHeld, shownHeight, panelHeight, handleHandlers, listHandlers, scrollHandlers } =
    control;
  const styles = useThemedStyle(dashboardFrameStyle);
  const { t } = useAppTranslation();
  const listArea = useRef<View>(null);
  const list = useRef<ScrollView>(null);

  // Focus that moves into the list raises the sheet, as the lowered one may hide the focused
  // element. DashboardFrame does the reverse for the area it covers.
  useEffect(() => onKeyboardFocus(listArea.current, () => setExpanded(true)), [setExpanded]);

  // The listener is attached once, on mount, yet calls the handler of the latest render.
  const onWheel = useEffectEvent(control.onWheel);
  useEffect(() => onWheelTurn(listArea.current, direction => onWheel(direction)), []);

  // The lowered list cannot be scrolled, so it has to go back to its start or its first sections
  // would stay out of reach.
  useEffect(() => {
    if (!isExpanded) list.current?.scrollTo({ y: 0, animated: false });
  }, [isExpanded]);

  // The panel's top edge sits at the bottom of the page and is lifted by the shown height: at 264,
  // the upper 264 points are in sight. Moving it by a transform leaves the layout alone during a
  // slide.
  return (
    <Animated.View
      {...DashboardIDs.sheet}
      style={[
        styles.sheet,
        isHeld && styles.held,
        { height: panelHeight, transform: [{ translateY: Animated.multiply(shownHeight, -1) }] },
      ]}
    >
      <View {...handleHandlers}>
        <TouchableOpacity
          activeOpacity={1}
          {...DashboardIDs.sheetHandle}
          aria-label={t('homepage.sheet.handle')}
          aria-expanded={isExpanded}
          onPress={() => setExpanded(!isExpanded)}
          style={styles.handle}
        >
          <View style={styles.handleBar} />
        </TouchableOpacity>
      </View>
      <View ref={listArea} style={styles.fill} {...listHandlers}>
        <ScrollView
          ref={list}
          scrollEnabled={isExpanded}
          bounces={false}
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          {...scrollHandlers}
          contentContainerStyle={styles.sections}
        >
          {children}
        </ScrollView>
      </View>
    </Animated.View>
  );
}
