/*
 * Shows court decisions as a two-column table of status and date, under a head with an icon and an
 * explanation. The table is made of plain views, and their roles tell assistive technology which
 * is a row, a heading or a cell. Texts of the decisions are printed as received, without sorting
 * or formatting.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text/Text';
import type { ResponsiveHelpers } from '@/components/theme/responsiveHelpers';
import type { AppTheme } from '@/components/theme/themes';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { CourtDecision } from '../../drawerStatus';
import { cardStyle } from '../cardStyle';
import { SheetHead } from '../SheetHead';
import { useElementIds } from '../useElementIds';

/**
 * Used three ways: as the key of the heading, as the key of the description, and as the name in
 * the heading's id.
 */
const TITLE = 'financialreports.uyapdecisionlist.title';

/** The content of the sheet with the courts' decisions on a drawer's ban, in the server's order. */
export function UYAPDecisionListModal({ decisions }: { decisions: CourtDecision[] }) {
  // On a shared name the table's style would win. At present `table`, `row` and `cell` do not
  // occur in `cardStyle`, and new entries there should keep clear of them.
  const styles = { ...useThemedStyle(cardStyle), ...useThemedStyle(tableStyle) };
  const { t, c } = useAppTranslation();
  const ids = useElementIds();

  // A function that returns elements, not a component, so it can use the styles and ids around it.
  // `isTitle` changes the role, the font and the size together.
  const cell = (text: string, name: string, isTitle = false) => (
    <View role={isTitle ? 'columnheader' : 'cell'} style={styles.cell}>
      <Text font={isTitle ? 'DMSansSemiBold' : 'DMSansRegular'} variant={isTitle ? 'xs' : 'sm'} {...ids.text(name)}>
        {text}
      </Text>
    </View>
  );

  // Rows are keyed by position because a decision carries no id here and two could share both
  // status and date. Cells of one column have the same id name in every row, so a lookup by it can
  // match several. An empty list leaves the heading row alone.
  return (
    <View style={styles.sheet}>
      <SheetHead
        iconName="infoCircle"
        iconSize={44}
        color="blazeOrange"
        title={t(TITLE)}
        description={c(TITLE).desc}
        ids={{ icon: ids.icon('infoCircle'), title: ids.text(TITLE), description: ids.text('desc') }}
      />
      <View role="table" style={styles.table}>
        <View role="row" style={styles.row}>
          {cell(t('financialreports.uyapstatuscode'), 'uyapstatuscode', true)}
          {cell(t('financialreports.courtdecisiondate'), 'courtdecisiondate', true)}
        </View>
        {decisions.map(({ status, date }, index) => (
          <View key={index} role="row" style={styles.row}>
            {cell(status, 'statusDescription')}
            {cell(date, 'decisionDate')}
          </View>
        ))}
      </View>
    </View>
  );
}

// The table's ground shows between the cells, as their rules.
const tableStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    table: { gap: 1, overflow: 'hidden', borderRadius: radius.sm, backgroundColor: colors.borderColor },
    row: { flexDirection: 'row', gap: 1 },
    cell: { flex: 1, justifyContent: 'center', padding: spacing(12), backgroundColor: colors.secondaryBackground },
  });
