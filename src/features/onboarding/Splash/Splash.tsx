import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Logo } from '@/components/Logo/Logo';
import { Palette } from '@/components/theme/palette';
import { Ripple } from '@/platform/ripple/Ripple';

const RING_SIZE = 1100;
const RING_PERIOD_MS = 9000;
/** Each ring is open on one side, like the score's gauge, and turned a little further than the one before. */
const RINGS = [0, 1, 2, 3, 4, 5, 6].map((index, _, all) => ({
  offset: index / all.length,
  turn: { transform: [{ rotate: `${index * 24 - 72}deg` }] },
}));

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    inset: 0,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Palette.DARK_SURFACE,
  },
  ripple: { position: 'absolute', width: RING_SIZE, height: RING_SIZE },
  ring: {
    flex: 1,
    borderRadius: RING_SIZE / 2,
    borderWidth: 2,
    borderColor: '#8F98FF80',
    borderBottomColor: 'transparent',
  },
  light: {
    position: 'absolute',
    width: 120,
    height: 120,
    borderRadius: 60,
    backgroundColor: Palette.GOVERNOR_BAY,
    boxShadow: `0 0 160px 130px ${Palette.GOVERNOR_BAY}`,
    opacity: 0.55,
  },
});

/** Drawn before anything else has loaded: it must not import the store, the navigator or the design system's rest. */
export function Splash({ animated = true, children }: { animated?: boolean; children?: ReactNode }) {
  return (
    <View testID="splash" style={styles.overlay}>
      {animated && (
        <>
          <View style={styles.light} />
          {RINGS.map(({ offset, turn }) => (
            <Ripple key={offset} period={RING_PERIOD_MS} offset={offset} style={styles.ripple}>
              <View style={[styles.ring, turn]} />
            </Ripple>
          ))}
          <View role="img" aria-label="Veltora">
            <Logo width={176} tone="white" />
          </View>
        </>
      )}
      {children}
    </View>
  );
}
