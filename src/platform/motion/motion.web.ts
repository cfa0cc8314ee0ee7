/**
 * Tells the shared code that a browser animates on the main thread, and asks the media query
 * afresh at each call.
 */
export const canAnimateNatively: boolean = false;

export const prefersReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
