import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { routes } from '../routes';
import type { ScreenName } from '../screenNames';
import { useScreenOptions } from '../screenOptions';

/** Most files arrive sooner, and a spinner for a moment would be a flash. */
const SPINNER_DELAY_MS = 400;

/** The coming screen's own ground, while its file is on the way. */
export function LoadingPage({ name }: { name: ScreenName }) {
  const { colors } = useTheme().theme;
  const { bgColor } = useScreenOptions(name);
  const [isSlow, setIsSlow] = useState(false);
  const ground = routes[name].presentation === 'transparentModal' ? 'transparent' : bgColor;

  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SPINNER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[styles.page, { backgroundColor: colors[ground] }]}>
      {isSlow && <ActivityIndicator size="large" color={colors.accentText} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
