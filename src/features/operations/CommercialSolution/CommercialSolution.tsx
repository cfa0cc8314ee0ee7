import { View } from 'react-native';

import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { CommercialSolutionCards } from './CommercialSolutionCards';
import { commercialSolutionStyle } from './commercialSolutionStyle';

/** Its cards lead to the latest reports that the operations tab has loaded. */
export function CommercialSolution() {
  const styles = useThemedStyle(commercialSolutionStyle);

  return (
    <View style={styles.page}>
      <CommercialSolutionCards />
    </View>
  );
}
