import { framed, type Routes } from './route';

export const PreAuthStack = {
  CaptchaComponent: {
    when: 'guest',
    presentation: 'transparentModal',
    linked: [{ name: 'Login' }],
    load: async () => (await import('@/features/auth/CaptchaComponent/CaptchaComponent')).CaptchaComponent,
  },

  Register: {
    framed,
    when: 'guest',
    load: async () => (await import('@/features/registration/Register/Register')).Register,
  },

  RegisterBusiness: {
    framed,
    load: async () => (await import('@/features/registration/RegisterBusiness/RegisterBusiness')).RegisterBusiness,
  },

  UserIdentityStep: {
    framed,
    when: 'guest',
    linkParams: { loginType: ['individual', 'commercial'] },
    load: async () => (await import('@/features/recovery/UserIdentityStep/UserIdentityStep')).UserIdentityStep,
  },

  ResetPassword: {
    framed,
    when: 'guest',
    linked: [{ name: 'UserIdentityStep' }],
    load: async () => (await import('@/features/recovery/ResetPassword/ResetPassword')).ResetPassword,
  },

  SecurityQuestionKnownStep: {
    framed,
    when: 'guest',
    load: async () =>
      (await import('@/features/recovery/SecurityQuestionKnownStep/SecurityQuestionKnownStep'))
        .SecurityQuestionKnownStep,
  },

  ForgotPasswordKrsStep: {
    framed,
    when: 'guest',
    load: async () =>
      (await import('@/features/recovery/ForgotPasswordKrsStep/ForgotPasswordKrsStep')).ForgotPasswordKrsStep,
  },
} satisfies Routes;
