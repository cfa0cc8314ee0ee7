/** What a monitoring action says of a failure. */
export const messageOf = (failure: unknown, fallback = 'Unknown') =>
  (failure instanceof Error && failure.message) || fallback;
