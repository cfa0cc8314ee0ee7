import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { loadFonts } from '@/platform/fonts/fonts';
import { prepareWindow } from '@/platform/windowLook/windowLook';

import { useResponsive } from '../theme/useResponsive';

loadFonts();
prepareWindow();

const styles = StyleSheet.create({
  // Translucent, over the window's own colour: quiet in both themes without knowing which is on.
  ground: { flex: 1, alignItems: 'center', backgroundColor: '#6B75A821' },
  column: { flex: 1, overflow: 'hidden', boxShadow: '0 0 0 1px #6B75A826, 0 0 48px #0723581A' },
});

/** The outermost view. In a window wider than high everything, sheets and overlays too, stands in a centred column. */
export function AppColumn({ children }: { children: ReactNode }) {
  const { width } = useResponsive();
  return (
    <View style={styles.ground}>
      <View style={[styles.column, { width }]}>{children}</View>
    </View>
  );
}
