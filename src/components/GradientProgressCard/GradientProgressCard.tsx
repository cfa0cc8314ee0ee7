/*
 * Puts the score card together: the gauge at the back, the caller's content laid over it, the
 * corner, and optional details that unfold below. With details, the panel is positioned absolutely
 * at its full height inside a clipping body, and the accordion hook animates the height of that
 * body. The panel reports its layout to the hook, and the toggle changes the hook's state.
 */
import type { ReactNode, Ref } from 'react';
import { Animated, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Icon } from '../Icon/Icon';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity } from '../TouchableOpacity/TouchableOpacity';
import { CardCorner, type CardCornerProps } from './CardCorner';
import { DEFAULT_MASK_BACKGROUND_COLOR, Gauge, type GaugeProps } from './Gauge';
import { gradientProgressCardStyle, TOGGLE_ROOM } from './gradientProgressCardStyle';
import { useAccordion } from './useAccordion';

interface GradientProgressCardProps extends GaugeProps, CardCornerProps {
  style?: StyleProp<ViewStyle>;
  /** Lies over the card, without padding. A function may mark with `anchor` where the folded card ends. */
  cardContent?: ReactNode | ((anchor: Ref<View>) => ReactNode);
  /** Unfolds below the gauge. */
  accordionContent?: ReactNode;
  accordionOnChange?: (isUnfolded: boolean) => void;
}

/** The score gauge: a dark card whose lower edge is the scale. */
export function GradientProgressCard(props: GradientProgressCardProps) {
  const { style, cardContent, cardHeight, accordionContent, accordionOnChange } = props;
  const styles = useThemedStyle(gradientProgressCardStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();
  // The folded height leaves a strip of ground under the gauge for the toggle: 182 becomes 182 +
  // 26 = 208. An undefined height stays undefined, which makes the hook fall back to the anchor.
  const { panel, anchor, measure, toggle, isUnfolded, height } = useAccordion(
    cardHeight && cardHeight + TOGGLE_ROOM,
    accordionOnChange,
  );
  // An absolute panel gives its parent no height, so the animated height and the folding style
  // have to be applied together. Without details the body simply grows with its content.
  const hasAccordion = Boolean(accordionContent);
  const ground = { backgroundColor: props.maskBackgroundColor ?? DEFAULT_MASK_BACKGROUND_COLOR };

  // The toggle is a sibling of the body, since it hangs half below the card and the body's hidden
  // overflow would cut it.
  return (
    <View style={style}>
      <Animated.View style={[styles.body, hasAccordion && { height }]}>
        <View ref={panel} onLayout={measure} style={[ground, hasAccordion && styles.foldingPanel]}>
          <Gauge {...props} isInset={hasAccordion} />
          <View style={styles.content}>{typeof cardContent === 'function' ? cardContent(anchor) : cardContent}</View>
          <CardCorner {...props} />
          {hasAccordion && <View style={{ marginTop: TOGGLE_ROOM }}>{accordionContent}</View>}
        </View>
      </Animated.View>
      {hasAccordion && (
        <TouchableOpacity
          onPress={toggle}
          aria-label={t('score.details')}
          aria-expanded={isUnfolded}
          style={styles.toggle}
          {...ElementIDs.text(screen, 'accordion_button')}
        >
          <Icon name="chevronUpDown" size={20} />
        </TouchableOpacity>
      )}
    </View>
  );
}
