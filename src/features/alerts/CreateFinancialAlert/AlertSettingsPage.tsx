/*
 * Frames the alert settings with their screen name, title and introduction. CreateFinancialAlert
 * uses it around the loading state and AlertSettingsForm around the fields, so the heading stays
 * the same when one replaces the other. The footer is optional because there is nothing to save
 * before the rules have arrived.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Explanation } from '@/components/Explanation/Explanation';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { createFinancialAlertStyle } from './createFinancialAlertStyle';

export function AlertSettingsPage({ footer, children }: { footer?: ReactNode; children: ReactNode }) {
  const styles = useThemedStyle(createFinancialAlertStyle);
  const { t, c } = useAppTranslation();

  return (
    <ScreenWrapper
      screenName={ScreenNames.CreateFinancialAlert}
      headerProps={{ title: t('alertservice.financialnotificationsettings.button') }}
      stickyFooterComponent={footer}
    >
      <View style={styles.page}>
        <Explanation>{c('financialnotificationsettings.title').desc}</Explanation>
        {children}
      </View>
    </ScreenWrapper>
  );
}
