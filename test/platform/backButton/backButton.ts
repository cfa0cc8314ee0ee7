import { type BackButtonHandler, backHandlers } from '@/platform/backButton/backHandlers';

export const onBackButton = (handler: BackButtonHandler) => backHandlers.add(handler);

/** Presses the phone's Back. False means that nobody took it, and the application would close. */
export const pressBackButton = () => backHandlers.press('phone');

export const pressBrowserBack = () => backHandlers.press('browser');
