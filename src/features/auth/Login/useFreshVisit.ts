import { useFocus } from '@/components/screenHooks/useFocus';
import { useAppStore } from '@/store/hooks';

/** Runs whenever the login screen comes into view, except on the return from the puzzle, which is the same visit. */
export function useFreshVisit(onVisit: () => void) {
  const store = useAppStore();
  useFocus(() => {
    if (!store.getState().auth.captchaBusinessLogicIsActive) onVisit();
  });
}
