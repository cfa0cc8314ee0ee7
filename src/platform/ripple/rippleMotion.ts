import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface RippleProps {
  /** Milliseconds from the centre to the rim. */
  period: number;
  /** How far ahead of the others this one runs, from 0 to 1. */
  offset: number;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const RIPPLE_SCALE = [0.2, 1];
/** Where on its way a ripple is most opaque. */
export const RIPPLE_PEAK = 0.18;

/** Read from the clock, so that a ripple that is drawn anew goes on where the last one was. */
export const phaseNow = (period: number, offset: number) => (Date.now() / period + offset) % 1;
