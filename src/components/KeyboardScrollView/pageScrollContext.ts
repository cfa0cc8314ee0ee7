import { createContext } from 'react';
import type { HostInstance } from 'react-native';

interface PageScroll {
  toTop: () => void;
  /** Scrolls until the view can be seen whole or, where it is too high for that, from its top. */
  reveal: (view: HostInstance) => void;
}

/** Moves the nearest `KeyboardScrollView`. Nothing happens outside of one. */
export const PageScrollContext = createContext<PageScroll>({ toTop() {}, reveal() {} });
