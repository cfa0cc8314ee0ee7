import { framed, noBackSwipe, type Routes } from './route';

/** When every open route has vanished, as the pre-login ones do, the first of these that exists takes over. */
export const FirstRoutes = {
  NotificationRequest: {
    framed,
    when: 'notificationStepDue',
    load: async () =>
      (await import('@/features/onboarding/NotificationRequest/NotificationRequest')).NotificationRequest,
  },

  Onboarding: {
    framed,
    when: 'onboardingDue',
    load: async () => (await import('@/features/onboarding/Onboarding/Onboarding')).Onboarding,
  },

  BottomNavigation: { noBackSwipe },
} satisfies Routes;
