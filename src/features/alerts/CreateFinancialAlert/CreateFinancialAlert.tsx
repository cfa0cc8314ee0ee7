/*
 * Obtains the alert configuration and then shows the form, or the state of the read until there is
 * one.
 */
import { ReadState } from '@/components/ReadState/ReadState';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import type { ScreenProps } from '@/navigation/routeParams';

import { alertService, readAlertConfiguration } from '../alertService';
import { AlertSettingsForm } from './AlertSettingsForm';
import { AlertSettingsPage } from './AlertSettingsPage';

/** The alert settings. Its opener brings the stored rules along; after a link they are fetched here. */
export function CreateFinancialAlert({ route }: ScreenProps<'CreateFinancialAlert'>) {
  const given = route.params?.alertConf;
  // Hooks must run on every render, so a configuration from the route skips the read through SKIP
  // instead of bypassing the call.
  const fetched = useRead(alertService.endpoints.getNoticeConf, given ? SKIP : undefined, readAlertConfiguration);
  const configuration = given ?? fetched.value;

  // The form mounts only with a configuration in hand.
  if (configuration) return <AlertSettingsForm configuration={configuration} />;
  return (
    <AlertSettingsPage>
      <ReadState read={fetched} />
    </AlertSettingsPage>
  );
}
