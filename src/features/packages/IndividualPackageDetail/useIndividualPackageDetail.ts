import { useSheet } from '@/components/BottomSheet/useSheet';
import { useLookup } from '@/components/screenHooks/useLookup';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { showToast } from '@/components/Toast/showToast';
import { handleIsAuthNavigation, navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isAccepted } from '@/services/api/envelope';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { readCatalogue } from '../packageReplies';
import { setSelectedPackage } from '../packagesSection';
import { packagesService } from '../packagesService';
import { usePackageEvents } from '../usePackageEvents';
import { holdsAdvisor, isWithheld, onOwnTerms } from './packageDetailRules';

const { getPackageInfo, krsQueryInfo } = packagesService.endpoints;

const openPurchase = () => navigate(ScreenNames.PackagePurchase);

export function useIndividualPackageDetail() {
  const dispatch = useAppDispatch();
  const offer = useAppSelector(state => state.packages.selectedPackage);
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const { reportPurchasePress } = usePackageEvents(offer?.paketAdi || 'Paket');
  const creditHistory = useLookup(krsQueryInfo, isAccepted);
  const warningSheet = useSheet();
  const ownershipSheet = useSheet();

  // The package may have been chosen from the guests' catalogue, whose terms need not be the member's.
  const ownList = useRead(getPackageInfo, isAuthenticated && offer ? undefined : SKIP, readCatalogue, {
    onReady(list) {
      const own = offer && onOwnTerms(offer, list);
      if (own) dispatch(setSelectedPackage(own));
    },
  });

  async function buy() {
    if (!offer) return;
    reportPurchasePress(offer);
    if (!isAuthenticated) return handleIsAuthNavigation(ScreenNames.IndividualPackageDetail);
    if (isWithheld(offer, ownList.value)) return ownershipSheet.open();
    await creditHistory.send(
      { packageCode: offer.paketKodu },
      {
        onSuccess: reply => (reply.consultingExists && holdsAdvisor(offer) ? warningSheet.open() : openPurchase()),
        onFailure: ({ message }) => showToast({ type: 'error', text1: message }),
      },
    );
  }

  function buyDespiteWarning() {
    if (offer) reportPurchasePress(offer);
    warningSheet.closeThen(openPurchase);
  }

  return { offer, warningSheet, ownershipSheet, buy, buyDespiteWarning };
}
