/*
 * Shows a guest the average card with the register and login buttons above the sheet, and the open
 * sections inside it. DashboardFrame lays both out, and the two buttons lead away through the
 * navigation service. Once the screen loses focus, the member's dashboard starts loading in the
 * background, so that MemberDashboardLoader may find it ready after a login.
 */
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { CampaignCardsSection } from '@/features/campaigns/CampaignCardsSection/CampaignCardsSection';
import { DashboardPackages } from '@/features/packages/DashboardPackages/DashboardPackages';
import { NonLoginDashboardPackages } from '@/features/packages/NonLoginDashboardPackages/NonLoginDashboardPackages';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { DashboardFrame } from '../DashboardFrame/DashboardFrame';
import { DashboardIDs } from '../DashboardIDs';
import { NonLoginFinancialReports } from '../parts/NonLoginFinancialReports';
import { TurkeyAverageCard } from '../parts/TurkeyAverageCard';
import { dashboardStyle } from './dashboardStyle';
import { fetchMemberDashboard } from './MemberDashboardLoader';

export function GuestDashboard() {
  const styles = useThemedStyle(dashboardStyle);
  const { t } = useAppTranslation();
  // The render that follows a press still sees the old focus; the new one arrives in a later
  // background render, and the effect below runs only after that.
  const isFocused = useDeferredValue(useIsFocused());
  // The kind can be known before a login, from the member whom the device is bound to.
  const isCommercial = useAppSelector(({ auth }) => !auth.isAuthenticated && auth.memberType === LoginType.Commercial);

  // A guest who moves on is likely to come back logged in. The press itself does not wait for that file.
  useEffect(() => {
    // Nothing loads on a first mount in focus. The promise can go unawaited because a failed load
    // resolves to a value and does not reject.
    if (!isFocused) void fetchMemberDashboard();
  }, [isFocused]);

  const overview = (
    <>
      <TurkeyAverageCard />
      <View style={styles.buttons}>
        <Button
          {...DashboardIDs.register}
          variant="inverseOutline"
          title={t('common.register.button')}
          onPress={() => navigate(ScreenNames.Register)}
          customStyle={styles.button}
        />
        <Button
          {...DashboardIDs.login}
          variant="inverse"
          title={t('common.login.button')}
          onPress={() => navigate(ScreenNames.Login)}
          customStyle={styles.button}
        />
      </View>
    </>
  );

  // The packages for commercial members need a known kind and no login, so they also leave a guest
  // page that still lies below the login screens once the login succeeds.
  return (
    <DashboardFrame isGuest overview={overview}>
      <NonLoginFinancialReports />
      <NonLoginDashboardPackages />
      {isCommercial && <DashboardPackages hasCommercialPackageEmpty={false} />}
      <CampaignCardsSection />
    </DashboardFrame>
  );
}
