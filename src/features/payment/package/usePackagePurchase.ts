import { setResetPackagePurchase } from '@/features/packages/packagesSection';
import { packagesService } from '@/features/packages/packagesService';
import type { PackagePurchaseResponse } from '@/features/packages/packageTypes';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isSuccess } from '@/services/api/envelope';
import { t } from '@/services/translations/i18n';
import { useAppStore } from '@/store/hooks';
import { setResetAgreementInfo } from '@/store/paymentActions';
import type { AppStore } from '@/store/store';

import type { PackageOrder, PackageResultParams } from '../paymentRoutes';
import { paymentService } from '../paymentService';
import type { ApprovedForm } from '../paymentTypes';
import { mapApiError, UNKNOWN_OUTCOME, type FailureTexts } from '../result/mapApiError';
import { clearPurchase, fetchBalance, fetchUsage } from '../sale/afterSale';
import { purchaseService } from '../sale/purchaseService';
import { usePayment } from '../sale/usePayment';
import { useSale } from '../sale/useSale';
import { buildPackagePurchaseRequest } from './buildPackagePurchaseRequest';

type Outcome = Omit<PackageResultParams, 'offer'>;

const isSold = (reply: PackagePurchaseResponse) => isSuccess(reply, 'errorCode') && Boolean(reply.paketSatisId);

/** Asks again for what the sale has changed. */
function refresh(store: AppStore, { offer }: PackageOrder, isDirect: boolean) {
  const options = paymentService.endpoints.paymentOptions.initiate(
    { packageCode: String(offer.paketKodu) },
    { track: false },
  );
  const catalogue = packagesService.endpoints.getPackageInfo.initiate(undefined, {
    forceRefetch: true,
    subscribe: false,
  });
  return Promise.all([isDirect ? store.dispatch(options) : undefined, fetchBalance(store), store.dispatch(catalogue)]);
}

async function successOf(store: AppStore, order: PackageOrder, saleId: number, isDirect: boolean): Promise<Outcome> {
  const usage = await fetchUsage(store, saleId);
  await refresh(store, order, isDirect);
  return {
    status: 'success',
    message: t('packages.successfulpurchase'),
    description: '',
    packageUsageList: usage?.paketKullanimList,
    warningModalMessage: order.isAddressNew ? t('packages.savebillingaddress') : '',
  };
}

/** Buys a package and opens the result page. The summary starts a purchase; the bank's screen completes one. */
export function usePackagePurchase() {
  const store = useAppStore();
  const pay = usePayment('package');
  const sell = useSale(purchaseService.endpoints.purchasePackage, isSold);

  /** The result takes the purchase's place: a filled summary underneath could sell again. */
  function showResult({ offer }: PackageOrder, outcome: Outcome) {
    clearPurchase(store);
    store.dispatch(setResetPackagePurchase());
    resetStackWithTab(ScreenNames.Operations, [{ name: ScreenNames.PackageResult, params: { offer, ...outcome } }]);
  }

  const failAtBank = (order: PackageOrder, { title, description }: FailureTexts) =>
    showResult(order, { status: 'error', message: title, description });

  const endingsOf = (order: PackageOrder, isDirect: boolean) => ({
    onSold: async ({ paketSatisId }: PackagePurchaseResponse) =>
      showResult(order, await successOf(store, order, Number(paketSatisId), isDirect)),
    onUnknown: () => showResult(order, { status: 'unknown', ...UNKNOWN_OUTCOME }),
  });

  const complete = (order: PackageOrder, approval: ApprovedForm) =>
    sell(buildPackagePurchaseRequest(order, approval), {
      ...endingsOf(order, false),
      onRefused: ({ reply, error }) => failAtBank(order, mapApiError(reply ?? error, 'package')),
    });

  /** A refusal leaves the member on the summary, from where they may confirm again. */
  const sellDirectly = (order: PackageOrder, showRefusal: (description: string) => void) =>
    sell(buildPackagePurchaseRequest(order), {
      ...endingsOf(order, true),
      onRefused({ reply, error }) {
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
