/*
 * Draws one purchase as a row, with its date on a tile, its name and channel in the middle, and
 * its price and way of payment at the end. The ids of the parts all derive from the row's index.
 */
import { View } from 'react-native';

import { partIds } from '@/components/elementIds/partIds';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { DateTile } from '../parts/DateTile';
import { recordRowStyle } from '../parts/recordRowStyle';
import { FinancialMovementsIDs } from './FinancialMovementsIDs';
import type { PurchaseRow } from './purchaseSource';

export function FinancialMovementsItem({ purchase, index }: { purchase: PurchaseRow; index: number }) {
  const styles = useThemedStyle(recordRowStyle);
  const { completedAt, name, channel, amount, paymentKind } = purchase;
  const ids = FinancialMovementsIDs.row(index);
  // "2024-03-05 14:30:00" gives the year 2024, the month 03, the day 05 and the time 14:30:00, all
  // as text. An empty moment does not match, and `?? []` then leaves all of them undefined instead
  // of throwing.
  const [, year, month, day, time] = /^(\d{4})-(\d\d)-(\d\d)[ T]?([\d:]*)/.exec(completedAt) ?? [];
  // `Number('')` is 0, so without the first check an unnamed price would be shown as free.
  const isFree = amount !== '' && Number(amount) === 0;

  return (
    <View accessible {...partIds(ids, 'container')} style={styles.row}>
      <DateTile {...{ day, month, year, time, ids }} />
      <View style={styles.middle}>
        <Text {...partIds(ids, 'name')} font="DMSansMedium" numberOfLines={2}>
          {name}
        </Text>
        <Text {...partIds(ids, 'channel')} variant="xs" color="body500">
          {channel}
        </Text>
      </View>
      <View style={styles.end}>
        <Text {...partIds(ids, 'price')} font="DMSansSemiBold" color={isFree ? 'malachite' : 'error'} numberOfLines={1}>
          {isFree ? 'Ücretsiz' : amount && `${amount} ₺`}
        </Text>
        <Text {...partIds(ids, 'payment_type')} variant="xs" color="body500" align="right">
          {paymentKind}
        </Text>
      </View>
    </View>
  );
}
