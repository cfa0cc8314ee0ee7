/*
 * Supplies the detail page with the selected offer, its two sheets and the purchase handlers. A
 * press on buy passes through a fixed series of gates: an offer, a signed-in member, an offer that
 * is not withheld, and last a server lookup whose reply either opens the warning or leads to the
 * purchase page. From the warning, buyDespiteWarning finishes the same path.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { useLookup } from '@/components/screenHooks/useLookup';
import { showToast } from '@/components/Toast/showToast';
import { handleIsAuthNavigation, navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isAccepted } from '@/services/api/envelope';
import { useAppSelector } from '@/store/hooks';

import { useSelectedOffer } from '../catalogue/useSelectedOffer';
import { packagesService } from '../packagesService';
import { usePackageEvents } from '../usePackageEvents';
import { holdsAdvisor } from './packageDetailRules';

const { krsQueryInfo } = packagesService.endpoints;

const openPurchase = () => navigate(ScreenNames.PackagePurchase);

export function useIndividualPackageDetail() {
  const { offer, unread, isWithheld } = useSelectedOffer({ refresh: true });
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const { reportPurchasePress } = usePackageEvents(offer?.paketAdi || 'Paket');
  const creditHistory = useLookup(krsQueryInfo, isAccepted);
  const warningSheet = useSheet();
  const ownershipSheet = useSheet();

  async function buy() {
    if (!offer) return;
    reportPurchasePress(offer);
    // The press has been reported by now, so presses by guests and on withheld offers are counted
    // too.
    if (!isAuthenticated) return handleIsAuthNavigation(ScreenNames.IndividualPackageDetail);
    if (isWithheld) return ownershipSheet.open();
    await creditHistory.send(
      { packageCode: offer.paketKodu },
      {
        // The warning needs both the reply's flag and an advisor product in the offer; if either
        // is missing, the purchase page opens directly.
        onSuccess: reply => (reply.consultingExists && holdsAdvisor(offer) ? warningSheet.open() : openPurchase()),
        onFailure: ({ message }) => showToast({ type: 'error', text1: message }),
      },
    );
  }

  function buyDespiteWarning() {
    // Going on from the warning is reported as a press of its own, in addition to the one buy
    // sent.
    if (offer) reportPurchasePress(offer);
    warningSheet.closeThen(openPurchase);
  }

  return { offer, unread, warningSheet, ownershipSheet, buy, buyDespiteWarning };
}
