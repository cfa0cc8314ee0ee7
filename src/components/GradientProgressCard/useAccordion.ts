/*
 * Keeps the folding state of a card and turns it into an animated height. Layout events supply the
 * two end heights, a press flips the state, and an effect then moves a value between 0 and 1 that
 * is mapped onto those heights.
 */
import { use, useEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, type View } from 'react-native';

import { log } from '@/platform/log/log';
import { prefersReducedMotion } from '@/platform/motion/motion';

import { PageScrollContext } from '../KeyboardScrollView/pageScrollContext';

/**
 * Stands in for the folded height until an anchor has been measured, and for good if none is
 * attached.
 */
const UNMEASURED_HEIGHT = 125;
const FOLDING_MS = 300;

/**
 * A card that folds to `cardHeight`, or without one to the lower edge of the element that holds `anchor`. The page scrolls
 * until what has unfolded can be seen whole.
 */
export function useAccordion(cardHeight: number | undefined, onChange?: (isUnfolded: boolean) => void) {
  const { reveal } = use(PageScrollContext);
  const panel = useRef<View>(null);
  const anchor = useRef<View>(null);
  const [isUnfolded, setIsUnfolded] = useState(false);
  const [heights, setHeights] = useState({ anchor: UNMEASURED_HEIGHT, panel: 0 });
  const [unfolding] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const duration = prefersReducedMotion() ? 0 : FOLDING_MS;
    // Height is a layout property, which the native driver cannot animate.
    const movement = Animated.timing(unfolding, { toValue: Number(isUnfolded), duration, useNativeDriver: false });
    movement.start(({ finished }) => {
      // A movement stopped by a new press reports `finished` as false, so folding again midway
      // does not scroll the page.
      if (finished && isUnfolded && panel.current) reveal(panel.current);
    });
    return () => movement.stop();
  }, [unfolding, isUnfolded, reveal]);

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    setHeights(known => ({ ...known, panel: layout.height }));
    if (!panel.current) return;
    // The callback may come after other updates, so it merges into the latest heights. An anchor
    // at 140 that is 30 high gives 170.
    anchor.current?.measureLayout(
      panel.current,
      (_x, top, _width, height) => setHeights(known => ({ ...known, anchor: top + height })),
      () => log.error('measureAnchorElement error'),
    );
  }

  function toggle() {
    setIsUnfolded(!isUnfolded);
    onChange?.(!isUnfolded);
  }

  const outputRange = [cardHeight ?? heights.anchor, heights.panel];
  return {
    panel,
    anchor,
    measure,
    toggle,
    isUnfolded,
    height: unfolding.interpolate({ inputRange: [0, 1], outputRange }),
  };
}
