import { View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

/** Lies under the loading overlay until a report has come. */
export function BlankPage() {
  return <View style={{ flex: 1, backgroundColor: useTheme().theme.colors.secondaryBackground }} />;
}
