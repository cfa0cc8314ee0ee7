import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { showToast } from '@/components/Toast/showToast';
import { PRODUCT_TYPE_MAP } from '@/features/reports/products';
import { log } from '@/platform/log/log';
import { GENERIC_ERROR_TEXT } from '@/services/api/apiError';
import { dayjs } from '@/services/calendar';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppStore } from '@/store/hooks';

import { creditScoreInformationSchema, type AgreementBoxes } from '../agreements';
import { useAgreementApproval } from '../parts/useAgreementApproval';
import { PaymentOptionCode } from '../paymentCodes';
import type { ReportPurchaseParams } from '../paymentRoutes';
import { useUserProfileInfoMutation } from '../paymentService';
import { useReportPurchase } from '../report/useReportPurchase';
import { creditScoreInformationFields } from './creditScoreInformationFields';
import { purchaseSummary } from './purchaseSummary';
import { useApprovalEvents } from './useApprovalEvents';

/** A connection that breaks after the payment must not keep the member from learning of it. */
const fetchResultPage = () => void import('../PaymentResult/PaymentResult').catch(() => {});

export function useCreditScoreInformation(params: ReportPurchaseParams) {
  const { t } = useAppTranslation();
  const store = useAppStore();
  const product = PRODUCT_TYPE_MAP[params.screenVariant];
  const needsAgreements = params.selectedPaymentMethod?.paymentOption !== PaymentOptionCode.PACKAGE;
  const [getProfile, profile] = useUserProfileInfoMutation();
  const { handleReportPurchase } = useReportPurchase(params);
  const [today] = useState(() => dayjs().format('DD.MM.YYYY'));
  const summaryList = useRef<ScrollView>(null);
  const refusalSheet = useSheet<string>();
  // The loading overlay stops fingers but not keys, and drops between one request and the next.
  const isBuying = useRef(false);
  const [isHeld, setHeld] = useState(false);

  const methods = useFormHandler<AgreementBoxes>({
    validationSchema: creditScoreInformationSchema(needsAgreements),
    defaultValues: { infoFormAgreement: false, serviceAgreement: false },
  });
  const { areAllApproved, agreementSheet } = useAgreementApproval({
    methods,
    packageCode: params.selectedPaymentMethod?.packageCode || product.packageCode,
    onApproval: useApprovalEvents(product.name),
  });

  useEffect(() => void getProfile(), [getProfile]);
  useEffect(fetchResultPage, []);
  // A member who left in the middle of a purchase could start a second one from the step before.
  useBackRule({ isHeld });

  /** True when the purchase has ended, one way or the other. */
  async function buy() {
    // A box is ticked from the moment its text is asked for.
    if (needsAgreements && !areAllApproved()) return false;
    if (!profile.data?.profileBean) await getProfile();
    if (!store.getState().payment.userProfileInfo) {
      showToast({ type: 'error', text1: GENERIC_ERROR_TEXT });
      return false;
    }

    const outcome = await handleReportPurchase();
    if (outcome.kind === 'cardRefused') refusalSheet.open(outcome.description);
    // The step has no banner: a bank form that failed to come would look like a press that did nothing.
    const { message } = store.getState().error;
    if (outcome.kind === 'stayed' && message) showToast({ type: 'error', text1: message });
    return outcome.kind === 'ended';
  }

  const confirm = () =>
    methods.handleSubmit(
      async () => {
        if (isBuying.current) return;
        isBuying.current = true;
        setHeld(true);
        isBuying.current = await buy().catch(() => {
          log.error('The purchase broke off.');
          return false;
        });
        setHeld(isBuying.current);
      },
      () => summaryList.current?.scrollToEnd({ animated: true }),
    )();

  const isSummaryReady = profile.isSuccess || profile.isError;
  return {
    methods,
    fields: isSummaryReady ? creditScoreInformationFields(purchaseSummary(params, profile.data, t), today) : undefined,
    summaryList,
    agreementSheet,
    refusalSheet,
    confirm,
  };
}
