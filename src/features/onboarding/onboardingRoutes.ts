/**
 * Declares both onboarding screens as routes that take no parameters.
 */
declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    NotificationRequest: undefined;
    Onboarding: undefined;
  }
}
