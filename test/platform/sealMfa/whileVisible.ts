/** A test hands its pushes over itself. */
export function whileVisible() {}
