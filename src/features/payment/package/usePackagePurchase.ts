import { setResetPackagePurchase } from '@/features/packages/packagesSection';
import { PACKAGE_TAB_INDEX } from '@/features/packages/packageTabs';
import type { PackagePurchaseResponse } from '@/features/packages/packageTypes';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isSuccess } from '@/services/api/envelope';
import { t } from '@/services/translations/i18n';
import { useAppStore } from '@/store/hooks';
import { setResetAgreementInfo } from '@/store/paymentActions';
import type { AppStore } from '@/store/store';

import type { PackageOrder, PackageResultParams } from '../paymentRoutes';
import type { ApprovedForm } from '../paymentTypes';
import { mapApiError, type FailureTexts } from '../result/mapApiError';
import { clearPurchase, fetchUsage } from '../sale/afterSale';
import { purchaseService } from '../sale/purchaseService';
import { usePayment } from '../sale/usePayment';
import { useSale } from '../sale/useSale';
import { buildPackagePurchaseRequest } from './buildPackagePurchaseRequest';

type Outcome = Omit<PackageResultParams, 'offer'>;

function isSold(reply: PackagePurchaseResponse) {
  if (!reply.paketSatisId) return false;
  return isSuccess(reply, 'errorCode') ? true : 'unclear';
}

async function successOf(store: AppStore, order: PackageOrder, saleId: number): Promise<Outcome> {
  const usage = await fetchUsage(store, saleId);
  return {
    status: 'success',
    message: t('packages.successfulpurchase'),
    description: '',
    packageUsageList: usage?.paketKullanimList,
    warningModalMessage: order.isAddressNew ? t('packages.savebillingaddress') : '',
  };
}

/**
 * Buys a package and opens the result page. The summary starts the purchase of its order, and the bank's screen completes
 * it; a link opens that screen without one.
 */
export function usePackagePurchase(bought?: PackageOrder) {
  const store = useAppStore();
  const pay = usePayment('package');
  const sell = useSale(purchaseService.endpoints.purchasePackage, isSold, {
    label: t('mypackages.title'),
    onPress() {
      endPurchase();
      // A person may buy either kind, and under the other one's tab the package would seem not to have been bought.
      const tabIndex = PACKAGE_TAB_INDEX[bought?.offer.paketGosterimYeri === 'Y' ? 'commercial' : 'individual'];
      resetStackWithTab(ScreenNames.Operations, [{ name: ScreenNames.MyPackages, params: { tabIndex } }]);
    },
  });

  function endPurchase() {
    clearPurchase(store);
    store.dispatch(setResetPackagePurchase());
  }

  /** The result takes the purchase's place: a filled summary underneath could sell again. */
  function showResult({ offer }: PackageOrder, outcome: Outcome) {
    endPurchase();
    resetStackWithTab(ScreenNames.Operations, [{ name: ScreenNames.PackageResult, params: { offer, ...outcome } }]);
  }

  const failAtBank = (order: PackageOrder, { title, description }: FailureTexts) =>
    showResult(order, { status: 'error', message: title, description });

  const showSold = async (order: PackageOrder, { paketSatisId }: PackagePurchaseResponse) =>
    showResult(order, await successOf(store, order, Number(paketSatisId)));

  const complete = (order: PackageOrder, approval: ApprovedForm, onNotSent: () => void) =>
    sell(buildPackagePurchaseRequest(order, approval), {
      onSuccess: reply => showSold(order, reply),
      onFailure: ({ reply, error }) => failAtBank(order, mapApiError(reply ?? error, 'package')),
      onNotSent,
    });

  /** A refusal leaves the member on the summary, from where they may confirm again. */
  const sellDirectly = (order: PackageOrder, showRefusal: (description: string) => void) =>
    sell(buildPackagePurchaseRequest(order), {
      onSuccess: reply => showSold(order, reply),
      onFailure({ reply, error }) {
        store.dispatch(setResetAgreementInfo());
        showRefusal(reply ? (reply.errorMessage ?? '') : mapApiError(error, 'package').description);
      },
    });

  function handlePackagePurchaseComplete(order: PackageOrder, showRefusal: (description: string) => void) {
    const price = Number(order.offer.paketFiyati);
    return pay(order, {
      amounts: { threeD: price, bkm: price },
      sellDirectly: () => sellDirectly(order, showRefusal),
      openThreeD: form => navigate(ScreenNames.CreditCard3DSecure, { order, form }),
      openBkm: form => navigate(ScreenNames.BkmExpress, { order, form }),
      showRefusal,
    });
  }

  return { handlePackagePurchaseComplete, complete, failAtBank };
}
