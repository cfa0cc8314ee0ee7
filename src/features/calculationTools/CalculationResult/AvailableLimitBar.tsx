import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import { Gradient } from '@/components/Gradient/Gradient';
import { Text } from '@/components/Text/Text';
import { animateTo } from '@/components/theme/animateTo';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { clamp } from '@/services/format';

import { CalculationResultIDs as IDs } from './CalculationResultIDs';
import { calculationResultStyle } from './calculationResultStyle';

const ANIMATION_DURATION = 1500;
const PROGRESS_BAR_GRADIENT = ['#272CB4', '#220022'];

/** The free share of a card's limit. The label tells it at once, and the fill runs up to it. */
export function AvailableLimitBar({ progress, label }: { progress: number; label: string }) {
  const styles = useThemedStyle(calculationResultStyle);
  const [reached] = useState(() => new Animated.Value(0));
  const target = clamp(progress);
  const text = `%${Math.round(target)}`;

  useEffect(() => {
    const run = animateTo(reached, target, ANIMATION_DURATION);
    run.start();
    return () => run.stop();
  }, [reached, target]);

  return (
    <View style={styles.row}>
      <View
        {...IDs.progressBar}
        accessible
        role="progressbar"
        aria-label={label}
        aria-valuetext={text}
        style={styles.track}
      >
        {target > 1 && (
          <Animated.View
            style={[styles.barFill, { width: `${target}%`, transform: [{ scaleX: Animated.divide(reached, target) }] }]}
          >
            <Gradient colors={PROGRESS_BAR_GRADIENT} end={{ x: 1, y: 1 }} />
          </Animated.View>
        )}
      </View>
      <Text {...IDs.progressBar} aria-hidden font="SpaceGroteskBold" variant="lg" color="accentText">
        {text}
      </Text>
    </View>
  );
}
