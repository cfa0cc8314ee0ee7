/*
 * Draws the row of tabs and reports a press by the tab's name, leaving the navigation to its
 * owner. It holds no state: the focused tab comes in from outside and is compared by name.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/Pressable/Pressable';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppSelector } from '@/store/hooks';

import { bottomNavigationStyle } from './bottomNavigationStyle';
import { NavigatorIcon } from './NavigatorIcon';
import { TABS } from './tabs';

interface TabBarProps {
  tabNames: string[];
  /**
   * While undefined, no tab is marked as selected.
   */
  focusedTab?: string;
  onSelect: (name: string) => void;
}

export function TabBar({ tabNames, focusedTab, onSelect }: TabBarProps) {
  const styles = useThemedStyle(bottomNavigationStyle);
  // Part of each testID, so the same tab has another id before the login than after it.
  const prefix = useAppSelector(({ auth }) => (auth.isAuthenticated ? 'Auth' : 'PreAuth'));
  const insets = useSafeAreaInsets();

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {TABS.filter(({ name }) => tabNames.includes(name)).map(({ name, icon }) => (
        <Pressable
          key={name}
          role="tab"
          aria-selected={name === focusedTab}
          testID={`${prefix}_bottomNav_${icon}`}
          onPress={() => onSelect(name)}
          style={styles.tab}
        >
          <NavigatorIcon name={icon} focused={name === focusedTab} />
        </Pressable>
      ))}
    </View>
  );
}
