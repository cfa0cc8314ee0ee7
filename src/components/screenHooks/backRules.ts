import { goBack } from '@/navigation/navigationService';
import type { SystemButton } from '@/platform/backButton/backHandlers';

export interface BackRule {
  /** Runs in place of going back. `goBack` in it, or in a sheet that it opens, leaves without asking again. */
  onBack?: () => unknown;
  /** `onBack` is for the back arrow on the screen; the system's own Back just goes back. */
  isArrowOnly?: boolean;
  /** Back does nothing, whatever the screen's other rules say. */
  isHeld?: boolean;
  /** Android's Back and the iOS swipe do nothing; the header's button and the browser's Back still work. */
  isPhoneBackOff?: boolean;
  /** Takes Android's Back out of `isPhoneBackOff`. */
  allowAndroid?: boolean;
  /** Takes the swipe out of `isPhoneBackOff`. */
  allowIOS?: boolean;
  /** False keeps the swipe off for as long as the page lives, once `isPhoneBackOff` has switched it off. */
  restoreOnCleanup?: boolean;
}

interface StandingRule extends BackRule {
  routeKey: string;
  /** Of several `onBack` on one screen, the highest runs. */
  rank: number;
  /** Asked at the press: a browser can go back several pages before the next drawing. */
  isShown: () => boolean;
}

let rules: StandingRule[] = [];
const swipeLeftOff = new Set<string>();
const listeners = new Set<() => void>();

const turnsKeyOff = (rule: BackRule) => rule.isPhoneBackOff && !rule.allowAndroid;
const turnsSwipeOff = (rule: BackRule) => rule.isPhoneBackOff && !rule.allowIOS;

function setRules(next: StandingRule[]) {
  rules = next;
  for (const listener of listeners) listener();
}

export function addBackRule(rule: StandingRule): () => void {
  setRules([...rules, rule].sort((a, b) => b.rank - a.rank));
  return () => {
    if (turnsSwipeOff(rule) && rule.restoreOnCleanup === false) swipeLeftOff.add(rule.routeKey);
    else if (turnsSwipeOff(rule)) swipeLeftOff.delete(rule.routeKey);
    setRules(rules.filter(other => other !== rule));
  };
}

export function onBackRulesChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Puts a Back to the shown screen. False when it has no rule for it, and the caller is to go back as usual. */
export function followBackRule(source: SystemButton | 'swipe' | 'screen'): boolean {
  const shown = rules.filter(rule => rule.isShown());
  const isOff = (rule: BackRule) =>
    (source === 'phone' && turnsKeyOff(rule)) || (source === 'swipe' && turnsSwipeOff(rule));
  if (shown.some(rule => rule.isHeld || isOff(rule))) return true;
  const onBack = shown.find(rule => rule.onBack && (source === 'screen' || !rule.isArrowOnly))?.onBack;
  onBack?.();
  return Boolean(onBack);
}

/** What a back arrow on the screen does. */
export function pressBack() {
  if (!followBackRule('screen')) goBack();
}

/** iOS has to know before the finger moves. */
export function backSwipeOf(routeKey: string): 'free' | 'ruled' | 'off' {
  const own = rules.filter(rule => rule.routeKey === routeKey);
  if (swipeLeftOff.has(routeKey) || own.some(rule => rule.isHeld || turnsSwipeOff(rule))) return 'off';
  return own.some(rule => rule.onBack && !rule.isArrowOnly) ? 'ruled' : 'free';
}
