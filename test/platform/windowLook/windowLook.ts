export function prepareWindow() {}
export function paintWindow() {}
