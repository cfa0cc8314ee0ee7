import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScoreRange } from '@/features/creditScore/creditScoreTypes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { cashCheckSummaryCardStyle } from './cashCheckSummaryCardStyle';
import { rangeTextOf } from './chequeIndex';

const ROWS = [
  { color: '#D46D49', key: 'financialreports.checkindexzero.title' },
  { color: '#EFD04D', key: 'financialreports.checkindexfirstrange.title' },
  { color: '#4D7CB4', key: 'financialreports.checkindexsecondrange.title' },
  { color: '#74B681', key: 'financialreports.checkindexthirdrange.title' },
];

/** The legend of the cheque index. Its ranges are the server's, whatever the content's own titles say. */
export function CashCheckTutorialSheet({ dividedList }: { dividedList: ScoreRange[] }) {
  const styles = useThemedStyle(cashCheckSummaryCardStyle);
  const { t, c } = useAppTranslation();

  return (
    <View style={styles.legend}>
      {ROWS.map(({ color, key }, index) => (
        <View key={key} style={styles.legendRow}>
          <View style={[styles.swatch, { backgroundColor: color }]} />
          <View style={styles.legendTexts}>
            <Text font="DMSansMedium">{`${t('homepage.checkindex')}: ${rangeTextOf(dividedList[index])}`}</Text>
            <Text variant="xs" color="body500">
              {c(key).desc}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}
