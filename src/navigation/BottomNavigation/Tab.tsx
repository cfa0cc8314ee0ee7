import {
  createNavigatorFactory,
  type NavigatorTypeBagBase,
  type ParamListBase,
  TabRouter,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabBar } from './TabBar';

/** The library's tab router under our own bar. A tab is drawn when it is first shown, and keeps its state from then on. */
function TabNavigator({ children }: { children: ReactNode }) {
  const { state, navigation, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, { children });
  const focused = state.routes[state.index];
  const [shownKeys, setShownKeys] = useState<string[]>([]);
  if (focused && !shownKeys.includes(focused.key)) setShownKeys([...shownKeys, focused.key]);

  return (
    <NavigationContent>
      {shownKeys.map(key => (
        <View key={key} style={key === focused?.key ? styles.shown : styles.hidden}>
          {descriptors[key]?.render()}
        </View>
      ))}
      <TabBar tabNames={state.routeNames} focusedTab={focused?.name} onSelect={name => navigation.navigate(name)} />
    </NavigationContent>
  );
}

export const Tab: TypedNavigator<NavigatorTypeBagBase & { ParamList: ParamListBase; Navigator: typeof TabNavigator }> =
  createNavigatorFactory(TabNavigator)();

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
