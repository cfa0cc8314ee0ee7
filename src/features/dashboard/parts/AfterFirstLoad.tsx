import { useDeferredValue, useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { animateTo } from '@/components/theme/animateTo';
import { useAppSelector } from '@/store/hooks';

/** Bridges the moment between an answer and the request that follows from it. */
const QUIET_MS = 50;
/** One slow request must not hold back all that has arrived. */
const PATIENCE_MS = 3000;
/** The longest that the children give way to something more urgent. */
const GIVE_WAY_MS = 600;

interface AfterFirstLoadProps {
  /** While true at the start, the children are not drawn: that work would hold up a reply which is about to come. */
  givesWay?: boolean;
  placeholder?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Fades its children in once the first requests are answered. Until then they would say what is not so
 * ("no movements") and push each other about. They are drawn unseen as soon as the rest of the page stands,
 * because some of them do the asking.
 */
export function AfterFirstLoad({ givesWay = false, placeholder, style, children }: AfterFirstLoadProps) {
  const isLoading = useAppSelector(state => state.auth.isLoading);
  const [opacity] = useState(() => new Animated.Value(0));
  const [isDue, setIsDue] = useState(!givesWay);
  if (!isDue && !givesWay) setIsDue(true);
  const isDrawn = useDeferredValue(isDue, false);

  useEffect(() => {
    const wait = setTimeout(() => setIsDue(true), GIVE_WAY_MS);
    return () => clearTimeout(wait);
  }, []);

  useEffect(() => {
    if (!isDrawn) return undefined;
    const wait = setTimeout(() => animateTo(opacity, 1).start(), isLoading ? PATIENCE_MS : QUIET_MS);
    return () => clearTimeout(wait);
  }, [opacity, isLoading, isDrawn]);

  return (
    <View style={styles.box}>
      <Animated.View aria-hidden style={[styles.placeholder, { opacity: Animated.subtract(1, opacity) }]}>
        {placeholder}
      </Animated.View>
      <Animated.View style={[styles.box, style, { opacity }]}>{isDrawn && children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
  placeholder: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
});
