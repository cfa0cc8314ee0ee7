import { createContext, use } from 'react';
import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** What a screen's own list needs to make the title collapse. */
export interface ScreenWrapperContextValue {
  /** The `onScroll` of an `Animated.ScrollView`. */
  scrollHandler: ((event: NativeSyntheticEvent<NativeScrollEvent>) => void) | undefined;
  scrollY: Animated.Value;
  /** The room that the hanging title needs at the top of the body. */
  paddingTop: number;
  scrollEventThrottle: number;
  animatedHeader: boolean;
}

export const ScreenWrapperContext = createContext<ScreenWrapperContextValue | null>(null);

export function useScreenWrapperContext(): ScreenWrapperContextValue {
  const value = use(ScreenWrapperContext);
  if (!value) {
    throw new Error('useScreenWrapperContext ScreenWrapper icerisinde kullanilmali (ScreenWrapperContext.Provider)');
  }
  return value;
}
