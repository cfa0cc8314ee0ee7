import { View } from 'react-native';

import { Explanation } from '@/components/Explanation/Explanation';
import { ReadState } from '@/components/ReadState/ReadState';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { alertService, readAlertConfiguration } from '../alertService';
import { AlertSettingsForm } from './AlertSettingsForm';
import { createFinancialAlertStyle } from './createFinancialAlertStyle';

/** The alert settings. Its opener brings the stored rules along; after a link they are fetched here. */
export function CreateFinancialAlert({ route }: ScreenProps<'CreateFinancialAlert'>) {
  const styles = useThemedStyle(createFinancialAlertStyle);
  const { t, c } = useAppTranslation();
  const given = route.params?.alertConf;
  const fetched = useRead(alertService.endpoints.getNoticeConf, given ? SKIP : undefined, readAlertConfiguration);
  const configuration = given ?? fetched.value;

  return (
    <ScreenWrapper
      screenName={ScreenNames.CreateFinancialAlert}
      headerProps={{ title: t('alertservice.financialnotificationsettings.button') }}
    >
      <View style={styles.page}>
        <Explanation>{c('financialnotificationsettings.title').desc}</Explanation>
        {configuration ? <AlertSettingsForm configuration={configuration} /> : <ReadState read={fetched} />}
      </View>
    </ScreenWrapper>
  );
}
