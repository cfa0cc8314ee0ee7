import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { animateTo } from '@/components/theme/animateTo';
import { useAppSelector } from '@/store/hooks';

/** Bridges the moment between an answer and the request that follows from it. */
const QUIET_MS = 50;
/** One slow request must not hold back all that has arrived. */
const PATIENCE_MS = 3000;

interface AfterFirstLoadProps {
  placeholder?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Fades its children in once the first requests are answered. Until then they would say what is not so
 * ("no movements") and push each other about. They are there from the start, because some of them do the asking.
 */
export function AfterFirstLoad({ placeholder, style, children }: AfterFirstLoadProps) {
  const isLoading = useAppSelector(state => state.auth.isLoading);
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const wait = setTimeout(() => animateTo(opacity, 1).start(), isLoading ? PATIENCE_MS : QUIET_MS);
    return () => clearTimeout(wait);
  }, [opacity, isLoading]);

  return (
    <View style={styles.box}>
      <Animated.View aria-hidden style={[styles.placeholder, { opacity: Animated.subtract(1, opacity) }]}>
        {placeholder}
      </Animated.View>
      <Animated.View style={[styles.box, style, { opacity }]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
  placeholder: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
});
