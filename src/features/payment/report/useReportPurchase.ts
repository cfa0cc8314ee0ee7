/*
 * Carries a report's sale from the chosen payment to the result page. The summary passes its order
 * to handleReportPurchase, which gives usePayment three ways on: sell at once, or open one of two
 * bank screens with the order and its form. Both the direct way and the approved one end in
 * complete, which builds the request and sells it through useSale. A success gathers a receipt
 * from further fetches, a failure gets its texts from mapApiError, and either clears the purchase
 * before its result page opens.
 */
import { setReport } from '@/features/reports/creditScoreReportSection';
import { DEFAULT_VARIANT } from '@/features/reports/products';
import { navigate, replace, reset, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { isSuccess } from '@/services/api/envelope';
import { t } from '@/services/translations/i18n';
import { useAppStore } from '@/store/hooks';
import type { AppStore } from '@/store/store';

import { formatMaskedPhone } from '../masks';
import type { PaymentResultParams, ReportOrder } from '../paymentRoutes';
import type { ApprovedForm, PurchaseForOther } from '../paymentTypes';
import { mapApiError, type FailureTexts } from '../result/mapApiError';
import { errorResult, successResult } from '../result/paymentResults';
import { pastReportsOf } from '../result/resultConfigs';
import { clearPurchase, fetchBalance, fetchUsage, storeFullReport } from '../sale/afterSale';
import { purchaseService, type ReportPurchaseResponse } from '../sale/purchaseService';
import { usePayment } from '../sale/usePayment';
import { useSale } from '../sale/useSale';
import { buildReportPurchaseRequest } from './buildReportPurchaseRequest';
import { isChequeReport } from './isChequeReport';
import { payingPackage } from './orderParts';

/**
 * The part of the order that success and failure results share.
 */
const subjectOf = ({ screenVariant, purchaseForOther }: ReportOrder) => ({
  screenVariant,
  isThirdPartyPurchase: purchaseForOther?.isThirdPartyPurchase,
});

/**
 * A person's name comes from the member check and their phone as it was entered. A company's form
 * has no phone, so both come from the check, and a missing number is formatted as an empty string.
 */
const ownerOf = ({ type, formData, checkMemberResult: owner }: PurchaseForOther) =>
  type === 'personal'
    ? { maskedName: owner?.adSoyad, maskedPhone: formData.phoneNumber }
    : { maskedName: owner?.firmaUnvan, maskedPhone: formatMaskedPhone(String(owner?.cellPhone ?? '')) };

/**
 * A success status settles it. Without one, a reference number still hints that a report was made,
 * so the answer is 'unclear' and not false.
 */
function isSold(reply: ReportPurchaseResponse) {
  if (isSuccess(reply, 'status')) return true;
  return reply.reportDetail?.referenceNo ? 'unclear' : false;
}

/** The sale's reply need not say so, and the page that shows the report depends on it. */
const concernsPerson = ({ purchaseForOther, buyer }: ReportOrder) =>
  purchaseForOther ? purchaseForOther.type === 'personal' : buyer.memberType !== 'T';

async function receiptOf(store: AppStore, order: ReportOrder, { reportDetail }: ReportPurchaseResponse) {
  const { screenVariant, purchaseForOther, selectedPaymentMethod: method } = order;
  // Undefined unless the member pays from a package, even when the order still carries one, so no
  // usage is fetched for other methods.
  const usedPackage = payingPackage(order);
  const referenceNo = reportDetail?.referenceNo;
  const isCheque = isChequeReport(screenVariant);
  // The reply's fields are spread last, so its own individual flag wins over the derived one. This
  // is dispatched before storeFullReport starts, so it cannot overwrite what that stores.
  store.dispatch(setReport({ report: reportDetail && { individual: concernsPerson(order), ...reportDetail } }));

  // These run side by side, and the result page waits for the slowest. The third result is not
  // read here; it is awaited so that the page does not open before that step has ended.
  const [userBalance, remainingUsage] = await Promise.all([
    fetchBalance(store),
    usedPackage?.packageSaleId ? fetchUsage(store, usedPackage.packageSaleId) : undefined,
    referenceNo && !isCheque ? storeFullReport(store, referenceNo) : undefined,
  ]);

  return successResult(store, {
    ...subjectOf(order),
    paidBy: method.paymentOption,
    userBalance,
    remainingUsage,
    productRevenue: method.amount?.toString(),
    packageFinishDate: isCheque ? usedPackage?.endDate : undefined,
    riskReportRequestResult: purchaseForOther && { referenceNo, ...ownerOf(purchaseForOther) },
  });
}

/**
 * Where it shows whether a report was bought. One about somebody else waits there for their consent, or was made at once
 * if they had given it before.
 */
function placesOf({ screenVariant = DEFAULT_VARIANT, purchaseForOther }: Partial<ReportOrder>) {
  const pastReports = { label: t('operations.pastReports'), page: pastReportsOf(screenVariant) };
  const waiting = {
    label: t('settings.reportsharingapprovals.pendingapproval'),
    page: { name: ScreenNames.PendingApproval },
  };
  return purchaseForOther ? [pastReports, waiting] : [pastReports];
}

/**
 * Buys a report and opens the result page. The summary starts the purchase of its order, and the bank's screen completes
 * it; a link opens that screen without one.
 */
export function useReportPurchase(bought: Partial<ReportOrder> = {}) {
  const store = useAppStore();
  const pay = usePayment('report');
  // With no order, this comes down to the default variant's past reports alone.
  const places = placesOf(bought);
  const seenAt = places.map(({ label, page }) => ({
    label,
    onPress() {
      clearPurchase(store);
      // Whoever does not find it there goes back, and must not take it for not bought before they have seen the other.
      const others = places.map(place => place.page).filter(other => other !== page);
      // The pressed page goes last, after the others. They are told apart by identity, which works
      // because both sides come from the same places array.
      resetStackWithTab(ScreenNames.Operations, [...others, page]);
    },
  }));
  const sell = useSale(purchaseService.endpoints.creditScoreReport, isSold, seenAt);

  const failureOf = (order: ReportOrder, { title, description }: FailureTexts) =>
    errorResult(store, { ...subjectOf(order), errorMessage: title, errorDescription: description });

  function showOverTabs(params: PaymentResultParams) {
    clearPurchase(store);
    resetStackWithTab(ScreenNames.Operations, [{ name: ScreenNames.PaymentResult, params }]);
  }

  const complete = (order: ReportOrder, approval?: ApprovedForm, onNotSent?: () => void) =>
    sell(buildReportPurchaseRequest(order, approval), {
      // The receipt is awaited in full before the purchase is cleared and the screens are
      // replaced.
      onSuccess: async reply => showOverTabs(await receiptOf(store, order, reply)),
      onFailure({ reply }) {
        clearPurchase(store);
        reset(ScreenNames.PaymentResult, failureOf(order, mapApiError(reply, 'report')));
      },
      onNotSent,
    });

  // Only the direct way sells here. The bank screens receive the whole order along with the form,
  // because complete needs that order again once there is an approval. A method without an amount
  // counts as 0 for 3-D Secure.
  const handleReportPurchase = (order: ReportOrder, showRefusal: (description: string) => void) =>
    pay(order, {
      amounts: { threeD: order.selectedPaymentMethod.amount ?? 0, bkm: 0 },
      sellDirectly: () => complete(order),
      openThreeD: form => navigate(ScreenNames.ThreeDSecure, { order, form }),
      openBkm: form => navigate(ScreenNames.Bkm, { order, form }),
      showRefusal,
    });

  return {
    handleReportPurchase,
    complete,
    /** Nothing was sent to be sold, so the summary stays underneath. */
    failAtBank: (order: ReportOrder, texts: FailureTexts) =>
      replace(ScreenNames.PaymentResult, failureOf(order, texts)),
  };
}
