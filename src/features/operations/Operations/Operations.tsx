/*
 * Lays out the operations tab for guests, persons and companies. A company gets the commercial
 * solutions as its main cards, so the horizontal row of them is left out for it. Guests see the
 * same cards as a person but no entry to past reports.
 */
import { KeyboardScrollView } from '@/components/KeyboardScrollView/KeyboardScrollView';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { Packages } from '@/features/packages/Packages/Packages';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { CommercialSolutionCards } from '../CommercialSolution/CommercialSolutionCards';
import { FinancialReports } from './FinancialReports';
import { operationsStyle } from './operationsStyle';
import { PastReportsEntry } from './PastReportsEntry';

export function Operations() {
  const styles = useThemedStyle(operationsStyle);
  const { t } = useAppTranslation();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  // The selector hook has to stay on the left of `&&`: on the right it would be skipped for
  // guests, and the number of hooks would change at login. The second operand makes a guest count
  // as a person even if the store still describes a company.
  const isCommercial = useAppSelector(selectIsCommercial) && isAuthenticated;

  return (
    <ScreenWrapper screenName={ScreenNames.Operations}>
      <KeyboardScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Text role="heading" font="SpaceGroteskSemiBold" variant="xl">
          {t('operations.title')}
        </Text>
        <FinancialReports isCommercial={isCommercial} />
        <Packages />
        {!isCommercial && <CommercialSolutionCards isHorizontal />}
        {isAuthenticated && <PastReportsEntry />}
      </KeyboardScrollView>
    </ScreenWrapper>
  );
}
