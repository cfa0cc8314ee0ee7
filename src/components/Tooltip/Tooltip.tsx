/*
 * Shows a bubble of text over a dimmed screen, with an arrow at the middle of one tab. The
 * position is computed from the tab's index and width and from the bubble's own width, which is
 * known only after layout, so the first drawing uses a guess and the measured width corrects it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Layer } from '../Layer/Layer';
import { Pressable } from '../Pressable/Pressable';
import { Text } from '../Text/Text';
import { animateTo } from '../theme/animateTo';
import { useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { tooltipStyle } from './tooltipStyle';

interface TooltipProps {
  visible: boolean;
  text: string;
  /** The tab that the bubble points at, and the width of one tab. */
  targetIndex: number;
  targetWidth: number;
  /** How far from the left the first tab begins. */
  containerPadding: number;
  /**
   * Called on a tap, on the layer's close request and on its failure. The caller must then set
   * `visible` to false, since no such state is kept here.
   */
  onHide: () => void;
  uniqueId?: string;
}

/**
 * Tooltips without a `uniqueId` share the same identifiers.
 */
function useTooltipIds(uniqueId?: string) {
  const id = uniqueId || 'tooltip';
  return { overlay: `${id}-overlay`, container: `${id}-container`, text: `${id}-text`, arrow: `${id}-arrow` };
}

/** Shows the whole title of a tab. A tap anywhere hides it. */
export function Tooltip({ visible, ...props }: TooltipProps) {
  // The bubble is unmounted while hidden, so each opening fades in from 0 again.
  if (!visible) return null;
  return (
    <Layer isModal onRequestClose={props.onHide} onFailure={props.onHide}>
      <Bubble {...props} />
    </Layer>
  );
}

function Bubble(props: Omit<TooltipProps, 'visible'>) {
  const { text, targetIndex, targetWidth, containerPadding, onHide, uniqueId } = props;
  const styles = useThemedStyle(tooltipStyle);
  const { width: screenWidth, spacing, responsiveWidth } = useResponsive();
  const ids = useTooltipIds(uniqueId);
  const [width, setWidth] = useState(responsiveWidth(85));
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => animateTo(opacity, 1, 200).start(), [opacity]);

  // With tabs 100 wide and a padding of 20, the tab at index 3 has its middle at 3.5 * 100 + 20 =
  // 370.
  const centre = (targetIndex + 0.5) * targetWidth + containerPadding;
  // Keeps a margin at both edges. On a screen 400 wide with margins of 16, a bubble of 200 would
  // start at 270 and is held at 184.
  const left = Math.min(Math.max(centre - width / 2, spacing(16)), screenWidth - width - spacing(16));
  // Measured from the bubble's left edge, less half the arrow's width. The right limit is 25
  // because the arrow itself takes 10 of it, which leaves 15 on either side.
  const arrowLeft = Math.min(
    Math.max(centre - left - responsiveWidth(5), responsiveWidth(15)),
    width - responsiveWidth(25),
  );

  return (
    <Animated.View role="dialog" aria-modal tabIndex={-1} style={[StyleSheet.absoluteFill, { opacity }]}>
      <Pressable testID={ids.overlay} style={styles.overlay} onPress={onHide}>
        <View
          testID={ids.container}
          style={[styles.bubble, { transform: [{ translateX: left }] }]}
          onLayout={event => setWidth(event.nativeEvent.layout.width)}
        >
          <Text testID={ids.text} font="DMSansMedium" variant="md" align="center">
            {text}
          </Text>
          <View testID={ids.arrow} style={[styles.arrow, { left: arrowLeft }]} />
        </View>
      </Pressable>
    </Animated.View>
  );
}
