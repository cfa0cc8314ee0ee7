import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  useTheme,
  type ParamListBase,
} from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useDeferredValue, useLayoutEffect, useState, type Dispatch, type ReactNode, type SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';

import { coveredStyle } from '@/platform/screenStack/coveredStyle';

/**
 * The library's stack router under our own view: its browser view brings a header that is never shown, and draws a new
 * screen inside the press that opens it. Here the pressed screen is painted first, and stays until the next is ready.
 */
function StackNavigator(props: { children: ReactNode }) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  const [drawnKeys, setDrawnKeys] = useState<string[]>([]);
  const keys = state.routes.map(route => route.key);
  const isSeeThrough = (key: string) =>
    (descriptors[key]?.options as NativeStackNavigationOptions | undefined)?.presentation ===
    'containedTransparentModal';
  const lowestShown = keys.findLastIndex(key => drawnKeys.includes(key) && !isSeeThrough(key));
  const hasNothingToShow = drawnKeys.length === 0 || drawnKeys.some(key => !keys.includes(key));

  return (
    <NavigationContent>
      <View style={styles.stack}>
        {keys.map((key, index) => (
          <Scene
            key={key}
            routeKey={key}
            isUrgent={hasNothingToShow && index === state.index}
            isFocused={index === state.index}
            isCovered={index < lowestShown}
            isSeeThrough={isSeeThrough(key)}
            setDrawnKeys={setDrawnKeys}
          >
            {descriptors[key]?.render()}
          </Scene>
        ))}
      </View>
    </NavigationContent>
  );
}

interface SceneProps {
  routeKey: string;
  /** Drawn at once, since the screen that was shown has gone. Read only when the scene is new. */
  isUrgent: boolean;
  isFocused: boolean;
  isCovered: boolean;
  isSeeThrough: boolean;
  setDrawnKeys: Dispatch<SetStateAction<string[]>>;
  children: ReactNode;
}

function Scene({ routeKey, isUrgent, isFocused, isCovered, isSeeThrough, setDrawnKeys, children }: SceneProps) {
  const { colors } = useTheme();
  const isDrawn = useDeferredValue(true, isUrgent);

  useLayoutEffect(() => {
    if (!isDrawn) return undefined;
    setDrawnKeys(keys => [...keys, routeKey]);
    return () => setDrawnKeys(keys => keys.filter(key => key !== routeKey));
  }, [isDrawn, routeKey, setDrawnKeys]);

  if (!isDrawn) return null;
  const ground = !isSeeThrough && { backgroundColor: colors.background };
  return (
    <View aria-hidden={!isFocused} style={[StyleSheet.absoluteFill, isCovered ? coveredStyle : ground]}>
      {children}
    </View>
  );
}

export const Stack: ReturnType<typeof createNativeStackNavigator<ParamListBase>> =
  createNavigatorFactory(StackNavigator)();

const styles = StyleSheet.create({ stack: { flex: 1 } });
