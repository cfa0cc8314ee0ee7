import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { loadFonts } from '@/platform/fonts/fonts';
import { prepareWindow } from '@/platform/windowLook/windowLook';

import { useResponsive } from '../theme/useResponsive';
import { Surroundings } from './Surroundings';
import { SurroundingsContext } from './surroundingsContext';

loadFonts();
prepareWindow();

const styles = StyleSheet.create({
  // Translucent, over the window's own colour: quiet in both themes without knowing which is on.
  ground: { flex: 1, alignItems: 'center', backgroundColor: '#6B75A821' },
  column: { flex: 1, overflow: 'hidden', boxShadow: '0 0 0 1px #6B75A826, 0 0 48px #0723581A' },
});

/** The outermost view. In a window wider than a phone everything, sheets and overlays too, stands in a centred column. */
export function AppColumn({ children }: { children: ReactNode }) {
  const { width, sideWidth } = useResponsive();
  const [isDark, setIsDark] = useState(false);

  return (
    <View style={styles.ground}>
      {sideWidth > 0 && <Surroundings width={sideWidth} isDark={isDark} />}
      <View style={[styles.column, { width }]}>
        <SurroundingsContext value={setIsDark}>{children}</SurroundingsContext>
      </View>
    </View>
  );
}
