/** What a monitoring action says of a failure. */
export const messageOf = (failure: unknown) => (failure instanceof Error && failure.message) || 'Unknown';
