import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  StatusBar,
  StyleSheet,
  View,
  type ScrollView,
  type StatusBarStyle,
  type ViewProps,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { headerTitles } from '@/navigation/headerTitles';
import type { ScreenName } from '@/navigation/screenNames';
import { useScreenOptions } from '@/navigation/screenOptions';
import { keyboardAvoidance } from '@/platform/keyboard/keyboard';
import { canAnimateNatively } from '@/platform/motion/motion';
import { reportPageTouch } from '@/platform/pageTouches/pageTouches';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { DEFAULT_HEADER_PADDING, Header, type HeaderProps } from '../Header/Header';
import { KeyboardScrollView } from '../KeyboardScrollView/KeyboardScrollView';
import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';
import { ScreenWrapperContext, type ScreenWrapperContextValue } from './ScreenWrapperContext';
import { useRoomToCollapse } from './useRoomToCollapse';
import { whileShown } from './whileShown';

export interface ScreenWrapperHandle {
  scrollToTop(): void;
}

interface ScreenWrapperProps extends Omit<ViewProps, 'children' | 'onLayout'> {
  ref?: Ref<ScreenWrapperHandle>;
  /** Chooses the layout and the default title. */
  screenName: ScreenName;
  /** A screen with a list of its own gives a function, and hands the scroll wiring and the padding to that list. */
  children: ReactNode | ((wiring: ScreenWrapperContextValue) => ReactNode);
  headerProps?: HeaderProps;
  stickyHeaderComponent?: ReactNode;
  stickyFooterComponent?: ReactNode;
  statusBarStyle?: StatusBarStyle;
  statusBarTranslucent?: boolean;
}

/** The frame of a screen: safe area, status bar, room for the keyboard, header and scrolling body. */
export function ScreenWrapper({
  ref,
  screenName,
  children,
  headerProps,
  stickyHeaderComponent,
  stickyFooterComponent,
  style,
  statusBarStyle,
  statusBarTranslucent,
  ...bodyProps
}: ScreenWrapperProps) {
  const { scrollable, keyboardAvoid, showHeader, bgColor, safeEdges, tapToDismissKeyboard } =
    useScreenOptions(screenName);
  // A scrolling page may run on under the system's buttons; its footer may not.
  const edges = stickyFooterComponent && !safeEdges.includes('bottom') ? [...safeEdges, 'bottom' as const] : safeEdges;
  const { theme, isDarkMode } = useTheme();
  const { t } = useAppTranslation();
  const [titleHeight, setTitleHeight] = useState<number>();
  const wiring = useScrollWiring(headerProps?.animatedHeader !== false, titleHeight);
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollToTop: () => scrollView.current?.scrollTo({ x: 0, y: 0, animated: true }) }));

  const titleKey = headerTitles[screenName];
  const { room, onViewLayout, onBodyLayout } = useRoomToCollapse();
  const collapsesTitle = showHeader && wiring.animatedHeader;
  const makesRoomForTitle = collapsesTitle && typeof children !== 'function';
  const body = (
    <View
      onLayout={onBodyLayout}
      onStartShouldSetResponder={tapToDismissKeyboard ? dismissKeyboard : undefined}
      style={[styles.fill, makesRoomForTitle && { paddingTop: wiring.paddingTop }, style]}
      {...bodyProps}
    >
      {typeof children === 'function' ? children(wiring) : children}
    </View>
  );

  return (
    <ScreenWrapperContext value={wiring}>
      <SafeAreaView edges={edges} style={[styles.fill, { backgroundColor: theme.colors[bgColor] }]}>
        {/* The system's own choice follows the device's theme, which need not be the member's. */}
        <StatusBar barStyle={isDarkMode ? 'light-content' : 'dark-content'} translucent={statusBarTranslucent} />
        {/* The newest one holds, so a tab that is shown again needs a new one to prevail over the hidden tabs. */}
        {statusBarStyle && <StatusBar barStyle={statusBarStyle} />}
        <KeyboardAvoidingView enabled={keyboardAvoid} behavior={keyboardAvoidance} style={styles.fill}>
          {showHeader && (
            <Header
              title={titleKey && t(titleKey)}
              scrollY={wiring.scrollY}
              onChangeTitleHeight={setTitleHeight}
              {...headerProps}
            />
          )}
          {stickyHeaderComponent}
          {scrollable ? (
            <KeyboardScrollView
              ref={scrollView}
              footer={stickyFooterComponent}
              bounces={false}
              makesRoom={!keyboardAvoid}
              scrollEventThrottle={wiring.scrollEventThrottle}
              onScroll={wiring.scrollHandler}
              onLayout={onViewLayout}
              style={styles.fill}
              contentContainerStyle={[styles.grow, collapsesTitle && { paddingBottom: room }]}
            >
              {body}
            </KeyboardScrollView>
          ) : (
            <>
              {body}
              {stickyFooterComponent}
            </>
          )}
        </KeyboardAvoidingView>
      </SafeAreaView>
    </ScreenWrapperContext>
  );
}

function useScrollWiring(animatedHeader: boolean, titleHeight: number | undefined): ScreenWrapperContextValue {
  const { spacing } = useResponsive();
  const [scrollY] = useState(() => new Animated.Value(0));
  const [trackScroll] = useState(() => {
    const follow = Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: canAnimateNatively,
      listener: reportPageTouch,
    });
    // A native event is no function, and must reach the list as it is.
    return canAnimateNatively ? follow : whileShown(follow);
  });

  return {
    scrollHandler: animatedHeader ? trackScroll : undefined,
    scrollY,
    paddingTop: titleHeight === undefined ? DEFAULT_HEADER_PADDING : spacing(8) + titleHeight,
    scrollEventThrottle: 16,
    animatedHeader,
  };
}

/** Never takes the touch. A browser reports no keyboard, and moves the focus by itself. */
function dismissKeyboard() {
  if (Keyboard.isVisible()) Keyboard.dismiss();
  return false;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1 } });
