import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Pressable, View } from 'react-native';

import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppSelector } from '@/store/hooks';

import { bottomNavigationStyle } from './bottomNavigationStyle';
import { NavigatorIcon } from './NavigatorIcon';
import { TABS } from './tabs';

export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  const styles = useThemedStyle(bottomNavigationStyle);
  const prefix = useAppSelector(({ auth }) => (auth.isAuthenticated ? 'Auth' : 'PreAuth'));
  const focusedTab = state.routes[state.index]?.name;

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {TABS.filter(({ name }) => state.routeNames.includes(name)).map(({ name, icon }) => (
        <Pressable
          key={name}
          role="tab"
          aria-selected={name === focusedTab}
          testID={`${prefix}_bottomNav_${icon}`}
          onPress={() => navigation.navigate(name)}
          style={styles.tab}
        >
          <NavigatorIcon name={icon} focused={name === focusedTab} />
        </Pressable>
      ))}
    </View>
  );
}
