import { useLookup } from '@/components/screenHooks/useLookup';
import { showToast } from '@/components/Toast/showToast';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { outcomeOfReply } from '@/services/api/readOutcome';

import { alertService, readAlertConfiguration } from './alertService';
import type { AlertConfiguration } from './alertTypes';

const OPENERS = {
  /** Above the page that asked. */
  navigate: (alertConf: AlertConfiguration) => navigate(ScreenNames.CreateFinancialAlert, { alertConf }),
  /** In the place of all open pages, as after a purchase. */
  discoverStack: (alertConf: AlertConfiguration) =>
    resetStackWithTab(ScreenNames.Discover, [{ name: ScreenNames.CreateFinancialAlert, params: { alertConf } }]),
};

const hasRules = (reply: AlertConfiguration) => outcomeOfReply(reply, readAlertConfiguration).kind === 'ready';

/** Opens the alert settings on the rules as they are stored now. When those cannot be had, a toast says why. */
export function useAlertSettingsOpener() {
  const configuration = useLookup(alertService.endpoints.getNoticeConf, hasRules);

  return (mode: keyof typeof OPENERS, onUnavailable?: () => void) =>
    configuration.send(undefined, {
      onSuccess: reply => OPENERS[mode](readAlertConfiguration(reply)),
      onFailure({ message }) {
        showToast({ type: 'error', text1: message });
        onUnavailable?.();
      },
      onNotSent: onUnavailable,
    });
}
