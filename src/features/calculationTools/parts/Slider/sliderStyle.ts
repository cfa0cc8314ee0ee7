/*
 * Draws the slider's track, ticks and thumb from four sizes in points, which are not scaled to the
 * screen.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';

/**
 * The thumb's touch area and the track's height, larger than the knob drawn inside it.
 */
const FINGER = 44;
const KNOB = 24;
const BAR = 4;
const TICK = 12;

/**
 * The thumb starts 22 points left of the track, so an offset of 0 centres it on the first tick.
 */
export const sliderStyle = ({ colors }: AppTheme) =>
  StyleSheet.create({
    track: { height: FINGER, marginHorizontal: KNOB / 2, justifyContent: 'center', userSelect: 'none' },
    bar: { height: BAR, borderRadius: BAR / 2, backgroundColor: colors.body300 },
    stop: { position: 'absolute', top: (FINGER - TICK) / 2, marginLeft: -0.5 },
    tick: { width: 1, height: TICK, backgroundColor: colors.body450 },
    thumb: {
      position: 'absolute',
      left: -FINGER / 2,
      width: FINGER,
      height: FINGER,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: FINGER / 2,
      cursor: 'pointer',
    },
    knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2, backgroundColor: colors.primary },
  });
