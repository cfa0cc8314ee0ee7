import { Text } from 'react-native';

/** Draws next to nothing. */
export default function Empty() {
  return <Text testID="empty">Veltora</Text>;
}
