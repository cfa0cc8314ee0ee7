import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { keepKeysOut, letPressFinish } from '@/platform/deskInput/deskInput';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { Button } from '../Button/Button';
import { veilAll } from '../inSight/sight';
import { BACK_HOLD_LIMIT_MS } from '../screenHooks/useBackHold';
import { Spinner } from '../Spinner/Spinner';
import { animateTo } from '../theme/animateTo';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

/** Most requests are over before this, and dimming the screen for them would only flicker. */
const SHOW_AFTER_MS = 300;

const loadingStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    shield: { position: 'absolute', inset: 0, zIndex: 10 },
    veil: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    /** Below the spinner, and above any button of the page. */
    wayOut: { position: 'absolute', top: '60%', alignSelf: 'center', paddingHorizontal: spacing(24) },
    dimmer: { position: 'absolute', inset: 0, opacity: 0.5, backgroundColor: colors.loadingBackground },
  });

/** Covers the screen while any request is under way. Nobody is kept under it for longer than Back is held. */
export function Loading() {
  return useAppSelector(state => state.auth.isLoading) ? <Shield /> : null;
}

function Shield() {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(loadingStyle);
  const isSlow = useHasPassed(SHOW_AFTER_MS);
  const isOverdue = useHasPassed(BACK_HOLD_LIMIT_MS);
  const [isLifted, setLifted] = useState(false);
  const shield = useRef<View>(null);

  useLayoutEffect(() => letPressFinish(shield.current), []);
  useLayoutEffect(() => (isLifted ? undefined : veilAll()), [isLifted]);
  useLayoutEffect(() => (isLifted ? undefined : keepKeysOut(shield.current)), [isLifted]);

  if (isLifted) return null;
  return (
    <View ref={shield} testID="loading-overlay" style={styles.shield}>
      {isSlow && <Veil />}
      {isOverdue && (
        <View style={styles.wayOut}>
          <Button title={t('loading.goon.button')} onPress={() => setLifted(true)} />
        </View>
      )}
    </View>
  );
}

function useHasPassed(milliseconds: number) {
  const [hasPassed, setPassed] = useState(false);

  useEffect(() => {
    const wait = setTimeout(() => setPassed(true), milliseconds);
    return () => clearTimeout(wait);
  }, [milliseconds]);

  return hasPassed;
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
