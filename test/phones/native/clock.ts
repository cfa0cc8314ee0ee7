/*
 * Keeps a simulated clock for the phone: timers lie in one map, and time stands still until
 * `takeStep` is called. Each call runs at most one step and moves the clock to the moment that
 * step is due, so a caller that repeats it until it says no has played all that was due by `end`.
 * JavaScript's dates, timers, animation frames and scheduler are replaced with ones that read this
 * clock and add to this map.
 */
import { run } from './faults';

interface Timer {
  dueAt: number;
  every?: number;
  step: () => void;
}

const timers = new Map<number, Timer>();
const startedAt = Date.now();
/** Milliseconds since the start. */
let now = 0;
let lastId = 0;

const add = (step: () => void, ms: unknown, isRepeated = false) => {
  // Even a timer without a delay takes a moment, so that one that sets itself anew lets the time pass.
  const delay = Math.max(1, Number(ms) || 0);
  timers.set(++lastId, { dueAt: now + delay, every: isRepeated ? delay : undefined, step });
  return lastId;
};

const forget = (id: unknown) => void timers.delete(id as number);

export const after = (ms: number, step: () => void) => add(step, ms);
export const pause = (ms: number) => new Promise<void>(resolve => after(ms, resolve));
export const sinceStart = () => now;

/** The phone's time passes only here: takes the next step that is due by `end`, or moves on to `end` and says no. */
export function takeStep(end: number) {
  let next: [id: number, timer: Timer] | undefined;
  // A map is walked in the order of insertion, and the strict comparison keeps the first found, so
  // timers due at the same moment run in the order in which they were set.
  for (const entry of timers) if (!next || entry[1].dueAt < next[1].dueAt) next = entry;
  if (!next || next[1].dueAt > end) {
    now = end;
    return false;
  }
  const [id, timer] = next;
  now = Math.max(now, timer.dueAt);
  // Removed or set anew before its step runs, so that the step can cancel its own repetition.
  if (timer.every === undefined) timers.delete(id);
  else timer.dueAt = now + timer.every;
  run(timer.step);
  return true;
}

type Step = (...values: unknown[]) => void;

interface Task {
  step?: (didTimeout: boolean) => unknown;
}

function runTask(task: Task) {
  const next = task.step?.(false);
  if (typeof next !== 'function') return;
  // A step that returns a function is not done: the function takes its place and runs in a timer
  // of its own. Cancelling empties `step`, so a run that still waits then finds nothing to call.
  task.step = next as Task['step'];
  after(0, () => runTask(task));
}

Date.now = () => startedAt + Math.floor(now);
Object.assign(globalThis, {
  Date: new Proxy(Date, {
    // Without values the system's own clock would be read, so the simulated time is handed in.
    construct: (System, values, target) => Reflect.construct(System, values.length > 0 ? values : [Date.now()], target),
  }),
  setTimeout: (step: Step, ms: unknown, ...values: unknown[]) => add(() => step(...values), ms),
  setInterval: (step: Step, ms: unknown, ...values: unknown[]) => add(() => step(...values), ms, true),
  requestAnimationFrame: (step: Step) => add(() => step(sinceStart()), 16),
  clearTimeout: forget,
  clearInterval: forget,
  cancelAnimationFrame: forget,
  nativePerformanceNow: sinceStart,
  nativeRuntimeScheduler: {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_now: sinceStart,
    unstable_requestPaint() {},
    unstable_shouldYield: () => false,
    unstable_cancelCallback: (task: Task) => void (task.step = undefined),
    unstable_scheduleCallback(_priority: number, step: Task['step']) {
      const task = { step };
      after(0, () => runTask(task));
      return task;
    },
  },
});
