/*
 * Shows a ratio that arrives as text, both as that text and as a ring filled to the number parsed
 * from it. The number passes from CircleIndicator to Ring, which draws what useRunUp returns: a
 * growing value during the first run, the plain percentage otherwise. The run ends for good when
 * the screen loses focus or the percentage changes.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState, useEffect } from 'react';
import { View, StyleSheet, Animated, Easing } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import { useResponsive, type ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { prefersReducedMotion } from '@/platform/motion/motion';

import { compassStyle } from './compassStyle';

/**
 * A radius of 15 with half the stroke of 8 reaches 19 from the centre at 30, so the ring spans 11
 * to 49. The viewBox in Ring is cut to exactly that and has to change along with these numbers.
 */
const RING = { cx: 30, cy: 30, r: 15, strokeWidth: 8, fill: 'none' };
const CIRCUMFERENCE = 2 * Math.PI * RING.r;
const RUN_UP_MS = 1500;

/** "%25,5" is 25: the comma ends the number. */
const parsePercentage = (value: string) => parseFloat(value.replace('%', '')) || 0;

interface CircleIndicatorProps {
  /** As the server words it. */
  value: string;
  /** Begins the identifiers. */
  type: string;
  label: string;
  primaryLegend: string;
  secondaryLegend: string;
  /** The legend belongs to the chart under the ring. */
  chartVisible: boolean;
}

/** A ratio as a ring, with its caption and its value. */
export function CircleIndicator({
  value,
  type,
  label,
  primaryLegend,
  secondaryLegend,
  chartVisible,
}: CircleIndicatorProps) {
  const styles = useThemedStyle(compassStyle);
  const { legend, swatch } = useThemedStyle(circleIndicatorStyle);
  const { colors } = useTheme().theme;
  const screen = useScreenPart();
  const idOf = (name: string) => ElementIDs.text(screen, `${type}_${name}`);
  // These are the colours of the chart's two series; the ring has its own. Each name also ends the
  // identifier of its text.
  const series = [
    { name: 'primary_legend', text: primaryLegend, backgroundColor: colors.successLight },
    { name: 'secondary_legend', text: secondaryLegend, backgroundColor: colors.orange },
  ];

  return (
    <View style={styles.row}>
      <Ring percent={parsePercentage(value)} />
      <View style={styles.wide}>
        <Text font="DMSansMedium" variant="xs" color="body500" {...idOf('label')}>
          {label}
        </Text>
        <Text font="SpaceGroteskSemiBold" variant="xl" numberOfLines={1} {...idOf('value')}>
          {value}
        </Text>
      </View>
      {chartVisible && (
        <View style={legend}>
          {series.map(({ name, text, backgroundColor }) => (
            <View key={name} style={styles.line}>
              <View style={[swatch, { backgroundColor }]} />
              <Text font="DMSansMedium" variant="xs" {...idOf(name)}>
                {text}
              </Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The arc is a single dash as long as the circumference, pushed back by the part to leave empty.
 * At 25 percent, about 70.7 of 94.2 is offset and 23.6 stays visible. The cap at 100 keeps the
 * offset from going below zero, and the turn of -90 degrees starts the arc at the top instead of
 * the right.
 */
function Ring({ percent }: { percent: number }) {
  const { colors } = useTheme().theme;
  const side = useResponsive().responsiveWidth(46);
  const drawn = useRunUp(percent);

  return (
    <Svg width={side} height={side} viewBox="11 11 38 38" aria-hidden>
      <Circle {...RING} stroke={colors.borderColor} />
      <Circle
        {...RING}
        testID="ratioArc"
        stroke={colors.error}
        strokeDasharray={CIRCUMFERENCE}
        strokeDashoffset={CIRCUMFERENCE * (1 - Math.min(drawn, 100) / 100)}
        transform="rotate(-90 30 30)"
      />
    </Svg>
  );
}

/** Runs up from nothing when first seen, and never again. */
function useRunUp(percent: number) {
  const isFocused = useIsFocused();
  // The initialiser runs on the first render only, so a ring that mounts out of focus, or under
  // reduced motion, has no run and shows its percentage at once.
  const [run, setRun] = useState(() => (isFocused && !prefersReducedMotion() ? { to: percent, at: 0 } : undefined));
  // Set during render, so React renders again before the stale run is drawn. With the run gone,
  // target becomes undefined and the effect's cleanup stops the animation.
  if (run && (!isFocused || run.to !== percent)) setRun(undefined);
  const target = run?.to;

  // Depends on the target and not on the run, which changes with each step. Depending on the run
  // would restart the animation from 0 every time.
  useEffect(() => {
    if (target === undefined) return undefined;
    const progress = new Animated.Value(0);
    progress.addListener(({ value }) => setRun({ to: target, at: value }));
    const animation = Animated.timing(progress, {
      toValue: target,
      duration: RUN_UP_MS,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: false,
      isInteraction: false,
    });
    animation.start();
    return () => animation.stop();
  }, [target]);

  // At the end of a run, at equals percent and the ring rests there. The ?? matters: a run that
  // stands at 0 must be drawn as 0, not as the full percentage.
  return run?.at ?? percent;
}

const circleIndicatorStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    legend: { gap: spacing(6) },
    swatch: { width: spacing(10), height: spacing(10), borderRadius: spacing(5) },
  });
