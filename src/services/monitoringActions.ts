import { monitoring } from '@/platform/monitoring/monitoring';

/** Opens an action that ends somewhere else. Leaving it twice does no harm. */
export const startAction = (name: string) => monitoring.enterAction(name);

/** A point in time: opened and closed at once. */
export function recordAction(name: string) {
  startAction(name).leave();
}

/** Keeps an action open for as long as the work takes, however it ends. */
export async function timeAction<Result>(name: string, work: () => Result | Promise<Result>): Promise<Result> {
  const action = startAction(name);
  try {
    return await work();
  } finally {
    action.leave();
  }
}
