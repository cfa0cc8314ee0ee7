import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppDispatch } from '@/store/hooks';

import { setSelectedPackage } from './packagesSection';
import type { SaleablePackage } from './packageTypes';

/** Opens the page of a package on sale, which finds it in the store. */
export function useOpenPackage() {
  const dispatch = useAppDispatch();
  return (offer: SaleablePackage) => {
    dispatch(setSelectedPackage(offer));
    navigate(ScreenNames.IndividualPackageDetail);
  };
}
