/*
 * Holds the choice of one commercial package as an id in the store and looks the package itself up
 * in the list. Buying sends a guest to authentication, and a member with a pick on to the purchase
 * screen.
 */
import { useEffect } from 'react';

import { handleIsAuthNavigation, navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { setSelectedCommercialPackage, setSelectedPackage } from '../packagesSection';
import type { SaleablePackage } from '../packageTypes';
import { usePackageEvents } from '../usePackageEvents';

export function useCommercialPackageChoice(title: string | undefined, packages: SaleablePackage[] | undefined) {
  const dispatch = useAppDispatch();
  const isGuest = useAppSelector(state => !state.auth.isAuthenticated);
  const pickedId = useAppSelector(state => state.packages.selectedCommercialPackage);
  const { reportPurchasePress } = usePackageEvents(title || 'Paket');
  const picked = packages?.find(({ id }) => id === pickedId);

  // Runs only on unmount, so a pick doesn't outlive the screen. The void keeps the cleanup from
  // returning the dispatched action.
  useEffect(() => () => void dispatch(setSelectedCommercialPackage(0)), [dispatch]);

  function buy() {
    if (isGuest) return handleIsAuthNavigation(ScreenNames.CommercialPackageDetail);
    if (!picked) return;
    // The package is stored before navigating, so that it is already selected when the purchase
    // screen opens.
    dispatch(setSelectedPackage(picked));
    reportPurchasePress(picked);
    navigate(ScreenNames.PackagePurchase);
  }

  const pick = ({ id }: SaleablePackage) => dispatch(setSelectedCommercialPackage(id));
  return { isGuest, picked, pick, buy };
}
