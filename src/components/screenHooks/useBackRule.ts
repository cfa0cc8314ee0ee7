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
export function useBackRule({ onBack, ...settings }: BackRule) {
  const navigation = useNavigation();
  const routeKey = useRoute().key;
  const [rank] = useState(nextRank);
  const hasOnBack = Boolean(onBack);
  const runOnBack = useEffectEvent(() => onBack?.());
  // Each drawing brings a new object: only what it says makes a new rule.
  const content = JSON.stringify(settings);

  useLayoutEffect(
    () =>
      addBackRule({
        ...(JSON.parse(content) as typeof settings),
        routeKey,
        rank,
        isShown: () => navigation.isFocused(),
        onBack: hasOnBack ? () => runOnBack() : undefined,
      }),
    [navigation, routeKey, rank, hasOnBack, content],
  );
}
