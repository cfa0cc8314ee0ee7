import { View } from 'react-native';

import { fixedID } from '../elementIds/elementIds';
import { Text } from '../Text/Text';
import { useResponsive } from '../theme/useResponsive';

/** The sentence of a list that has no rows. */
export function DataEmptyMessage({ text, id }: { text: string; id: string }) {
  const { spacing } = useResponsive();

  return (
    <View role="status" style={{ flex: 1, marginTop: spacing(100) }}>
      <Text {...fixedID(`data_empty_message_${id}`)} font="SpaceGroteskSemiBold" variant="lg" align="center">
        {text}
      </Text>
    </View>
  );
}
