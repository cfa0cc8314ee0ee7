import { useEffect, type ReactNode } from 'react';

import { paintWindow } from '@/platform/windowLook/windowLook';
import { useAppDispatch } from '@/store/hooks';
import { setTheme } from '@/store/themeSection';

import { ThemeContext } from './useTheme';
import { useThemePreferences } from './useThemePreferences';

/** Stands right inside the store's provider, so that screens and what lies beside the navigator share one theme. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const theme = useThemePreferences();

  useEffect(() => {
    paintWindow({ isDark: theme.dark, background: theme.colors.background });
  }, [theme]);

  return (
    <ThemeContext value={{ theme, isDarkMode: theme.dark, setTheme: payload => void dispatch(setTheme(payload)) }}>
      {children}
    </ThemeContext>
  );
}
