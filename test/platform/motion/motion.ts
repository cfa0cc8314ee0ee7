// Every movement ends at once, so that none outlives the step of the test that began it.
export const canAnimateNatively = false;

export const prefersReducedMotion = () => true;
