import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { LastFinancialMovementBean } from '../../dashboardTypes';
import { LastTransactionItem } from './LastTransactionItem';
import { lastTransactionStyle } from './lastTransactionStyle';

export function LastTransactionSection({ items }: { items: LastFinancialMovementBean[] }) {
  const styles = useThemedStyle(lastTransactionStyle);
  const { t } = useAppTranslation();
  const isEmpty = items.length === 0;
  const seeAll = {
    label: t('homepage.calculationtools.seeall.link'),
    onPress: () => navigate(ScreenNames.LastTransaction),
  };

  return (
    <View>
      <SectionHeader title="Son Hareketler" link={isEmpty ? undefined : seeAll} />
      {items.map((movement, index) => (
        <LastTransactionItem
          key={index}
          date={movement.transactionDate ?? ''}
          description={movement.transaction ?? ''}
          iconName={movement.transactionType ?? ''}
        />
      ))}
      {isEmpty && (
        <View style={styles.empty}>
          <View style={styles.emptyFrame}>
            <Icon name="lastTransactionSearch" size={22} />
          </View>
          <Text color="body500" style={styles.texts}>
            Finansal hareketiniz bulunmamaktadır.
          </Text>
        </View>
      )}
    </View>
  );
}
