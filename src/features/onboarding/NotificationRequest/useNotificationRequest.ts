/*
 * Runs the notification permission step. Both handlers report their own analytics event and then
 * share one path: ask for the permission, fetch a token if it was granted, store it, mark the step
 * complete and move on. Where the visitor goes next depends on the onboarding flags held in the
 * store.
 */
import { navigate, replace, resetToTabs } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { log } from '@/platform/log/log';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { pushService } from '@/services/pushService';
import { setIsNotificationPrompt, setPushToken } from '@/store/firebaseSection';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { completeNotification } from '@/store/onboardingSection';

export function useNotificationRequest() {
  const dispatch = useAppDispatch();
  const onboarding = useAppSelector(state => state.onboarding);
  // The onboarding value above belongs to the render that made the handler; after a wait, only the
  // store itself tells what has changed since.
  const store = useAppStore();

  function goOn() {
    if (!onboarding.completed) replace(ScreenNames.Onboarding);
    else if (onboarding.guestDashboardStepCompleted) navigate(ScreenNames.BottomNavigation);
    else resetToTabs();
  }

  /** Both buttons ask. When the push service gives no answer at all, the screen stays for another press. */
  async function askPermission() {
    dispatch(setIsNotificationPrompt(true));
    const isGranted = await pushService
      .requestNotificationPermission()
      .catch(error => log.error('The notification permission could not be asked for:', error));
    // A refusal arrives as false and still completes the step with a null token. Only undefined,
    // left by the caught failure, stops here.
    if (isGranted === undefined) return;

    const token = isGranted ? await pushService.getFCMToken() : null;
    if (token) dispatch(setPushToken(token));
    // The other button may have been pressed while this one waited for the token.
    if (store.getState().onboarding.notificationStepCompleted) return;
    dispatch(completeNotification());
    goOn();
  }

  return {
    allow() {
      EventHelpers.onboardingPushPageAllow();
      return askPermission();
    },
    remindLater() {
      EventHelpers.onboardingPushPageLater();
      return askPermission();
    },
  };
}
