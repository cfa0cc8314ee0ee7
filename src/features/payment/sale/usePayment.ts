import { useLookup } from '@/components/screenHooks/useLookup';
import { showToast } from '@/components/Toast/showToast';
import { isSuccess } from '@/services/api/envelope';

import { THREE_D_SECURE_ERROR_URL, THREE_D_SECURE_SUCCESS_URL } from '../bank/returnAddresses';
import { sanitizeFormContent } from '../bank/sanitizeFormContent';
import { PaymentOptionCode } from '../paymentCodes';
import { paymentService } from '../paymentService';
import type { GoodsKind, PaymentFormContent, PaymentSelection } from '../paymentTypes';
import { mapApiError } from '../result/mapApiError';
import { cardFields, installmentCount, needsThreeD, payingCard } from './cardFields';

interface Roads {
  /** What the bank is asked for, and what BKM Express is. */
  amounts: { threeD: number; bkm: number };
  sellDirectly: () => Promise<void>;
  openThreeD: (form: PaymentFormContent) => void;
  openBkm: (form: PaymentFormContent) => void;
  showRefusal: (description: string) => void;
}

/** Without a form there is no bank to wait for. */
const hasForm = (reply: PaymentFormContent) =>
  isSuccess(reply, 'errorCode') && sanitizeFormContent(reply.formContent) !== '';

/** The fork of every purchase: sold at once, or by way of a bank's pages, which then complete it. */
export function usePayment(kind: GoodsKind) {
  const threeDForm = useLookup(paymentService.endpoints.creditCard3DForm, hasForm);
  const bkmForm = useLookup(paymentService.endpoints.bkmExpressForm, hasForm);

  return (selection: PaymentSelection, { amounts, sellDirectly, openThreeD, openBkm, showRefusal }: Roads) => {
    const { paymentOption } = selection.selectedPaymentMethod;
    const card = payingCard(selection);

    const leadingTo = (open: Roads['openThreeD']) => ({
      onSuccess: (form: PaymentFormContent) => open({ ...form, formContent: sanitizeFormContent(form.formContent) }),
      onFailure: ({ reply, message }: { reply?: PaymentFormContent; message: string }) =>
        reply ? showRefusal(mapApiError(reply, kind).description) : showToast({ type: 'error', text1: message }),
    });

    if (card && needsThreeD(card, kind)) {
      const request = {
        satisTutar: amounts.threeD,
        ...cardFields(card),
        taksitSayisi: installmentCount(card),
        successUrl: THREE_D_SECURE_SUCCESS_URL,
        errorUrl: THREE_D_SECURE_ERROR_URL,
      };
      return threeDForm.send(request, leadingTo(openThreeD));
    }
    if (paymentOption === PaymentOptionCode.BKM) {
      return bkmForm.send({ satisTutar: amounts.bkm, taksitSayisi: 0, odemeSekli: paymentOption }, leadingTo(openBkm));
    }
    return sellDirectly();
  };
}
