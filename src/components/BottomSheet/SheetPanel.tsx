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
  /**
   * The heights at which it rests. Content that needs more makes it higher, up to 80 % of the window: so does all of it
   * without them.
   */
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

const MAX_CONTENT_HEIGHT = '80%';
/** Content that stretches may have no height of its own to go by. */
const STRETCHED_HEIGHT = '50%';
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
  const { top, bottom } = useSafeAreaInsets();
  const presence = usePresence(isOpen, onGone);

  // What the system's buttons take from the sheet's foot is added to it, as far as the window goes.
  const heightFor = (point: SnapPoint) => Math.min(heightOf(point, windowHeight) + bottom, windowHeight - top);
  const points: readonly SnapPoint[] = snapPoints?.length ? snapPoints : [isFlex ? STRETCHED_HEIGHT : 0];
  const maxHeight = heightFor(MAX_CONTENT_HEIGHT);

  // During one opening the sheet only grows: it does not jump when its content becomes shorter.
  const [tallest, setTallest] = useState(0);
  // Until it is laid out it waits below the highest that it may become.
  const contentHeight = Math.min(tallest || maxHeight, maxHeight);
  const drag = useSheetDrag({
    heights: points.map(point => Math.max(heightFor(point), contentHeight)),
    canClose: !noClosable,
    onClose: onRequestClose,
  });
  const restingHeight = heightFor(points[drag.index] ?? 0);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (drag.index === 0) setTallest(last => (layout.height - last >= 1 ? layout.height : last));
  };
  // The keyboard may leave less room than that.
  const [room, setRoom] = useState(windowHeight);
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
            {
              minHeight: Math.min(tallest ? drag.height : restingHeight, room),
              maxHeight: Math.max(restingHeight, maxHeight),
            },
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
