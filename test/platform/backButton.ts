import { backHandlers } from '@/platform/backHandlers';

export const onHardwareBack = (handler: () => boolean) => backHandlers.add(handler);

/** Presses the phone's Back. False means that nobody took it, and the application would close. */
export const pressHardwareBack = () => backHandlers.press();
