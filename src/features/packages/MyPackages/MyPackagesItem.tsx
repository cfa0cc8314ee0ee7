import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { MyPackage } from '../packageTypes';
import { describeEnd, describeUses } from './describeOwned';
import { MyPackagesIDs } from './MyPackagesIDs';
import { myPackagesStyle } from './myPackagesStyle';

export function MyPackagesItem({ item, onOperations }: { item: MyPackage; onOperations: () => void }) {
  const styles = useThemedStyle(myPackagesStyle);
  const { t } = useAppTranslation();
  const end = describeEnd(item.endDate);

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
      <Button
        {...MyPackagesIDs.cardButton(item.id)}
        size="md"
        title={t('mypackages.packageoperations.button')}
        onPress={onOperations}
      />
    </View>
  );
}
