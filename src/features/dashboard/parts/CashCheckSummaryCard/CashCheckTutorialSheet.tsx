/*
 * Lists the bands of the cheque index, each with a colour, a range and an explanation. Colours and
 * explanations follow CHECK_REPORT_DATA, while the numbers are the ranges passed in, and the two
 * are joined by position alone.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { CHECK_REPORT_DATA } from '@/features/chequeReports/checkReportData';
import type { ScoreRange } from '@/features/reports/reportTypes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { cashCheckSummaryCardStyle } from './cashCheckSummaryCardStyle';
import { rangeTextOf } from './chequeIndex';

/** The legend of the cheque index. Its ranges are the server's, whatever the content's own titles say. */
export function CashCheckTutorialSheet({ dividedList }: { dividedList: ScoreRange[] }) {
  // The first range belongs to the first explanation, so both lists have to run in the same order.
  // A row without a range gets an empty text from rangeTextOf, and ranges beyond the last
  // explanation are not drawn.
  const styles = useThemedStyle(cashCheckSummaryCardStyle);
  const { t, c } = useAppTranslation();

  return (
    <View style={styles.legend}>
      {CHECK_REPORT_DATA.cardExplanation.map(({ key, backgroundColor }, range) => (
        <View key={key} style={styles.legendRow}>
          <View style={[styles.swatch, { backgroundColor }]} />
          <View style={styles.legendTexts}>
            <Text font="DMSansMedium">{`${t('homepage.checkindex')}: ${rangeTextOf(dividedList[range])}`}</Text>
            <Text variant="xs" color="body500">
              {c(key).desc}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}
