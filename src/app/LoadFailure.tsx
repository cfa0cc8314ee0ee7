import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Palette } from '@/components/theme/palette';

import { START_FAILURE } from './startFailureTexts';

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 24,
    right: 24,
    bottom: 32,
    padding: 24,
    borderRadius: 16,
    backgroundColor: Palette.WHITE,
  },
  title: { fontFamily: 'DMSans-Medium', fontSize: 18, color: Palette.MADISON },
  message: { marginTop: 8, fontFamily: 'DMSans-Regular', fontSize: 14, lineHeight: 20, color: Palette.DARK_SURFACE },
  button: {
    marginTop: 20,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Palette.GOVERNOR_BAY,
  },
  label: { fontFamily: 'DMSans-Medium', fontSize: 16, color: Palette.WHITE },
});

/** Made of plain views, because the design system is among what has not arrived. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <View role="alert" style={styles.card}>
      <Text style={styles.title}>{START_FAILURE.title}</Text>
      <Text style={styles.message}>{START_FAILURE.message}</Text>
      <Pressable role="button" style={styles.button} onPress={onRetry}>
        <Text style={styles.label}>Tekrar Dene</Text>
      </Pressable>
    </View>
  );
}
