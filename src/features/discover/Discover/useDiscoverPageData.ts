/*
 * Supplies the alert service card with its text, its press handler and a joint failure for its two
 * reads, the alert text and the member's packages. Both are asked for again at each focus.
 */
import { jointFailureOf } from '@/components/screenHooks/jointFailureOf';
import { canRetry, useRead, SKIP } from '@/components/screenHooks/useRead';
import { ALERT_SERVICE_PRODUCT_ID } from '@/features/alerts/alertTypes';
import type { MyPackage } from '@/features/packages/packageTypes';
import { useMyPackages } from '@/features/packages/useMyPackages';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { discoverService, readAlertText } from '../discoverService';

/** What the server says when it has nothing of the member's own to say. */
const USUAL_ALERT_TEXT = 'Finansal işlemlerden haberdar olun.';

/** Only a person's package counts. */
const holdsAlertService = ({ userType, products }: MyPackage) =>
  userType === 'T' && products?.some(({ productId }) => productId === ALERT_SERVICE_PRODUCT_ID);

export function useDiscoverPageData() {
  const { c } = useAppTranslation();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const alertText = useRead(
    discoverService.endpoints.healthService,
    isAuthenticated ? undefined : SKIP,
    readAlertText,
    { on: 'focus' },
  );
  const packages = useMyPackages('focus');
  const owned = packages.lastValue;

  /** Nobody is sent to buy what they may own already. */
  function openAlertService() {
    // A list holding the service opens it. Without a list, a press retries a read that can be
    // retried and does nothing while one is loading. Otherwise the tutorial opens, also for an
    // empty list, which is truthy.
    if (owned?.some(holdsAlertService)) navigate(ScreenNames.AlertService);
    else if (!owned && canRetry(packages)) packages.reload();
    else if (owned || packages.kind !== 'loading') navigate(ScreenNames.AlertServiceTutorial);
  }

  // The comparison is exact, so any other wording from the server is shown as the member's own
  // text. Guests get the CMS text without a request.
  const isGeneral = !isAuthenticated || alertText.value === USUAL_ALERT_TEXT;

  return {
    alertDescription: isGeneral ? c('discover.financialhealth.alertservice.title').desc : alertText.value,
    openAlertService,
    failure: jointFailureOf([alertText, packages]),
  };
}
