import { goBack } from '@/navigation/navigationService';
import type { SystemButton } from '@/platform/backButton/backHandlers';

export interface BackRule {
  /** Runs in place of going back. `goBack` in it, or in a sheet that it opens, leaves without asking again. */
  onBack?: () => unknown;
  /** Back does nothing, whatever the screen's other rules say. */
  isHeld?: boolean;
  /** Android's Back and the iOS swipe do nothing; the header's button and the browser's Back still work. */
  isPhoneBackOff?: boolean;
}

interface StandingRule extends BackRule {
  routeKey: string;
  /** Of several `onBack` on one screen, the highest runs. */
  rank: number;
  /** Asked at the press: a browser can go back several pages before the next drawing. */
  isShown: () => boolean;
}

let rules: StandingRule[] = [];
const listeners = new Set<() => void>();

function setRules(next: StandingRule[]) {
  rules = next;
  for (const listener of listeners) listener();
}

export function addBackRule(rule: StandingRule): () => void {
  setRules([...rules, rule].sort((a, b) => b.rank - a.rank));
  return () => setRules(rules.filter(other => other !== rule));
}

export function onBackRulesChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const stopsPhone = (rule: BackRule) => rule.isHeld || rule.isPhoneBackOff;

/** Puts a Back to the shown screen. False when it has no rule for it, and the caller is to go back as usual. */
export function followBackRule(source: SystemButton | 'screen'): boolean {
  const shown = rules.filter(rule => rule.isShown());
  if (shown.some(rule => (source === 'phone' ? stopsPhone(rule) : rule.isHeld))) return true;
  const onBack = shown.find(rule => rule.onBack)?.onBack;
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
  if (own.some(stopsPhone)) return 'off';
  return own.some(rule => rule.onBack) ? 'ruled' : 'free';
}
