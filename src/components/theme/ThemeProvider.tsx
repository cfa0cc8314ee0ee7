/*
 * Hands the theme from `useThemePreferences` to everything below through `ThemeContext`, and
 * carries its darkness out to the window and the surroundings.
 */
import { use, useEffect, type ReactNode } from 'react';

import { paintWindow } from '@/platform/windowLook/windowLook';
import { useAppDispatch } from '@/store/hooks';
import { setTheme } from '@/store/themeSection';

import { SurroundingsContext } from '../AppColumn/surroundingsContext';
import { ThemeContext } from './useTheme';
import { useThemePreferences } from './useThemePreferences';

/** Stands right inside the store's provider, so that screens and what lies beside the navigator share one theme. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const theme = useThemePreferences();
  const setIsDarkAround = use(SurroundingsContext);

  // An effect, since both calls reach outside this component and must not run during render. They
  // follow the first render and then each change of theme or setter.
  useEffect(() => {
    paintWindow({ isDark: theme.dark, background: theme.colors.background });
    setIsDarkAround(theme.dark);
  }, [theme, setIsDarkAround]);

  return (
    <ThemeContext value={{ theme, isDarkMode: theme.dark, setTheme: payload => void dispatch(setTheme(payload)) }}>
      {children}
    </ThemeContext>
  );
}
