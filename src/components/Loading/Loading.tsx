import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { letPressFinish } from '@/platform/deskInput/deskInput';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { Spinner } from '../Spinner/Spinner';
import { animateTo } from '../theme/animateTo';
import type { AppTheme } from '../theme/themes';
import { useThemedStyle } from '../theme/useThemedStyle';

/** Most requests are over before this, and dimming the screen for them would only flicker. */
const SHOW_AFTER_MS = 300;

const loadingStyle = ({ colors }: AppTheme) =>
  StyleSheet.create({
    shield: { position: 'absolute', inset: 0, zIndex: 10 },
    veil: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    dimmer: { position: 'absolute', inset: 0, opacity: 0.5, backgroundColor: colors.loadingBackground },
  });

/** Covers the screen while any request is under way. */
export function Loading() {
  return useAppSelector(state => state.auth.isLoading) ? <Shield /> : null;
}

function Shield() {
  const styles = useThemedStyle(loadingStyle);
  const [isSlow, setIsSlow] = useState(false);
  const shield = useRef<View>(null);

  useLayoutEffect(() => letPressFinish(shield.current), []);

  useEffect(() => {
    const wait = setTimeout(() => setIsSlow(true), SHOW_AFTER_MS);
    return () => clearTimeout(wait);
  }, []);

  return (
    <View ref={shield} testID="loading-overlay" style={styles.shield}>
      {isSlow && <Veil />}
    </View>
  );
}

function Veil() {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(loadingStyle);
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => animateTo(opacity, 1, 200).start(), [opacity]);

  return (
    <Animated.View accessible role="progressbar" aria-label={t('common.loading')} style={[styles.veil, { opacity }]}>
      <View style={styles.dimmer} />
      <Spinner />
    </Animated.View>
  );
}
