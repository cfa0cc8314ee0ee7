/*
 * Lays out labelled values as rows of a table, and supplies the dash that stands for a missing
 * value here and in other tables.
 */
import { View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { compassStyle, FIT_ONE_LINE } from './compassStyle';

/**
 * The identifiers are optional and are spread onto the two texts; a row without them simply has
 * none.
 */
export interface DetailRow {
  label: string;
  value?: string;
  titleId?: ElementIdProps;
  valueId?: ElementIdProps;
}

/**
 * Undefined, empty and blank texts give a dash. Anything else is returned untrimmed, so " 5 "
 * keeps its spaces.
 */
export const orDash = (value: string | undefined) => (value?.trim() ? value : '-');

/** A record as a table: labels on the left, values on the right. */
export function DetailRows({ rows }: { rows: DetailRow[] }) {
  const styles = useThemedStyle(compassStyle);

  return (
    <View style={styles.table}>
      {rows.map(({ label, value, titleId, valueId }, index) => (
        <View key={index} accessible style={[styles.tableRow, index > 0 && styles.divided]}>
          <Text font="DMSansMedium" color="body500" {...titleId}>
            {label}
          </Text>
          <View style={styles.wide}>
            <Text font="DMSansMedium" align="right" {...FIT_ONE_LINE} {...valueId}>
              {orDash(value)}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}
