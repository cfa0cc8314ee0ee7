/*
 * Decides what the result page of a package purchase says and where its buttons lead. There are
 * three pages: an error with a retry, a purchase with the alert service that leads on to its
 * settings, and any other purchase, which leads to the operations. Back is held in each case, so
 * the buttons are the way out.
 */
import { useEffect, useEffectEvent } from 'react';

import type { ResultButton } from '@/components/Outcome/ResultButton';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { ALERT_SERVICE_PRODUCT_ID } from '@/features/alerts/alertTypes';
import { useAlertSettingsOpener } from '@/features/alerts/useAlertSettingsOpener';
import { setSelectedPackage } from '@/features/packages/packagesSection';
import { resetStackWithTab, resetToStack } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { clearError } from '@/store/errorSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { PackageResultParams } from '../paymentRoutes';
import { usageLines } from '../result/usageLines';
import { purchaseAttributes, retryRoutes } from './packageResultRules';

const ALERT_HINT = 'Finansal bildirimler oluşturarak Uyarı hizmetinden yararlanmaya başlayın';

interface Page {
  description: string;
  mainButton: ResultButton;
  secondaryButton?: ResultButton;
}

export function usePackageResult({ offer, status, description, packageUsageList }: PackageResultParams): Page {
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  const customerType = useAppSelector(selectCustomerType);
  const isCommercial = useAppSelector(selectIsCommercial);
  const openAlertSettings = useAlertSettingsOpener();
  // Undefined when the offer has no product list, which counts as having no alert service.
  const hasAlertService = offer.urunList?.some(({ urunId }) => urunId === ALERT_SERVICE_PRODUCT_ID);

  useBackRule({ isHeld: true });
  // Reads the customer type and the offer when it is called, so they need not be dependencies of
  // the effect, and a later change of either does not send the event again.
  const reportPurchase = useEffectEvent(() => EventHelpers.purchase(customerType, ...purchaseAttributes(offer)));
  useEffect(() => {
    if (status === 'success') reportPurchase();
  }, [status]);

  // Clears the stored error first, so that it is not carried over to the operations tab.
  function openOperations() {
    dispatch(clearError());
    resetStackWithTab(ScreenNames.Operations);
  }

  // The retry routes carry only screen names, so the offer has to be in the store before the stack
  // is rebuilt.
  function retry() {
    dispatch(setSelectedPackage(offer));
    resetToStack(retryRoutes(offer));
  }

  const operations = { label: t('packages.operations'), onPress: openOperations };
  // After an error the given description stays. With the alert service in the offer, the retry is
  // the only button.
  if (status === 'error') {
    const mainButton = { label: t('packages.tryagain'), onPress: retry };
    return { description, mainButton, secondaryButton: hasAlertService ? undefined : operations };
  }

  // When the usage list yields no text, the given description takes its place.
  const uses = usageLines(packageUsageList) || description;
  if (hasAlertService) {
    // The only button of a page that holds Back must lead somewhere.
    const onPress = () => openAlertSettings('discoverStack', openOperations);
    // An empty first part is dropped, so the hint then stands alone instead of following a blank
    // line.
    return {
      description: [uses, ALERT_HINT].filter(Boolean).join('\n\n'),
      mainButton: { label: 'Finansal Bildirim Oluştur', onPress },
    };
  }
  // Offered beside the operations, but not to a commercial customer.
  const discover = { label: t('packages.discover.link'), onPress: () => resetStackWithTab(ScreenNames.Discover) };
  return { description: uses, mainButton: operations, secondaryButton: isCommercial ? undefined : discover };
}
