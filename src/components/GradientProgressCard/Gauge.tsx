import { useState } from 'react';
import { View } from 'react-native';

import { Gradient } from '../Gradient/Gradient';
import { Picture } from '../Picture/Picture';
import { useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { GradientProgress } from './GradientProgress';
import { BAR_HEIGHT, gradientProgressCardStyle } from './gradientProgressCardStyle';
import { InViewPort } from './InViewPort';
import { VerticalFadeBar } from './VerticalFadeBar';

export interface GaugeProps {
  /** In points; 192 of the design frame when absent. */
  cardHeight?: number;
  /** Shows the whole scale, without a position on it. */
  hideProgress?: boolean;
  percentage?: number;
  dividerCount?: number;
  /** The card's ground, which also covers the glow beyond the position. */
  maskBackgroundColor?: string;
  /** Covers the bar beyond the position. */
  bottomMaskBackgroundColor?: string;
}

export const DEFAULT_MASK_BACKGROUND_COLOR = '#0E0B2D';
const DEFAULT_BOTTOM_MASK_BACKGROUND_COLOR = 'rgba(39, 65, 180, 0.60)';

/** Lets the ground show at both ends, and nothing of it in between. */
const softEnds = (ground: string) => ({
  colors: [ground, `${ground}00`, `${ground}00`, ground],
  locations: [0, 0.25, 0.75, 1],
  end: { x: 1, y: 0 },
});

const BAR = {
  colors: ['#CF644C', '#DC7944', '#DD9243', '#E6AC46', '#F1D54D', '#2F4DE2', '#598EA2', '#81CA72'],
  locations: [0, 0.125, 0.244, 0.4, 0.525, 0.665, 0.785, 1],
  end: { x: 1, y: 0 },
};

export function Gauge({
  cardHeight,
  hideProgress = false,
  percentage = 100,
  dividerCount = 0,
  maskBackgroundColor = DEFAULT_MASK_BACKGROUND_COLOR,
  bottomMaskBackgroundColor = DEFAULT_BOTTOM_MASK_BACKGROUND_COLOR,
  isInset,
}: GaugeProps & { isInset: boolean }) {
  const styles = useThemedStyle(gradientProgressCardStyle);
  const { responsiveHeight } = useResponsive();
  const [isVisible, setIsVisible] = useState(false);

  return (
    <InViewPort
      delay={300}
      disabled={hideProgress}
      onChange={setIsVisible}
      style={[styles.gauge, { height: cardHeight ?? responsiveHeight(192) }]}
    >
      <Picture name="cardGradientMask" style={styles.glow}>
        {/* Short of the card's edges it would begin and end abruptly. */}
        {isInset && <Gradient {...softEnds(maskBackgroundColor)} />}
      </Picture>
      <View style={styles.bar}>
        <Gradient {...BAR} />
      </View>
      {!hideProgress && (
        <GradientProgress
          percentage={percentage}
          isVisible={isVisible}
          maskBackgroundColor={maskBackgroundColor}
          bottomMaskBackgroundColor={bottomMaskBackgroundColor}
          isInset={isInset}
        />
      )}
      {Array.from({ length: dividerCount }, (_, index) => (
        <VerticalFadeBar
          key={index}
          height={responsiveHeight(2 * BAR_HEIGHT)}
          right={`${(100 / (dividerCount + 1)) * (index + 1)}%`}
        />
      ))}
    </InViewPort>
  );
}
