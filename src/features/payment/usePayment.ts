import type { ScreenVariant } from '@/features/reports/products';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { log } from '@/platform/log/log';
import { isApiError } from '@/services/api/apiError';
import { isSuccess } from '@/services/api/envelope';
import { withoutBlanks } from '@/services/format';
import { useAppStore } from '@/store/hooks';

import { THREE_D_SECURE_ERROR_URL, THREE_D_SECURE_SUCCESS_URL } from './bank/returnAddresses';
import {
  useBkmExpressFormMutation,
  useCreditCard3DFormMutation,
  useLazyRemainingUsageInfoQuery,
} from './paymentService';
import type { CardRecord, PurchaseForOther } from './paymentTypes';
import { errorResult, successResult, type Failure, type Success } from './result/paymentResults';

interface PaymentSubject {
  screenVariant: ScreenVariant;
  purchaseForOther?: PurchaseForOther;
}

/** The status alone: the body of a failed reply may repeat the card it was sent. */
const logFailure = (form: string, failure: unknown) =>
  log.error(`The ${form} form could not be fetched:`, isApiError(failure) ? failure.status : 'unknown');

/** The ways to the bank's pages, and the parameters of the page on which a report purchase ends. */
export function usePayment({ screenVariant, purchaseForOther }: PaymentSubject) {
  const store = useAppStore();
  const [fetchThreeDForm] = useCreditCard3DFormMutation();
  const [fetchBkmForm] = useBkmExpressFormMutation();
  const [fetchUsage] = useLazyRemainingUsageInfoQuery();
  const subject = { screenVariant, isThirdPartyPurchase: purchaseForOther?.isThirdPartyPurchase };

  /** Opens the bank's page. Gives the reply, which may be a refusal, or nothing when none came. */
  async function handleCreditCard3DForm(cardData: CardRecord) {
    const request = fetchThreeDForm({
      satisTutar: cardData.paymentOptionData.amount ?? 0,
      kartNo: withoutBlanks(cardData.cardNumber),
      cvv: cardData.cvv,
      sonKullanimTarihi: cardData.expiredDate.replace('/', ''),
      taksitSayisi: Number(cardData.installment) || 0,
      successUrl: THREE_D_SECURE_SUCCESS_URL,
      errorUrl: THREE_D_SECURE_ERROR_URL,
    });
    const { data, error } = await request;
    // The reply, a bank's form or an error, may repeat the card, and would stay in the store with its request.
    request.reset();
    if (error) logFailure('3-D Secure', error);
    if (isSuccess(data, 'errorCode')) {
      navigate(ScreenNames.ThreeDSecure, { screenVariant, cardData, purchaseForOther });
    }
    return data;
  }

  async function handleBkmExpressForm(odemeSekli = '') {
    const { data, error } = await fetchBkmForm({ satisTutar: 0, taksitSayisi: 0, odemeSekli });
    if (error) logFailure('BKM Express', error);
    if (isSuccess(data, 'errorCode')) navigate(ScreenNames.Bkm);
  }

  const getRemainingUsageInfo = (packageSaleId: number | string) =>
    fetchUsage({ paketSatisId: Number(packageSaleId) })
      .unwrap()
      .catch(() => undefined);

  return {
    handleCreditCard3DForm,
    handleBkmExpressForm,
    getRemainingUsageInfo,
    handleSuccessResult: (success: Success) => successResult(store, { ...subject, ...success }),
    handleErrorResult: (failure: Failure) => errorResult(store, { ...subject, ...failure }),
  };
}
