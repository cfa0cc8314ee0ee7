import { createContext, use, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';

import { ModalLayerHost } from '@/platform/modalLayer/modalLayer';

export interface SheetHost {
  /** Counts a sheet as open until the returned step is run. */
  register(dismiss: () => void, isClosable: boolean): () => void;
  dismissTop(): void;
  dismissAll(): void;
  /** Spares the sheets that the member must answer. */
  dismissClosable(): void;
}

const SheetHostContext = createContext<SheetHost | null>(null);

function createSheetHost(): SheetHost {
  const openSheets = new Map<() => void, boolean>();
  return {
    register(dismiss, isClosable) {
      openSheets.set(dismiss, isClosable);
      return () => openSheets.delete(dismiss);
    },
    dismissTop: () => [...openSheets.keys()].pop()?.(),
    dismissAll: () => openSheets.forEach((_, dismiss) => dismiss()),
    dismissClosable: () => openSheets.forEach((isClosable, dismiss) => isClosable && dismiss()),
  };
}

/** Stands once around all routes. Every sheet is drawn here, wherever its owner has placed it. */
export function BottomSheetHost({ ref, children }: { ref?: Ref<SheetHost>; children: ReactNode }) {
  const [host] = useState(createSheetHost);
  useImperativeHandle(ref, () => host, [host]);

  return (
    <SheetHostContext value={host}>
      <ModalLayerHost>{children}</ModalLayerHost>
    </SheetHostContext>
  );
}

export function useSheetHost(): SheetHost {
  const host = use(SheetHostContext);
  if (!host) throw new Error('A bottom sheet must be used inside BottomSheetHost');
  return host;
}
