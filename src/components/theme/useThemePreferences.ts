import { useColorScheme } from 'react-native';

import { useAppSelector } from '@/store/hooks';

import { DarkTheme, LightTheme } from './themes';

/** The theme for the member's choice; "system" follows the device. */
export function useThemePreferences() {
  const mode = useAppSelector(state => state.theme.mode);
  const deviceScheme = useColorScheme();
  return (mode === 'system' ? deviceScheme : mode) === 'dark' ? DarkTheme : LightTheme;
}
