/*
 * Sets a product's name and its amount side by side in two halves of equal width, so that the
 * amounts of successive lines stand below each other.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { packageCardStyle } from './packageCardStyle';
import type { PackageCardIds } from './usePackageCardIds';

interface ProductLineProps {
  /** Among the paid products; the gift has none. */
  index?: number;
  name: string;
  value: string;
  ids: PackageCardIds;
}

export function ProductLine({ index, name, value, ids }: ProductLineProps) {
  const styles = useThemedStyle(packageCardStyle);

  // `??` matters in the ids: index 0 gives `productName0`, where `||` would drop the zero and give
  // the id of the gift.
  return (
    <View style={styles.line}>
      <Text variant="xs" color="body500" style={styles.half} {...ids.text(`productName${index ?? ''}`)}>
        {`${name} `}
      </Text>
      <Text
        font="DMSansMedium"
        variant="xs"
        align="center"
        style={styles.half}
        {...ids.text(`productValue${index ?? ''}`)}
      >
        {value}
      </Text>
    </View>
  );
}
