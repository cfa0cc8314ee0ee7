import { setReport } from '@/features/reports/creditScoreReportSection';
import { PRODUCT_TYPE_MAP } from '@/features/reports/products';
import { useLazyGetReportRequestDetailQuery } from '@/features/reports/reportService';
import { reset, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isSuccess } from '@/services/api/envelope';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';
import { setResetAgreementInfo } from '@/store/paymentActions';

import { formatMaskedPhone } from '../masks';
import { PaymentOptionCode } from '../paymentCodes';
import type { ReportPurchaseParams } from '../paymentRoutes';
import { resetPayment, setSecureThreeDVerified } from '../paymentSection';
import { useUserBalanceMutation } from '../paymentService';
import type { CardRecord, KodDeger, PurchaseForOther } from '../paymentTypes';
import { mapApiError } from '../result/mapApiError';
import { usePayment } from '../usePayment';
import { buildReportPurchaseRequest, type ReportOrder } from './buildReportPurchaseRequest';
import { isBought, useCreditScoreReportMutation, type ReportPurchaseResponse } from './purchaseService';

/** `ended`: the result page is opening. `stayed`: nothing was bought yet, and the step may be confirmed again. */
type PurchaseOutcome = { kind: 'ended' } | { kind: 'stayed' } | { kind: 'cardRefused'; description: string };

const ownerOf = ({ type, formData, checkMemberResult: owner }: PurchaseForOther) =>
  type === 'personal'
    ? { maskedName: owner?.adSoyad, maskedPhone: formData.phoneNumber }
    : { maskedName: owner?.firmaUnvan, maskedPhone: formatMaskedPhone(String(owner?.cellPhone ?? '')) };

/**
 * Buys a report and opens the result page. The confirmation step starts a purchase; after 3-D Secure the bank's
 * screen completes it with an instance of its own, from what the payment section holds.
 */
export function useReportPurchase(params: ReportPurchaseParams) {
  const { screenVariant, purchaseForOther, selectedPaymentMethod: method } = params;
  const { selectedPackageForPayment: ownPackage, selectedCardForPayment: card } = params;
  const store = useAppStore();
  const payment = usePayment({ screenVariant, purchaseForOther });
  const [buy] = useCreditScoreReportMutation();
  const [fetchBalance] = useUserBalanceMutation();
  const [fetchReport] = useLazyGetReportRequestDetailQuery();

  const held = () => store.getState().payment;
  const needsThreeD = (cardData?: CardRecord) => held().isSecureThreeD || cardData?.use3DSecure;

  /** The report is paid for: whatever fails from here on only leaves something out of the success page. */
  async function showSuccess({ reportDetail }: ReportPurchaseResponse) {
    const referenceNo = reportDetail?.referenceNo;
    const saleId =
      held().selectedPaymentOption?.paymentOption === PaymentOptionCode.PACKAGE && ownPackage?.packageSaleId;
    store.dispatch(setReport({ report: reportDetail }));

    const [{ data: balance }, remainingUsage] = await Promise.all([
      fetchBalance(),
      saleId ? payment.getRemainingUsageInfo(saleId) : undefined,
    ]);
    const fullReport = referenceNo && (await fetchReport({ referenceNo })).data?.reportDetail;
    if (fullReport) store.dispatch(setReport({ report: fullReport }));

    const result = payment.handleSuccessResult({
      remainingUsage,
      userBalance: isSuccess(balance) ? balance : undefined,
      productRevenue: method?.amount?.toString(),
      riskReportRequestResult: purchaseForOther && { referenceNo, ...ownerOf(purchaseForOther) },
    });
    store.dispatch(setResetAgreementInfo());
    store.dispatch(clearError());
    resetStackWithTab(ScreenNames.Operations, [{ name: ScreenNames.PaymentResult, params: result }]);
  }

  function showFailure(failure?: unknown) {
    const { title, description } = mapApiError(failure);
    reset(ScreenNames.PaymentResult, payment.handleErrorResult({ errorMessage: title, errorDescription: description }));
    store.dispatch(resetPayment());
  }

  async function complete(paidBy: Omit<ReportOrder, 'screenVariant' | 'purchaseForOther' | 'buyer'>) {
    // A session that is being ended still has its token: the member would pay and never see the result.
    if (store.getState().session.forcedBy) return undefined;
    const buyer = held().userProfileInfo?.profileBean;
    if (!buyer) return showFailure();
    const { data } = await buy(buildReportPurchaseRequest({ screenVariant, purchaseForOther, buyer, ...paidBy }));
    return data && isBought(data) ? showSuccess(data) : showFailure(data);
  }

  async function handleReportPurchase(): Promise<PurchaseOutcome> {
    const paymentType = (card?.paymentOptionData ?? method)?.paymentOption ?? '';
    if (paymentType === PaymentOptionCode.CREDIT_CARD && card && needsThreeD(card)) {
      const form = await payment.handleCreditCard3DForm(card);
      const isRefused = form && !isSuccess(form, 'errorCode');
      return isRefused ? { kind: 'cardRefused', description: mapApiError(form).description } : { kind: 'stayed' };
    }

    const { packageCode } = (paymentType === PaymentOptionCode.PACKAGE && ownPackage) || method || {};
    await complete({ paymentType, packageCode, cardData: card });
    return { kind: 'ended' };
  }

  function handleReportPurchaseForThreeDAndBkm(kodDegerList: KodDeger[], cardData?: CardRecord) {
    const { selectedPaymentOption, threeDFormContent: form } = held();
    store.dispatch(setSecureThreeDVerified(true));
    return complete({
      paymentType: selectedPaymentOption?.paymentOption ?? '',
      packageCode: PRODUCT_TYPE_MAP[screenVariant].packageCode,
      cardData,
      bankApproval: form && needsThreeD(cardData) ? { transactionId: form.transactionId, kodDegerList } : undefined,
    });
  }

  return { handleReportPurchase, handleReportPurchaseForThreeDAndBkm };
}
