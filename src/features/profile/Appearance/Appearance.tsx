/*
 * Offers the light, dark and system modes as rows, and marks the one held in the store. A press
 * goes through `choose` to `setTheme`, and the rows follow the store. `canChoose` decides which
 * rows react: under the dark mode just the light one, and under the system mode none.
 */
import { useColorScheme, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppSelector } from '@/store/hooks';
import type { ThemeMode } from '@/store/themeSection';

import { ProfilePage } from '../parts/ProfilePage';
import { settingRowStyle } from '../parts/settingRowStyle';
import { AppearanceRowCard } from './AppearanceRowCard';

/**
 * `as const` keeps each mode a literal, which lets it pass as a `ThemeMode`.
 */
const ROWS = [
  { mode: 'light', name: 'settings.appearance.lightmode.title', id: 'appearance-light-mode' },
  { mode: 'dark', name: 'settings.appearance.darkmode.title', id: 'appearance-dark-mode' },
  { mode: 'system', name: 'settings.appearance.usephonesettings.title', id: 'appearance-system' },
] as const;

/** Only the light theme is offered so far. */
const canChoose = (mode: ThemeMode, current: ThemeMode) => mode === 'light' && current !== 'system';

export function Appearance() {
  const styles = useThemedStyle(settingRowStyle);
  const { setTheme } = useTheme();
  const current = useAppSelector(state => state.theme.mode);
  // The device may report no scheme at all, and that counts as light.
  const deviceMode = useColorScheme() === 'dark' ? 'dark' : 'light';

  // A press on the current mode changes nothing, except for the system row: switching that off
  // fixes the mode the device has now.
  function choose(mode: ThemeMode) {
    if (mode !== current) setTheme({ mode });
    else if (mode === 'system') setTheme({ mode: deviceMode });
  }

  return (
    <ProfilePage>
      <View style={styles.rows}>
        {ROWS.map(({ mode, name, id }) => (
          <AppearanceRowCard
            key={mode}
            {...{ mode, name }}
            {...ElementIDs.container(ScreenNames.Appearance, id)}
            isChosen={mode === current}
            disabled={!canChoose(mode, current)}
            onPress={() => choose(mode)}
          />
        ))}
      </View>
    </ProfilePage>
  );
}
