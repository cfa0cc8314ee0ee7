export const inertProps = (isInert: boolean): object => ({ inert: isInert });
