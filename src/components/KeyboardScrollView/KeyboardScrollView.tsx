import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref, type RefObject } from 'react';
import {
  Animated,
  Keyboard,
  TextInput,
  View,
  type HostInstance,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native';

import { letKeysScroll } from '@/platform/deskInput/deskInput';
import { prefersReducedMotion } from '@/platform/motion/motion';

import { keyboardClearance, type Span } from './keyboardClearance';
import { ScrollToTopContext } from './scrollToTopContext';

interface KeyboardScrollViewProps extends Omit<ScrollViewProps, 'onFocus' | 'onBlur' | 'onContentSizeChange'> {
  ref?: Ref<ScrollView>;
  /** Nothing around the view gives way to the keyboard, so the content grows by what the keyboard covers. */
  makesRoom?: boolean;
}

const spanOf = (view: HostInstance) =>
  new Promise<Span>(resolve =>
    view.measure((_x, _y, _width, height, _left, top) => resolve({ top, bottom: top + height })),
  );

/** Scrolls content that may hold text fields, and keeps the focused one above a phone's keyboard. */
export function KeyboardScrollView({ ref, makesRoom, onLayout, children, ...props }: KeyboardScrollViewProps) {
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const holdsFocus = useRef(false);
  const [covered, setCovered] = useState(0);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scrollView.current, []);

  const scrollToTop = () => scrollView.current?.scrollTo({ y: 0, animated: !prefersReducedMotion() });

  async function revealField() {
    // A browser reports no keyboard, and moves the page by itself.
    const keyboard = holdsFocus.current && Keyboard.isVisible() ? Keyboard.metrics() : undefined;
    if (!keyboard) return;
    const frame = scrollView.current?.getNativeScrollRef();
    const input: HostInstance | null = TextInput.State.currentlyFocusedInput();
    if (!frame || !input || !content.current) return;

    const [viewport, inner, field] = await Promise.all([spanOf(frame), spanOf(content.current), spanOf(input)]);
    const clearance = keyboardClearance({ viewport, content: inner, field, keyboardTop: keyboard.screenY });
    if (makesRoom) setCovered(clearance.covered);
    if (clearance.offset !== undefined) {
      scrollView.current?.scrollTo({ y: clearance.offset, animated: !prefersReducedMotion() });
    }
  }

  function onResize() {
    letKeysScroll(scrollView.current);
    void revealField();
  }

  const onKeyboardShown = useEffectEvent(revealField);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => void onKeyboardShown()),
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);

  return (
    <Animated.ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={scrollView}
      innerViewRef={content as RefObject<View>}
      onFocus={() => {
        holdsFocus.current = true;
        void revealField();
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
      <ScrollToTopContext value={scrollToTop}>{children}</ScrollToTopContext>
      {covered > 0 && <View style={{ height: covered }} />}
    </Animated.ScrollView>
  );
}
