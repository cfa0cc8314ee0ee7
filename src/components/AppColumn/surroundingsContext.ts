import { createContext } from 'react';

/** Tells what stands around the application, and was drawn before its theme was known, whether that is dark. */
export const SurroundingsContext = createContext<(isDark: boolean) => void>(() => {});
