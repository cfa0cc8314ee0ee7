/*
 * Declares guarded pages that are each imported on first opening. `noBackSwipe` does more than
 * stop the swipe: `useBackAndForward` then treats the page as a step, which Forward does not
 * reopen and whose parameters are dropped once it is left.
 */
import { guarded, noBackSwipe, type Routes } from './route';

export const VeltoraCreditScoreStack = {
  PurchaseForSomeoneElse: {
    guarded,
    noBackSwipe,
    load: async () =>
      (await import('@/features/payment/PurchaseForSomeoneElse/PurchaseForSomeoneElse')).PurchaseForSomeoneElse,
  },

  CreditScoreInformation: {
    guarded,
    noBackSwipe,
    linkParams: { screenVariant: ['veltoraCreditScore', 'riskReport'] },
    load: async () =>
      (await import('@/features/payment/CreditScoreInformation/CreditScoreInformation')).CreditScoreInformation,
  },

  CreditScorePaymentMethod: {
    guarded,
    noBackSwipe,
    linkParams: { screenVariant: ['veltoraCreditScore', 'riskReport'] },
    load: async () =>
      (await import('@/features/payment/CreditScorePaymentMethod/CreditScorePaymentMethod')).CreditScorePaymentMethod,
  },

  CreditScoreTutorial: {
    guarded,
    linkParams: { screenVariant: ['veltoraCreditScore'] },
    // Without `noBackSwipe`, this page keeps the swipe, and its parameters survive going back.
    load: async () =>
      (await import('@/features/creditScore/CreditScoreTutorial/CreditScoreTutorial')).CreditScoreTutorial,
  },
} satisfies Routes;
