/*
 * Draws a switch that holds no value of its own. A press only reports the opposite of `value`; the
 * thumb and the track's colour follow once the caller passes the new value back in. A caller that
 * ignores the report therefore leaves the switch as it was.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { animateTo } from '../theme/animateTo';
import type { AppTheme } from '../theme/themes';
import { useThemedStyle } from '../theme/useThemedStyle';
import { TouchableOpacity, type TouchableOpacityProps } from '../TouchableOpacity/TouchableOpacity';

interface SwitchProps extends Pick<TouchableOpacityProps, 'testID' | 'disabled'> {
  /** What a screen reader says, since the switch shows no text. */
  'aria-label': string;
  value: boolean;
  onValueChange: (value: boolean) => void;
}

const WIDTH = 48;
const THUMB = 24;
const RIM = 2;
/**
 * What is left for the thumb between the two rims: 48 - 24 - 2 * 2 = 20 points.
 */
const TRAVEL = WIDTH - THUMB - 2 * RIM;

/** On or off, drawn alike everywhere. */
export function Switch({ value, onValueChange, ...props }: SwitchProps) {
  const styles = useThemedStyle(switchStyle);
  const target = value ? TRAVEL : 0;
  // Made once, at the place of the first value, so a switch that starts on does not slide there
  // when it appears.
  const [translateX] = useState(() => new Animated.Value(target));

  useEffect(() => animateTo(translateX, target, 200).start(), [translateX, target]);

  return (
    <TouchableOpacity
      {...props}
      accessibilityRole="switch"
      aria-checked={value}
      activeOpacity={1}
      hitSlop={8}
      onPress={() => onValueChange(!value)}
    >
      <View style={[styles.track, value && styles.on]}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
      </View>
    </TouchableOpacity>
  );
}

const switchStyle = ({ colors }: AppTheme) =>
  StyleSheet.create({
    track: { width: WIDTH, padding: RIM, borderRadius: THUMB, backgroundColor: colors.body400 },
    on: { backgroundColor: colors.primary },
    thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: colors.secondaryText },
  });
