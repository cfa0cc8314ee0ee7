import { createContext, use } from 'react';

import type { ThemeMode } from '@/store/themeSection';

import { LightTheme, type AppTheme } from './themes';

interface ThemeChoice {
  theme: AppTheme;
  isDarkMode: boolean;
  setTheme: (payload: { mode: ThemeMode }) => void;
}

/** One subscription to the store and the device serves every text on the screen. Filled by `ThemeProvider`. */
export const ThemeContext = createContext<ThemeChoice>({ theme: LightTheme, isDarkMode: false, setTheme: () => {} });

export function useTheme() {
  return use(ThemeContext);
}
