/*
 * Draws one owned package as a card: name, end of term, the uses left of each product, and the
 * button that opens its operations. The wording comes from describeEnd and describeUses, and the
 * press goes back to the page through onOperations, so the card holds no state.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import type { MyPackage } from '../packageTypes';
import { describeEnd, describeUses } from './describeOwned';
import { MyPackagesCommonButton } from './MyPackagesCommonButton';
import { MyPackagesIDs } from './MyPackagesIDs';
import { myPackagesStyle } from './myPackagesStyle';

export function MyPackagesItem({ item, onOperations }: { item: MyPackage; onOperations: () => void }) {
  const styles = useThemedStyle(myPackagesStyle);
  // No time is passed, so the countdown is worked out from the moment of each render and does not
  // advance by itself while the card stays on screen.
  const end = describeEnd(item.endDate);

  // The products block, with its dividing line, is dropped when the list is missing or empty.
  // Products are keyed by position, as the card never reorders them.
  return (
    <View {...MyPackagesIDs.card(item.id)} style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" font="SpaceGroteskSemiBold" variant="lg">
          {item.packageName}
        </Text>
        <Text variant="xs" color="body500">
          {'Paket Bitiş Tarihi: '}
          <Text font={end.isEnding ? 'DMSansBold' : 'DMSansMedium'} color={end.isEnding ? 'accentText' : 'primaryText'}>
            {end.text}
          </Text>
        </Text>
      </View>
      {Boolean(item.products?.length) && (
        <View style={styles.products}>
          {item.products?.map((product, index) => (
            <View key={index} style={styles.product}>
              <Text color="body500" style={styles.fill}>
                {product.productName}
              </Text>
              <Text font="DMSansBold" style={styles.uses}>
                {describeUses(product)}
              </Text>
            </View>
          ))}
        </View>
      )}
      <MyPackagesCommonButton
        {...MyPackagesIDs.cardButton(item.id)}
        kind="packageTransactions"
        onPress={onOperations}
      />
    </View>
  );
}
