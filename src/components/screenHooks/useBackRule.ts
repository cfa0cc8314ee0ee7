import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { addBackRule, type BackRule } from './backRules';

let lastRank = 0;
/** Counted at the first drawing, where a host comes before its steps. Effects run the other way round. */
const nextRank = () => ++lastRank;

/**
 * Says what Back does while the calling screen is shown: the header's button, Android's, the browser's and the iOS
 * swipe. A screen and its parts may each give a rule: a hold outranks all, then the innermost `onBack` runs.
 */
export function useBackRule(rule: BackRule) {
  const {
    onBack,
    isArrowOnly,
    isHeld = false,
    isPhoneBackOff = false,
    allowAndroid,
    allowIOS,
    restoreOnCleanup,
  } = rule;
  const navigation = useNavigation();
  const routeKey = useRoute().key;
  const [rank] = useState(nextRank);
  const hasOnBack = Boolean(onBack);
  const runOnBack = useEffectEvent(() => onBack?.());

  useLayoutEffect(
    () =>
      addBackRule({
        routeKey,
        rank,
        isShown: () => navigation.isFocused(),
        onBack: hasOnBack ? () => runOnBack() : undefined,
        isArrowOnly,
        isHeld,
        isPhoneBackOff,
        allowAndroid,
        allowIOS,
        restoreOnCleanup,
      }),
    [
      navigation,
      routeKey,
      rank,
      hasOnBack,
      isArrowOnly,
      isHeld,
      isPhoneBackOff,
      allowAndroid,
      allowIOS,
      restoreOnCleanup,
    ],
  );
}
