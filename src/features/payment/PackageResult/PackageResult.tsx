/*
 * Shows how a package purchase ended, or the empty page when the route brings no offer.
 */
import type { ScreenProps } from '@/navigation/routeParams';

import { NothingToShow } from '../parts/NothingToShow';
import type { PackageResultParams } from '../paymentRoutes';
import { PurchaseOutcome } from '../result/PurchaseOutcome';
import { usePackageResult } from './usePackageResult';

export function PackageResult({ route }: ScreenProps<'PackageResult'>) {
  return route.params?.offer ? <PackageOutcome result={route.params} /> : <NothingToShow />;
}

/**
 * Kept apart from PackageResult because usePackageResult reads the offer at once and a hook can't
 * be called conditionally; this is mounted only when there is an offer.
 */
function PackageOutcome({ result }: { result: PackageResultParams }) {
  const { status, message, warningModalMessage } = result;
  const page = usePackageResult(result);
  return (
    <PurchaseOutcome
      testId="package_purchase"
      {...{ status, message }}
      warningMessage={warningModalMessage}
      {...page}
    />
  );
}
