import { setBackgroundColorAsync } from 'expo-system-ui';
import { StatusBar } from 'react-native';

/** Lies under the entries of the screens, so that a change of theme does not undo a screen's own choice. */
let themeEntry = StatusBar.pushStackEntry({ barStyle: 'light-content' });

/** A phone draws focus and scroll bars well by itself. */
export function prepareWindow() {}

/** Gives the theme to what the system draws around the application. */
export function paintWindow({ isDark, background }: { isDark: boolean; background: string }) {
  themeEntry = StatusBar.replaceStackEntry(themeEntry, { barStyle: isDark ? 'light-content' : 'dark-content' });
  void setBackgroundColorAsync(background);
}
