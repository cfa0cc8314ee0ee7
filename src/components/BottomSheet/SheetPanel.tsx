import { useEffect, useEffectEvent, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, Keyboard, KeyboardAvoidingView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '../Pressable/Pressable';
import { animateTo } from '../theme/animateTo';
import { useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { commonBottomSheetModalStyle } from './commonBottomSheetModalStyle';
import { heightOf, type SnapPoint } from './snapPoints';
import { SheetScrollContext, useSheetDrag } from './useSheetDrag';

export interface SheetPanelOptions {
  testID?: string;
  /** Without them the sheet takes the height of its content, up to 80 % of the window. */
  snapPoints?: readonly SnapPoint[];
  disableBackdropPress?: boolean;
  /** Switched off, only the top row drags the sheet. */
  enableContentPanningGesture?: boolean;
}

export interface SheetPanelHandle {
  snapToIndex(index: number): void;
}

interface SheetPanelProps extends SheetPanelOptions {
  ref: Ref<SheetPanelHandle>;
  isOpen: boolean;
  isFlex?: boolean;
  noClosable?: boolean;
  onRequestClose: () => void;
  /** The sheet has slid out of sight. */
  onGone: () => void;
  topRow: ReactNode;
  children: ReactNode;
}

const MAX_CONTENT_SHARE = 0.8;
/** Content that stretches has no height of its own to go by. */
const MIN_STRETCHED_SHARE = 0.5;
const ENTER_MS = 300;
const LEAVE_MS = 200;

/** The backdrop and the panel that slides over it, for the time of one opening. */
export function SheetPanel({
  ref,
  isOpen,
  isFlex,
  noClosable,
  snapPoints,
  disableBackdropPress,
  enableContentPanningGesture = true,
  testID,
  onRequestClose,
  onGone,
  topRow,
  children,
}: SheetPanelProps) {
  const styles = useThemedStyle(commonBottomSheetModalStyle);
  const windowHeight = useResponsive().height;
  const { top } = useSafeAreaInsets();
  const presence = usePresence(isOpen, onGone);

  // During one opening the sheet only grows: it does not jump when its content becomes shorter.
  const [tallest, setTallest] = useState(0);
  const maxHeight = windowHeight * MAX_CONTENT_SHARE;
  const minHeight = Math.min(Math.max(tallest, isFlex ? windowHeight * MIN_STRETCHED_SHARE : 0), maxHeight);
  // The keyboard may leave less room than that.
  const [room, setRoom] = useState(windowHeight);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setTallest(last => (layout.height - last >= 1 ? layout.height : last));

  const fixedHeights = snapPoints?.length ? snapPoints.map(point => heightOf(point, windowHeight)) : undefined;
  const drag = useSheetDrag({
    heights: fixedHeights ?? [tallest ? minHeight : maxHeight],
    canClose: !noClosable,
    onClose: onRequestClose,
  });
  useImperativeHandle(ref, () => ({ snapToIndex: drag.snapToIndex }));

  const slide = presence.interpolate({ inputRange: [0, 1], outputRange: [drag.height, 0] });
  const closeByBackdrop = () => {
    if (disableBackdropPress) return;
    Keyboard.dismiss();
    onRequestClose();
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.layer, { paddingTop: top }]}>
      <Animated.View aria-hidden style={[styles.backdrop, { opacity: presence }]}>
        <Pressable
          testID="bottomSheet_backdrop"
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={closeByBackdrop}
        />
      </Animated.View>
      <View style={styles.room} onLayout={event => setRoom(event.nativeEvent.layout.height)}>
        <Animated.View
          role="dialog"
          aria-modal
          tabIndex={-1}
          testID={testID}
          onLayout={measure}
          style={[
            styles.panel,
            fixedHeights ? { height: drag.height } : { minHeight: Math.min(minHeight, room), maxHeight },
            drag.isDragging && styles.dragged,
            { transform: [{ translateY: Animated.add(slide, drag.offset) }] },
          ]}
        >
          <View style={styles.skirt} />
          <View style={styles.grip} {...drag.gripHandlers}>
            {topRow}
          </View>
          <View style={styles.stretch} {...(enableContentPanningGesture && drag.contentHandlers)}>
            <SheetScrollContext value={drag.scrollHandlers}>{children}</SheetScrollContext>
          </View>
        </Animated.View>
      </View>
    </KeyboardAvoidingView>
  );
}

/** Runs from 0 to 1 as the sheet comes, and back as it goes. */
function usePresence(isOpen: boolean, onGone: () => void) {
  const [presence] = useState(() => new Animated.Value(0));
  const reportGone = useEffectEvent(onGone);

  useEffect(() => {
    const movement = isOpen ? animateTo(presence, 1, ENTER_MS) : animateTo(presence, 0, LEAVE_MS);
    movement.start(({ finished }) => finished && !isOpen && reportGone());
    return () => movement.stop();
  }, [presence, isOpen]);

  return presence;
}
