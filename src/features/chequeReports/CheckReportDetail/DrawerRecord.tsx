/*
 * Draws what a report says about a drawer whose cheques have been reported: the index first, then
 * the state of the country, the index's history and the tables. Only the index is there in every
 * record. The other parts depend on what `readRecord` found, and a part it left out disappears
 * without a message, unlike a single missing table, which `Section` reports.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TrendChart } from '@/features/creditScore/parts/TrendChart';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Card } from '../parts/Card';
import { cardStyle } from '../parts/cardStyle';
import { ChequeIndex } from '../parts/chequeIndex/ChequeIndex';
import { useElementIds } from '../parts/useElementIds';
import { ChequeSections } from './ChequeSections';
import type { ChequeRecord } from './readCheckReport';

/** The index with its history, and the tables of the drawer's cheques. */
export function DrawerRecord({ record: { index, countryMessage, trend, tables } }: { record: ChequeRecord }) {
  const { t } = useAppTranslation();
  const ids = useElementIds();

  // The country's card is left out for `undefined` alone, so an empty message still gets its
  // heading. The history needs two points to show a course. Its last point is selected: with four
  // months left after reading, that is index 3. `tables` is absent in a report that holds the
  // index only.
  return (
    <>
      <ChequeIndex
        index={index}
        ids={{
          title: ids.text('checkIndexTitleText'),
          icon: ids.icon('checkIndexTitleTextButon'),
          score: ids.text('checkIndexScore'),
          description: ids.text('checkIndexDescription'),
          ends: { min: ids.text('scaleLeft'), max: ids.text('scaleRight') },
          sheet: ids.modal('progressBottomSheet'),
          legend: (row, key) => ({ title: ids.text(`${key}_${row}`), description: ids.text(`${key}_${row}`) }),
        }}
      />
      {countryMessage !== undefined && <CountryStatus message={countryMessage} />}
      {trend.length > 1 && (
        <TrendChart
          title={t('financialreports.checkindexhistory')}
          titleIds={ids.text('checkindexhistory')}
          points={trend}
          selectedIndex={trend.length - 1}
          height={200}
        />
      )}
      {tables && <ChequeSections tables={tables} />}
    </>
  );
}

/**
 * Has its own component so that the style, theme and identifier hooks run only where there is a
 * message to show.
 */
function CountryStatus({ message }: { message: string }) {
  const styles = useThemedStyle(cardStyle);
  const { colors } = useTheme().theme;
  const ids = useElementIds();

  return (
    <Card>
      <View style={styles.line}>
        <View style={[styles.dot, { backgroundColor: colors.primary }]} />
        <Text font="DMSansMedium" variant="md" {...ids.text('TurkiyeGeneliDurum')}>
          Türkiye Geneli Durum
        </Text>
      </View>
      <Text color="body500" style={styles.paragraph} {...ids.text('TurkiyeGeneliDurumDesc')}>
        {message}
      </Text>
    </Card>
  );
}
