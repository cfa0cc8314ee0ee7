import { framed, noBackSwipe, type Routes } from './route';

export const PaymentStack = {
  ThreeDSecure: {
    framed,
    noBackSwipe,
    load: async () => (await import('@/features/payment/ThreeDSecure/ThreeDSecure')).ThreeDSecure,
  },

  Bkm: { framed, noBackSwipe, load: async () => (await import('@/features/payment/Bkm/Bkm')).Bkm },

  PaymentResult: {
    framed,
    noBackSwipe,
    load: async () => (await import('@/features/payment/PaymentResult/PaymentResult')).PaymentResult,
  },
} satisfies Routes;
