import { View } from 'react-native';

import { CardPlaceholder } from '@/components/CardPlaceholder/CardPlaceholder';
import { useResponsive } from '@/components/theme/useResponsive';

/** Quiet shapes in the place of cards that have not come yet. */
export function CompassPlaceholder({ cards }: { cards: number }) {
  const { spacing } = useResponsive();

  return (
    <View testID="compassPlaceholder" aria-busy style={{ gap: spacing(12) }}>
      {Array.from({ length: cards }, (_, index) => (
        <CardPlaceholder key={index} height={168} />
      ))}
    </View>
  );
}
