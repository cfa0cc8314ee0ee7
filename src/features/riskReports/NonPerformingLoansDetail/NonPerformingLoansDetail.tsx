/*
 * Shows the commercial loans in follow-up as a short explanation above a card of figures. The
 * screen requests nothing itself: the loans travel in the route's params, and
 * nonPerformingLoanFigures turns them into rows. Opened without params or loans, it still renders,
 * with a dash in place of each value.
 */
import { StyleSheet, View } from 'react-native';

import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { FinancialControlCard } from '@/features/reports/commercial/FinancialControlCard';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';

import { nonPerformingLoanFigures } from './nonPerformingLoanFigures';

const EXPLANATION =
  'Bu tabloda; kredi hesapları kapatılarak kanuni takip/ tasfiye süreci başlatılan krediler görüntülenmiştir. Takibe girmeden önce ödenip kapanmış krediler dahil edilmemiştir.';

/** The commercial loans in legal follow-up, as the report hands them over. */
export function NonPerformingLoansDetail({ route }: ScreenProps<'NonPerformingLoansDetail'>) {
  const styles = useThemedStyle(nonPerformingLoansDetailStyle);

  return (
    <ScreenWrapper
      screenName={ScreenNames.NonPerformingLoansDetail}
      headerProps={{ title: 'Takibe Alınmış Ticari Krediler' }}
    >
      <View style={styles.page}>
        <Text style={styles.explanation}>{EXPLANATION}</Text>
        <FinancialControlCard data={nonPerformingLoanFigures(route.params?.nonPerformingLoans)} />
      </View>
    </ScreenWrapper>
  );
}

/**
 * The line height grows with the font scale, so that enlarged text keeps its spacing. paddingTop
 * is more specific than padding: the top gets 8 and the other sides 24, before scaling.
 */
const nonPerformingLoansDetailStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(24), padding: spacing(24), paddingTop: spacing(8) },
    explanation: { lineHeight: fontScale(20) },
  });
