/** Milliseconds since some moment. Unlike the wall clock, nobody can set it. */
export const steadyNow = () => performance.now();
