/*
 * Holds the cards that fill the sections of the cheque report. They take rows that
 * `readCheckReport` has already turned into texts, so no card here formats an amount or decides
 * what a missing value looks like. The section around them handles tables that have not come. What
 * the cards add is the layout and the identifiers of the single texts, which are built from
 * positions, names or the row's own fields.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Card, Divided } from '../parts/Card';
import { cardStyle } from '../parts/cardStyle';
import { Figure, type FigureProps, FigureRow } from '../parts/Figure';
import { CardTitle } from '../parts/Heading';
import { useElementIds } from '../parts/useElementIds';
import type { Tally } from '../summaryPeriods';
import type { ChequeTables, DrawnAmounts } from './readCheckReport';

/** Dates, counts and an amount, which keeps to one line whatever its length. */
export function GeneralInfo({ rows }: { rows: ChequeTables['general'] }) {
  const { t } = useAppTranslation();
  const ids = useElementIds();

  // The label can be the key because each one occurs once in `GENERAL_ROWS`. The identifiers come
  // from the position instead, so a row put in between shifts those of all rows after it.
  return (
    <Card>
      {rows.map(({ label, value }, index) => (
        <FigureRow key={label} label={t(label)} value={value} ids={ids.figure(String(index), String(index))} />
      ))}
    </Card>
  );
}

/** A number of cheques and their sum. */
export function CheckStatSummaryCard({ title, count, amount }: Tally & { title: string }) {
  const styles = useThemedStyle(cardStyle);
  const ids = useElementIds();

  // `label` is what the member reads, and `name` goes into the identifiers, which therefore stay
  // the same when the wording changes.
  const pair = (label: string, value: string | undefined, name: string) => (
    <View style={styles.tightLine}>
      <Text color="body500" {...ids.text(`summary.${name}.label`)}>{`${label}:`}</Text>
      <Text font="SpaceGroteskMedium" variant="md" {...ids.text(`summary.${name}.value`)}>
        {value}
      </Text>
    </View>
  );

  return (
    <Card>
      <CardTitle numberOfLines={2}>{title}</CardTitle>
      <View style={[styles.grid, { justifyContent: 'space-between' }]}>
        {pair('Adet', count, 'count')}
        {pair('Tutar', amount, 'amount')}
      </View>
    </Card>
  );
}

/**
 * The first entries must be fields of `DrawnAmounts`, because the card looks its values up by
 * them. Their order here is the order on the card.
 */
const AMOUNT_ROWS = [
  ['lowest', 'En Düşük Tutar'],
  ['highest', 'En Yüksek Tutar'],
  ['average', 'Ortalama Çek Tutarı'],
] as const;

/** The lowest, the highest and the average cheque of a year. */
export function CheckAmountCard({ term, year, type, ...amounts }: DrawnAmounts) {
  // Year and type tell the cards apart. For the year 2025 and a type of 1, the label of the lowest
  // amount is named `checkAmount_2025_1_lowestLabel`.
  const id = (name: string) => ElementIDs.text('CheckAmountCard', `checkAmount_${year}_${type}_${name}`);

  return (
    <Card>
      <CardTitle {...id('title')}>{term}</CardTitle>
      {AMOUNT_ROWS.map(([row, label]) => (
        <FigureRow
          key={row}
          label={label}
          value={amounts[row]}
          ids={{ label: id(`${row}Label`), value: id(`${row}Value`) }}
        />
      ))}
    </Card>
  );
}

export function CheckStatsCard({ items }: { items: FigureProps[] }) {
  // Labels are the keys, so no two items of one card may have the same.
  return (
    <Card>
      <Divided>
        {items.map(item => (
          <Figure key={item.label} {...item} />
        ))}
      </Divided>
    </Card>
  );
}

export function BankList({ names }: { names: string[] }) {
  const ids = useElementIds();

  // The position is the key and part of the identifier, since a bank's name might come twice or be
  // empty.
  return (
    <Card>
      <Divided>
        {names.map((name, index) => (
          <Text key={index} font="DMSansMedium" {...ids.text(`bankName_${index}`)}>
            {name}
          </Text>
        ))}
      </Divided>
    </Card>
  );
}
