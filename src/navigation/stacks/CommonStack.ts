import { framed, noBackSwipe, type Routes } from './route';

export const CommonStack = {
  UpdatePhoneNumberFormStep: {
    framed,
    load: async () =>
      (await import('@/features/recovery/UpdatePhoneNumberFormStep/UpdatePhoneNumberFormStep'))
        .UpdatePhoneNumberFormStep,
  },

  UpdatePhoneNumberHelpCenterFormStep: {
    framed,
    load: async () =>
      (await import('@/features/recovery/UpdatePhoneNumberHelpCenterFormStep/UpdatePhoneNumberHelpCenterFormStep'))
        .UpdatePhoneNumberHelpCenterFormStep,
  },

  UpdatePhoneNumberCardStep: {
    framed,
    load: async () =>
      (await import('@/features/recovery/UpdatePhoneNumberCardStep/UpdatePhoneNumberCardStep'))
        .UpdatePhoneNumberCardStep,
  },

  GenericSuccess: {
    presentation: 'fullScreenModal',
    // Without its texts it would be a tick for nothing.
    linked: [{ name: 'Dashboard' }],
    load: async () => (await import('@/components/GenericSuccess/GenericSuccess')).GenericSuccess,
  },

  Otp: {
    framed,
    noBackSwipe,
    // No code has been sent, and none must be because of a link.
    linked: [{ name: 'Login' }],
    load: async () => (await import('@/features/auth/Otp/Otp')).Otp,
  },

  Login: {
    framed,
    linkParams: { initialTab: 'anyText' },
    load: async () => (await import('@/features/auth/Login/Login')).Login,
  },

  CommercialSolution: {
    framed,
    load: async () => (await import('@/features/operations/CommercialSolution/CommercialSolution')).CommercialSolution,
  },
} satisfies Routes;
