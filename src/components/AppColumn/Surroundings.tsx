import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { Logo } from '../Logo/Logo';

/** With less beside the column the logo would seem squeezed in. */
const ROOM_FOR_LOGO = 280;
const ARCS = [0, 1, 2, 3, 4, 5, 6, 7, 8].map(index => ({ r: 200 + index * 130, opacity: 0.32 - index * 0.03 }));

const styles = StyleSheet.create({
  surroundings: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  logo: { position: 'absolute', left: 40, top: 32 },
});

/** What a wide window shows on both sides of the column, each so `width`: arcs around one point, and the logo. */
export function Surroundings({ width, isDark }: { width: number; isDark: boolean }) {
  return (
    <View aria-hidden style={styles.surroundings}>
      <Svg width="100%" height="100%" viewBox="0 0 1440 900" preserveAspectRatio="xMaxYMax">
        {ARCS.map(({ r, opacity }) => (
          <Circle key={r} cx={1400} cy={880} r={r} fill="none" stroke="#6B75A8" strokeOpacity={opacity} />
        ))}
      </Svg>
      {width >= ROOM_FOR_LOGO && (
        <View style={styles.logo}>
          <Logo width={136} tone={isDark ? 'white' : 'brand'} />
        </View>
      )}
    </View>
  );
}
