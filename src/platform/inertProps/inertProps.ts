/** Props that put a view out of the keyboard's reach. On a phone, the screen that covers it does so. */
export const inertProps = (_isInert: boolean): object => ({});
