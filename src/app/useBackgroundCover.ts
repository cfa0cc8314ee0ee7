import { useEffect, useState } from 'react';

import { onPresenceChange } from '@/platform/appState/appState';
import { updateAppState } from '@/store/appConfigsSection';
import { setIsNotificationPrompt } from '@/store/firebaseSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

const STATE_AFTER = {
  blur: 'background',
  focus: 'active',
  active: 'active',
  inactive: 'inactive',
  background: 'background',
} as const;

/** Follows the application out of sight and back: records its state, and says whether its screens must be hidden. */
export function useBackgroundCover() {
  const store = useAppStore();
  const [isAway, setIsAway] = useState(false);
  // Whoever picks up the phone after too long a time must not see the member's screen while the logout runs.
  const isLoggingOut = useAppSelector(state => state.session.forcedBy === 'idle-background');

  useEffect(
    () =>
      onPresenceChange(event => {
        const { firebase, secureSdk } = store.getState();
        if (event === 'focus' && secureSdk.buttonAction === 'force_stop') return;

        const state = STATE_AFTER[event];
        setIsAway(state === 'inactive' ? !firebase.isNotificationPrompt : state === 'background');
        if (state === 'inactive') store.dispatch(setIsNotificationPrompt(false));
        store.dispatch(updateAppState(state));
      }),
    [store],
  );

  return { isCovered: isAway || isLoggingOut, setIsAppInBackground: setIsAway };
}
