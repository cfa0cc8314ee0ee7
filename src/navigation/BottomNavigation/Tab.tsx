import {
  createNavigatorFactory,
  type NavigatorTypeBagBase,
  type ParamListBase,
  TabRouter,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Surface } from '@/components/inSight/Surface';
import { coveredStyle } from '@/platform/screenStack/coveredStyle';

import { TabBar } from './TabBar';

/** The library's tab router under our own bar. A tab is drawn when it is first shown, and keeps its state from then on. */
function TabNavigator({ children }: { children: ReactNode }) {
  const { state, navigation, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, { children });
  const focused = state.routes[state.index];
  const focusedKey = focused?.key ?? '';
  const [openedKeys, setOpenedKeys] = useState([focusedKey]);
  if (!openedKeys.includes(focusedKey)) setOpenedKeys([...openedKeys, focusedKey]);
  // The bar answers a press at once; the former tab stays until a new one is ready.
  const drawnKeys = useDeferredValue(openedKeys);
  const formerKey = useDeferredValue(focusedKey);
  const shownKey = drawnKeys.includes(focusedKey) ? focusedKey : formerKey;

  return (
    <NavigationContent>
      <View style={styles.tabs}>
        {drawnKeys.map(key => (
          <View key={key} style={[StyleSheet.absoluteFill, key !== shownKey && coveredStyle]}>
            <Surface isShown={key === shownKey}>{descriptors[key]?.render()}</Surface>
          </View>
        ))}
      </View>
      <TabBar tabNames={state.routeNames} focusedTab={focused?.name} onSelect={name => navigation.navigate(name)} />
    </NavigationContent>
  );
}

export const Tab: TypedNavigator<NavigatorTypeBagBase & { ParamList: ParamListBase; Navigator: typeof TabNavigator }> =
  createNavigatorFactory(TabNavigator)();

const styles = StyleSheet.create({ tabs: { flex: 1 } });
