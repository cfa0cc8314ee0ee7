import { useNavigation, useRoute } from '@react-navigation/native';

import { addBackRule } from './backRules';
import { isPageShown } from './isPageShown';

/** Who waits longer than this may leave, and is told the ending when it comes. */
export const BACK_HOLD_LIMIT_MS = 10_000;

/** Gives a function that holds Back on the calling page, for a moment at most, and gives the one that lets go. */
export function useBackHold() {
  const navigation = useNavigation();
  const routeKey = useRoute().key;

  return () => {
    const removeRule = addBackRule({ routeKey, rank: 0, isHeld: true, isShown: () => isPageShown(navigation) });
    const limit = setTimeout(removeRule, BACK_HOLD_LIMIT_MS);
    return () => {
      clearTimeout(limit);
      removeRule();
    };
  };
}
