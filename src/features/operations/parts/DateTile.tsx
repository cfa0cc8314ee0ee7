/*
 * Draws a date as a small tile of three centred lines: the day in large type, then month with
 * year, then the time. The texts arrive ready-made and are shown as given; nothing here parses or
 * formats a date.
 */
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { partIds } from '@/components/elementIds/partIds';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { recordRowStyle } from './recordRowStyle';

interface DateTileProps {
  day?: string;
  month?: string;
  year?: string;
  time?: string;
  /** Of the row. */
  ids?: ElementIdProps;
}

/** When a report was made or a purchase completed. What the server left out stays blank. */
export function DateTile({ day, month, year, time, ids }: DateTileProps) {
  const styles = useThemedStyle(recordRowStyle);

  // Month '05' and year '2024' read '05.2024'. When either is missing the line stays blank, rather
  // than showing half a date.
  return (
    <View style={styles.tile}>
      <Text {...partIds(ids ?? {}, 'day')} font="SpaceGroteskSemiBold" variant="lg">
        {day}
      </Text>
      <Text {...partIds(ids ?? {}, 'month_and_year')} color="body500" style={styles.tileLine}>
        {month && year ? `${month}.${year}` : ''}
      </Text>
      <Text {...partIds(ids ?? {}, 'transaction_time')} color="body500" style={styles.tileLine}>
        {time}
      </Text>
    </View>
  );
}
