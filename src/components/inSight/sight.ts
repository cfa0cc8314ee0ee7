import { steadyNow } from '@/platform/steadyClock/steadyClock';

/** How long anything must have been in sight before it takes a press: less than a reader needs to find it. */
export const IN_SIGHT_MS = 500;
/** The same for what buys, approves, gives or deletes. */
export const COMMIT_IN_SIGHT_MS = 1000;
/** Presses that follow each other faster than this are those of a finger that has not looked up. */
const HASTE_MS = 650;
/** By now anybody has seen what the button says, however they press. */
const SURELY_SEEN_MS = 3000;

/** From when on a press counts that commits the member, if the last one on it was dropped at `droppedAt`. */
const commitsFrom = (inSightAt: number, droppedAt = -Infinity) =>
  Math.min(Math.max(inSightAt + COMMIT_IN_SIGHT_MS, droppedAt + HASTE_MS), inSightAt + SURELY_SEEN_MS);

/** A page or a tab. What stands on it came into sight no sooner than the page did. */
export interface Surface {
  cameAt: () => number;
  show: () => void;
}

let uncoveredAt = -Infinity;
let clearedAt = -Infinity;
let veil = { from: -Infinity, until: -Infinity };
const listeners = new Set<() => void>();
const tell = () => listeners.forEach(listener => listener());

export function createSurface(outer?: Surface): Surface {
  let cameAt = -Infinity;
  return {
    cameAt: () => Math.max(cameAt, outer?.cameAt() ?? -Infinity),
    show() {
      cameAt = steadyNow();
      tell();
    },
  };
}

/** A sheet or another layer begins to leave: all that it covered comes into sight, and can be reached. */
export function uncoverAll() {
  uncoveredAt = steadyNow();
  tell();
}

/** It has gone. What commits the member is read only once nothing moves over it. */
export function clearAll() {
  clearedAt = steadyNow();
  tell();
}

/** The loading cover comes. Returns the step to take when it goes. */
export function veilAll(): () => void {
  const now = steadyNow();
  // Between two covers in a row nobody has read anything.
  const isNewVeil = now - veil.until >= COMMIT_IN_SIGHT_MS;
  veil = { from: isNewVeil ? now : veil.from, until: Infinity };
  return () => {
    veil = { ...veil, until: steadyNow() };
    tell();
  };
}

export function onSightChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** One thing that can be pressed. */
export interface Sight {
  appear: () => void;
  /** Milliseconds until a press counts; none or fewer once it does. */
  timeLeft: (commits?: boolean) => number;
  /** Asked once for each press. */
  takesPress: (commits?: boolean) => boolean;
}

export function createSight(surface: Surface): Sight {
  let cameAt = Infinity;
  let droppedAt: number | undefined;

  function timeLeft(commits = false) {
    const now = steadyNow();
    const reachableAt = Math.max(cameAt, surface.cameAt(), uncoveredAt);
    if (!commits) return reachableAt + IN_SIGHT_MS - now;
    const inSightAt = Math.max(reachableAt, clearedAt);
    // What a member agrees to may have come under the loading cover. What they had read before it stays read.
    const wasVeiled = inSightAt + COMMIT_IN_SIGHT_MS > veil.from;
    return commitsFrom(wasVeiled ? Math.max(inSightAt, Math.min(veil.until, now)) : inSightAt, droppedAt) - now;
  }

  return {
    appear() {
      cameAt = steadyNow();
    },
    timeLeft,
    takesPress(commits) {
      if (timeLeft(commits) <= 0) return true;
      if (commits) {
        droppedAt = steadyNow();
        tell();
      }
      return false;
    },
  };
}
