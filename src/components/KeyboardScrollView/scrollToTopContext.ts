import { createContext } from 'react';

/** Brings the top of the nearest `KeyboardScrollView` back into sight. Nothing happens outside of one. */
export const ScrollToTopContext = createContext(() => {});
