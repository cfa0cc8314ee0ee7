import { View } from 'react-native';

import { fixedID } from '../elementIds/elementIds';
import { EmptySentence } from '../Empty/EmptySentence';
import { useResponsive } from '../theme/useResponsive';

/** The sentence of a list that has no rows. */
export function DataEmptyMessage({ text, id }: { text: string; id: string }) {
  const { spacing } = useResponsive();

  return (
    <View role="status" style={{ flex: 1, marginTop: spacing(100) }}>
      <EmptySentence {...fixedID(`data_empty_message_${id}`)}>{text}</EmptySentence>
    </View>
  );
}
