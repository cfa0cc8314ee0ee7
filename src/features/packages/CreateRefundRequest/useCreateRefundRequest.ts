/*
 * Sends the refund request and decides where the member goes next. A reply that counts as created
 * opens the success screen, whose buttons rebuild the stack; the write hook also gets a way to the
 * owned packages, where the outcome can be looked up.
 */
import { useWrite } from '@/components/screenHooks/useWrite';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isAccepted } from '@/services/api/envelope';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ownedPackageService, type RefundResponse } from '../ownedPackageService';

/**
 * Acceptance alone is not enough: a reply with a missing or empty refund number is not treated as
 * created.
 */
const isCreated = (reply: RefundResponse) => isAccepted(reply) && Boolean(reply.requestedRefundNo);

function showCreated() {
  navigate(ScreenNames.GenericSuccess, {
    title: 'mypackages.refundrequestcreated.explanation',
    description: 'mypackages.refundrequestcreated.explanation',
    iconName: 'roundedPackage',
    // The page underneath would create a second request.
    isFinal: true,
    primaryButton: {
      name: 'common.packages.title',
      // Resetting the stack, rather than navigating, drops the refund page, so going back can't
      // reach it.
      onPress: () => resetStackWithTab(ScreenNames.Dashboard, [{ name: ScreenNames.Packages }]),
    },
    secondaryButton: { name: 'common.profile.button', onPress: () => resetStackWithTab(ScreenNames.Profile) },
  });
}

export function useCreateRefundRequest() {
  const { t } = useAppTranslation();
  // Each request that arrives creates a refund.
  const refund = useWrite(ownedPackageService.endpoints.getPackagesRefund, isCreated, {
    seenAt: {
      label: t('mypackages.title'),
      onPress: () => resetStackWithTab(ScreenNames.Dashboard, [{ name: ScreenNames.MyPackages }]),
    },
  });

  return { confirm: () => refund.send(undefined, { onSuccess: showCreated }) };
}
