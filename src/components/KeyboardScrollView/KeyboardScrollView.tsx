import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  Keyboard,
  StyleSheet,
  TextInput,
  View,
  type HostInstance,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native';

import { letKeysScroll } from '@/platform/deskInput/deskInput';
import { prefersReducedMotion } from '@/platform/motion/motion';
import { reportPageTouch } from '@/platform/pageTouches/pageTouches';

import { useResponsive } from '../theme/useResponsive';
import { keyboardClearance, type Span } from './keyboardClearance';
import { PageScrollContext } from './pageScrollContext';

interface KeyboardScrollViewProps extends Omit<ScrollViewProps, 'onFocus' | 'onBlur' | 'onContentSizeChange'> {
  ref?: Ref<ScrollView>;
  /** Stays in sight under the content, or ends it in a window that has no room for both. */
  footer?: ReactNode;
  /** Nothing around the view gives way to the keyboard, so the content grows by what the keyboard covers. */
  makesRoom?: boolean;
}

const spanOf = (view: HostInstance) =>
  new Promise<Span>(resolve =>
    view.measure((_x, _y, _width, height, _left, top) => resolve({ top, bottom: top + height })),
  );

/** Scrolls content that may hold text fields, and keeps the focused one above a phone's keyboard. */
export function KeyboardScrollView(viewProps: KeyboardScrollViewProps) {
  const {
    ref,
    footer,
    makesRoom,
    onLayout,
    onScroll = reportPageTouch,
    contentContainerStyle,
    children,
    ...props
  } = viewProps;
  const endsWithFooter = useResponsive().isLow && Boolean(footer);
  const scrollView = useRef<ScrollView>(null);
  const start = useRef<View>(null);
  const holdsFocus = useRef(false);
  const [covered, setCovered] = useState(0);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scrollView.current, []);

  const scrollTo = (y: number) => scrollView.current?.scrollTo({ y, animated: !prefersReducedMotion() });

  async function reveal(target: HostInstance | null) {
    const frame = scrollView.current?.getNativeScrollRef();
    if (!frame || !target || !start.current) return;

    const keyboardTop = (Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined) ?? Infinity;
    const [viewport, content, field] = await Promise.all([spanOf(frame), spanOf(start.current), spanOf(target)]);
    const clearance = keyboardClearance({ viewport, content, field, keyboardTop });
    if (makesRoom) setCovered(clearance.covered);
    if (clearance.offset !== undefined) scrollTo(clearance.offset);
  }

  function revealField() {
    // A browser reports no keyboard, and moves the page by itself.
    if (holdsFocus.current && Keyboard.isVisible()) void reveal(TextInput.State.currentlyFocusedInput());
  }

  function onResize() {
    letKeysScroll(scrollView.current);
    revealField();
  }

  const onKeyboardShown = useEffectEvent(revealField);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => onKeyboardShown()),
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);

  const view = (
    <Animated.ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      contentContainerStyle={endsWithFooter ? styles.grow : contentContainerStyle}
      ref={scrollView}
      onScroll={onScroll}
      onFocus={() => {
        holdsFocus.current = true;
        revealField();
      }}
      onBlur={() => {
        holdsFocus.current = false;
      }}
      // The room for the keyboard is laid out only after the keyboard was reported.
      onLayout={event => {
        onLayout?.(event);
        onResize();
      }}
      onContentSizeChange={onResize}
    >
      {/* Tells how far the content is scrolled: a browser gives no hold of the box around it. */}
      <View ref={start} style={styles.start} />
      <PageScrollContext value={{ toTop: () => scrollTo(0), reveal: view => void reveal(view) }}>
        {/* Whoever zooms in, or turns the phone, keeps what they have typed: the content stays where it is. */}
        <View style={endsWithFooter ? contentContainerStyle : styles.unboxed}>{children}</View>
        {endsWithFooter && footer}
      </PageScrollContext>
      {covered > 0 && <View style={{ height: covered }} />}
    </Animated.ScrollView>
  );

  return (
    <>
      {view}
      {!endsWithFooter && footer}
    </>
  );
}

const styles = StyleSheet.create({
  start: { position: 'absolute', top: 0 },
  grow: { flexGrow: 1 },
  unboxed: { display: 'contents' },
});
