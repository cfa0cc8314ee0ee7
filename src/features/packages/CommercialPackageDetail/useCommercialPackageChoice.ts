import { useEffect } from 'react';

import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { handleIsAuthNavigation, navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { readCatalogue } from '../packageReplies';
import { setSelectedCommercialPackage, setSelectedPackage, type PackageGroup } from '../packagesSection';
import { packagesService } from '../packagesService';
import type { SaleablePackage } from '../packageTypes';
import { usePackageEvents } from '../usePackageEvents';

export function useCommercialPackageChoice(group: PackageGroup | null) {
  const dispatch = useAppDispatch();
  const isGuest = useAppSelector(state => !state.auth.isAuthenticated);
  const pickedId = useAppSelector(state => state.packages.selectedCommercialPackage);
  const { reportPurchasePress } = usePackageEvents(group?.groupTitle || 'Paket');
  // A guest who logs in on the way brings the group along at a guest's prices.
  const own = useRead(packagesService.endpoints.getPackageInfo, isGuest ? SKIP : undefined, readCatalogue, {
    cached: true,
  });
  const packages = group?.packages.map(offer => own.value?.find(({ id }) => id === offer.id) ?? offer);
  const picked = packages?.find(({ id }) => id === pickedId);

  useEffect(() => () => void dispatch(setSelectedCommercialPackage(0)), [dispatch]);

  function buy() {
    if (isGuest) return handleIsAuthNavigation(ScreenNames.CommercialPackageDetail);
    if (!picked) return;
    dispatch(setSelectedPackage(picked));
    reportPurchasePress(picked);
    navigate(ScreenNames.PackagePurchase);
  }

  const pick = ({ id }: SaleablePackage) => dispatch(setSelectedCommercialPackage(id));
  return { isGuest, packages, picked, pick, buy };
}
