/*
 * Draws one dot per slide and ties its look to the pager's scroll offset. All dots interpolate the
 * same Animated.Value, so they follow the finger without a React render for each step.
 */
import { Animated, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { OnboardingIDs } from './OnboardingIDs';
import { onboardingStyle } from './onboardingStyle';
import { slides } from './slides';
import { REST_TOLERANCE } from './useOnboarding';

interface PaginationProps {
  scrollX: Animated.Value;
  /** Of one page. */
  width: number;
}

export function Pagination(props: PaginationProps) {
  const styles = useThemedStyle(onboardingStyle);
  return (
    <View style={styles.pagination} {...OnboardingIDs.pagination}>
      {slides.map(({ key }, index) => (
        <Dot key={key} index={index} {...props} />
      ))}
    </View>
  );
}

/** Grows as its slide comes near, and takes its colour only while the list rests on it. */
function Dot({ index, scrollX, width }: PaginationProps & { index: number }) {
  const styles = useThemedStyle(onboardingStyle);
  const { primary, spunPearl } = useTheme().theme.colors;
  // Turns distances from the dot's own page into scroll offsets: at width 400, index 1 with the
  // nearby distances gives 0, 400, 800. Clamping holds dots further away at the outer values.
  const follow = (distances: number[], outputRange: number[] | string[]) =>
    scrollX.interpolate({ inputRange: distances.map(it => index * width + it), outputRange, extrapolate: 'clamp' });
  const nearby = [-width, 0, width];
  // With a tolerance of 1 the colour is full up to 1 pixel from the page and gone at 2. The points
  // must ascend for interpolate.
  const atRest = [-REST_TOLERANCE - 1, -REST_TOLERANCE, REST_TOLERANCE, REST_TOLERANCE + 1];

  const look = {
    opacity: follow(nearby, [0.3, 1, 0.3]),
    transform: [{ scale: follow(nearby, [0.8, 1.4, 0.8]) }],
    backgroundColor: follow(atRest, [spunPearl, primary, primary, spunPearl]),
  };
  return <Animated.View style={[styles.dot, look]} />;
}
