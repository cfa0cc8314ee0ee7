/*
 * Watches a logged-in member by two clocks: time since the last activity while the app is in
 * front, and time since it left the front. The first is checked every second, the second once, on
 * the return, as no check runs in the background. Both compare stored times with the present, and
 * a rest suspends both. An expiry only calls the function given to `initialize`; the session ends
 * here when `updateAuthState(false)` follows.
 */
import { config } from '@/config';
import { getAppState, onAppStateChange } from '@/platform/appState/appState';
import type { AppStateName } from '@/platform/appState/appStateTypes';

import { STORAGE_KEYS, storageService } from '../storageService';

const { LAST_ACTIVITY_AT, BACKGROUNDED_AT } = STORAGE_KEYS;
const SHORTEST_LIMIT_MS = 30_000;
const LONGEST_LIMIT_MS = 3_600_000;
const LONGEST_REST_MS = 600_000;
const CHECK_INTERVAL_MS = 1000;

type TimeKey = typeof LAST_ACTIVITY_AT | typeof BACKGROUNDED_AT;
export type TimeoutReason = 'idle-foreground' | 'idle-background';

/**
 * Seconds as text become milliseconds between the two bounds: "10" gives 30,000. A text that is no
 * number gives Infinity, a limit never reached.
 */
function limitFrom(seconds: string | undefined) {
  const limit = Number(seconds) * 1000;
  return Number.isNaN(limit) ? Infinity : Math.min(Math.max(limit, SHORTEST_LIMIT_MS), LONGEST_LIMIT_MS);
}

/** Ends the session of a member who has been idle, or away, for too long. */
export class SessionTimeoutService {
  private readonly idleLimit: number;
  private readonly backgroundLimit: number;
  /**
   * Kept beside the storage, so that a time survives when its stored item is removed. Zero means
   * that nothing is being timed.
   */
  private readonly times = { [LAST_ACTIVITY_AT]: 0, [BACKGROUNDED_AT]: 0 };
  private running?: { expire: (reason: TimeoutReason) => void; unsubscribe: () => void };
  private check?: ReturnType<typeof setInterval>;
  private rest?: { until: number };
  private isLoggedIn = false;
  private isInForeground = true;

  constructor(limits: { NO_ACTION_SECONDS?: string; BLACKOUT_SECONDS?: string }) {
    this.idleLimit = limitFrom(limits.NO_ACTION_SECONDS);
    this.backgroundLimit = limitFrom(limits.BLACKOUT_SECONDS);
  }

  initialize(expire: (reason: TimeoutReason) => void) {
    // A second call changes nothing until `cleanup` has run.
    if (this.running) return;
    this.running = { expire, unsubscribe: onAppStateChange(state => this.followAppState(state)) };
    this.isInForeground = getAppState() === 'active';
    this.writeTime(LAST_ACTIVITY_AT, Date.now());
    this.updateCheck();
  }

  cleanup() {
    this.running?.unsubscribe();
    this.running = undefined;
    this.updateCheck();
  }

  updateAuthState(isLoggedIn: boolean) {
    this.isLoggedIn = isLoggedIn;
    if (!isLoggedIn) this.rest = undefined;
    else if (this.running) this.writeTime(LAST_ACTIVITY_AT, Date.now());
    this.updateCheck();
  }

  markActivity(_source: 'touch' | 'navigation' | 'api') {
    if (this.isLoggedIn) this.writeTime(LAST_ACTIVITY_AT, Date.now());
  }

  /** In whole seconds. */
  getRemainingActivityTime() {
    return Math.ceil(Math.max(0, this.idleLimit - this.timeSince(LAST_ACTIVITY_AT)) / 1000);
  }

  /**
   * Lets both limits rest while the member is busy where we cannot see it, as on a bank's page. They apply again
   * after ten minutes, or start afresh when the returned function is called before that.
   */
  restLimits(): () => void {
    const rest = { until: Date.now() + LONGEST_REST_MS };
    this.rest = rest;
    return () => {
      // Does nothing once the rest has run out, a logout has dropped it or a newer one has
      // replaced it.
      if (this.rest !== rest || !this.isResting()) return;
      this.rest = undefined;
      // Restarts the clock that counts now: idle time in front, absence otherwise.
      if (this.isLoggedIn) this.writeTime(this.isInForeground ? LAST_ACTIVITY_AT : BACKGROUNDED_AT, Date.now());
    };
  }

  private followAppState(state: AppStateName) {
    const isInForeground = state === 'active';
    // "inactive" followed by "background" is one departure, and the first keeps its time.
    if (isInForeground === this.isInForeground) return;
    this.isInForeground = isInForeground;
    if (!isInForeground) this.writeTime(BACKGROUNDED_AT, Date.now());
    else if (this.isLoggedIn) this.welcomeBack();
    this.updateCheck();
  }

  private welcomeBack() {
    // Must be read before the time is reset in the next step.
    const wasAwayTooLong = this.hasReached(this.backgroundLimit, BACKGROUNDED_AT);
    this.writeTime(BACKGROUNDED_AT, 0);
    if (wasAwayTooLong) this.running?.expire('idle-background');
    else this.writeTime(LAST_ACTIVITY_AT, Date.now());
  }

  private updateCheck() {
    if (this.running && this.isLoggedIn && this.isInForeground) {
      // `??=` keeps a running interval, so repeated updates never start a second one.
      this.check ??= setInterval(() => {
        if (this.hasReached(this.idleLimit, LAST_ACTIVITY_AT)) this.running?.expire('idle-foreground');
      }, CHECK_INTERVAL_MS);
    } else {
      clearInterval(this.check);
      this.check = undefined;
    }
  }

  private isResting() {
    return this.rest !== undefined && Date.now() < this.rest.until;
  }

  private timeSince(key: TimeKey) {
    // A browser's tabs share the storage, but not the session: another tab's later time must not prolong this one.
    const time = Math.min(this.times[key], Number(storageService.getStringItem(key)) || Infinity);
    return time === 0 ? 0 : Date.now() - time;
  }

  private hasReached(limit: number, key: TimeKey) {
    return this.timeSince(key) >= limit && !this.isResting();
  }

  private writeTime(key: TimeKey, time: number) {
    this.times[key] = time;
    storageService.setItem(key, String(time));
  }
}

export const sessionTimeoutService = new SessionTimeoutService(config);
