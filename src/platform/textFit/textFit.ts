import type { Text } from 'react-native';

/** A phone's text view shrinks to fit by itself. */
export function keepTextFitted(_text: Text | null, _fontSize: number, _minimumScale: number): (() => void) | undefined {
  return undefined;
}
