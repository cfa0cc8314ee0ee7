import type { RootState } from '@/store/sections';

import { ScreenNames } from './screenNames';

/** Where the application begins when no link says otherwise. */
export function firstRouteOf({ onboarding, secureSdk }: RootState) {
  if (!onboarding.notificationStepCompleted) return ScreenNames.NotificationRequest;
  if (!onboarding.completed) return ScreenNames.Onboarding;
  return secureSdk.deviceOwner?.ownerId ? ScreenNames.Login : ScreenNames.BottomNavigation;
}
