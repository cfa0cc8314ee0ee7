import { type NavigationAction, useNavigation, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useEffect, useId, useSyncExternalStore } from 'react';

import { backSwipeOf, followBackRule, onBackRulesChange } from '@/components/screenHooks/backRules';

import { clearLeftovers } from './navigationService';
import { routes } from './routes';
import type { ScreenName } from './screenNames';

export function allowsBackSwipe(name: string) {
  const { noBackSwipe, presentation } = routes[name as ScreenName];
  return !noBackSwipe && presentation !== 'fullScreenModal';
}

/** The native stack reports a swipe as a pop that names its page and its stack. No move of ours names either. */
const isSwipeOn = (routeKey: string, { type, source, target }: NavigationAction) =>
  type === 'POP' && source === routeKey && target !== undefined;

/** Leads the iOS swipe on a page through the page's Back rule. */
export function useBackSwipe() {
  const navigation = useNavigation();
  const { key, name } = useRoute();
  const id = useId();
  const { setPreventRemove, notifyPreventRemove } = usePreventRemoveContext();
  const swipe = useSyncExternalStore(onBackRulesChange, () => backSwipeOf(key));

  useEffect(() => {
    if (swipe !== 'off') return undefined;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: allowsBackSwipe(name) });
  }, [swipe, navigation, name]);

  // iOS then keeps the page and only reports the swipe. `usePreventRemove` would stop our own moves as well.
  const isKept = swipe !== 'free';
  useEffect(() => {
    if (!isKept) return undefined;
    const keep = (isOn: boolean) => {
      setPreventRemove(id, key, isOn);
      notifyPreventRemove();
    };
    keep(true);
    return () => keep(false);
  }, [isKept, id, key, setPreventRemove, notifyPreventRemove]);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (!isSwipeOn(key, event.data.action)) return;
        if (followBackRule('swipe')) event.preventDefault();
        else clearLeftovers();
      }),
    [navigation, key],
  );
}
