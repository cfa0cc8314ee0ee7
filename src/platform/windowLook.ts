import { setBackgroundColorAsync } from 'expo-system-ui';
import { StatusBar } from 'react-native';

/** A phone draws focus and scroll bars well by itself. */
export function prepareWindow() {}

/** Gives the theme to what the system draws around the application. */
export function paintWindow({ isDark, background }: { isDark: boolean; background: string }) {
  StatusBar.setBarStyle(isDark ? 'light-content' : 'dark-content');
  void setBackgroundColorAsync(background);
}
