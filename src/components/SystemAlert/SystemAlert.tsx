import { View } from 'react-native';

const HIDDEN = { display: 'none' } as const;

/** The root's place for a global alert. It shows nothing: screens show errors where they arose, by `AlertMessage`. */
export function SystemAlert(_props: { message?: string }) {
  return <View style={HIDDEN} />;
}
