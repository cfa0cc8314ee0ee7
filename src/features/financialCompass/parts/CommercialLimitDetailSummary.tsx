// No screen uses this today.
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { compassStyle, FIT_ONE_LINE } from './compassStyle';
import { orDash } from './DetailRows';

/**
 * Each pair is a prop's name and the translation key of its label. The list sets the order of the
 * rows, and the props' type is derived from it, so a new pair adds both a row and an optional
 * prop. Without "as const" the names would widen to string and the type would accept any prop.
 */
const ROWS = [
  ['numberOfFinancialInstitutionsReporting', 'financialcompass.numberoffinancialinstitution'],
  ['latestLimitDate', 'financialcompass.mostcurrentlimitallocationdate'],
  ['firstCreditUsageDate', 'financialcompass.firstloanusagedate'],
  ['lastCreditUsageDate', 'financialcompass.lastloanusagedate'],
  ['totalBalanceCommercialLoansFollowup', 'financialcompass.totalbalanceofcommercialloans'],
] as const;

/** A company's credit history in five rows. */
export function CommercialLimitDetailSummary(values: Partial<Record<(typeof ROWS)[number][0], string>>) {
  const styles = useThemedStyle(compassStyle);
  const { t } = useAppTranslation();
  const screen = useScreenPart();

  // A row stays in place when its value is missing, with a dash from orDash. The name also forms
  // the identifiers, as in latestLimitDateTitle and latestLimitDateValue, so renaming a prop
  // changes them too. The first row has no dividing line above it.
  return (
    <View style={styles.table}>
      {ROWS.map(([name, label], index) => (
        <View key={name} style={[styles.tableRow, index > 0 && styles.divided]}>
          <View style={styles.texts}>
            <Text color="body500" numberOfLines={2} {...ElementIDs.text(screen, `${name}Title`)}>
              {t(label)}
            </Text>
            <Text font="DMSansSemiBold" variant="md" {...FIT_ONE_LINE} {...ElementIDs.text(screen, `${name}Value`)}>
              {orDash(values[name])}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}
