/* oxlint-disable no-console -- The one place that writes to the console. */

const isWatched = __DEV__ && process.env.NODE_ENV !== 'test';

/** Seen by developers only: a released application writes nothing. Never hand it a secret or a member's data. */
export const log = {
  debug(message: string, ...details: unknown[]) {
    if (isWatched) console.debug(message, ...details);
  },
  error(message: string, ...details: unknown[]) {
    if (isWatched) console.error(message, ...details);
  },
};
