import { canRetry, type Read } from './useRead';

/** For one `ReadState` in the place of several: the first failure's message, and one press repeats all that failed. */
export function jointFailureOf(reads: Read<unknown>[]): Read<unknown> | undefined {
  const failures = reads.filter(canRetry);
  return failures[0] && { ...failures[0], reload: () => failures.forEach(read => read.reload()) };
}
