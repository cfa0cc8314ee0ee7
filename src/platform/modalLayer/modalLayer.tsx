import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  createContext,
  use,
  useId,
  useLayoutEffect,
  useState,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
} from 'react';
import { FormProvider, useFormContext, type UseFormReturn } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import type { ModalLayerProps } from './modalLayerTypes';
import { useCloseOnBack } from './useCloseOnBack';

type Layers = ReadonlyMap<string, { isModal: boolean; staysOnTop: boolean; content: ReactNode }>;

const HostContext = createContext<Dispatch<SetStateAction<Layers>> | null>(null);

/**
 * Draws every `ModalLayer` inside it above its children, the newest on top. The system's own modal window would
 * also cover alerts, toasts and the loading overlay, which belong above a layer.
 */
export function ModalLayerHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<Layers>(new Map());
  const stack = [...layers].sort(([, a], [, b]) => Number(a.staysOnTop) - Number(b.staysOnTop));
  const topId = stack.findLast(([, layer]) => layer.isModal)?.[0];

  return (
    <HostContext value={setLayers}>
      <View style={styles.fill}>
        {/* A view that may be flattened takes its children out and puts them back whenever it is hidden or shown. */}
        <View collapsable={false} style={styles.fill} aria-hidden={topId !== undefined}>
          {children}
        </View>
        {stack.map(([id, { content }]) => (
          <View
            key={id}
            collapsable={false}
            style={[StyleSheet.absoluteFill, id !== topId && styles.untouchable]}
            aria-hidden={id !== topId}
          >
            {content}
          </View>
        ))}
      </View>
    </HostContext>
  );
}

/** Shows its children in the host instead of where it stands. */
export function ModalLayer({ isModal, staysOnTop = false, onRequestClose, children }: ModalLayerProps) {
  const setLayers = use(HostContext);
  if (!setLayers) throw new Error('ModalLayer must be used inside ModalLayerHost');
  const id = useId();
  const content = useCallerContexts(children);

  useLayoutEffect(() => {
    setLayers(layers => new Map(layers).set(id, { isModal, staysOnTop, content }));
  }, [setLayers, id, isModal, staysOnTop, content]);

  useLayoutEffect(() => () => setLayers(layers => new Map([...layers].filter(([key]) => key !== id))), [setLayers, id]);

  useCloseOnBack(isModal, onRequestClose);

  return null;
}

/** A phone has no portals: what is provided between the host and the caller has to be carried over. */
function useCallerContexts(children: ReactNode) {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const form: UseFormReturn | null = useFormContext();

  return (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>
        {form ? <FormProvider {...form}>{children}</FormProvider> : children}
      </NavigationRouteContext>
    </NavigationContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, untouchable: { pointerEvents: 'none' } });
