// No screen uses this today.
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Card, Columns } from '../parts/Card';
import { cardStyle } from '../parts/cardStyle';
import { Figure } from '../parts/Figure';
import { CardTitle } from '../parts/Heading';

interface CheckSummaryCardProps extends Record<'term' | 'lowestAmount' | 'highestAmount' | 'averageAmount', string> {
  /** A pill beside the heading, which answers to nothing. */
  showButton?: boolean;
  buttonText?: string;
}

/** What a third of a narrow phone still shows legibly: "999.999,99 TL". */
const LONGEST_AMOUNT = 13;

/** The lowest, the highest and the average cheque of a term, side by side where there is room. */
export function CheckSummaryCard({ term, showButton, buttonText, ...amounts }: CheckSummaryCardProps) {
  const styles = useThemedStyle(cardStyle);
  const { colors } = useTheme().theme;
  const { t } = useAppTranslation();

  return (
    <Card>
      <View style={styles.line}>
        <CardTitle variant="lg" style={styles.wide}>
          {term}
        </CardTitle>
        {showButton && (
          <View style={[styles.pill, { backgroundColor: colors.primary }]}>
            <Text font="DMSansMedium" variant="xs" color="secondaryText">
              {buttonText}
            </Text>
          </View>
        )}
      </View>
      <Columns isStacked={Object.values(amounts).some(amount => amount.length > LONGEST_AMOUNT)}>
        <Figure label={t('financialreports.minimumamount')} value={amounts.lowestAmount} />
        <Figure label={t('financialreports.maximumamount')} value={amounts.highestAmount} />
        <Figure label={t('financialreports.averageamount')} value={amounts.averageAmount} />
      </Columns>
    </Card>
  );
}
