import { createContext, use, useState, type ReactNode } from 'react';

import { ModalLayerHost } from '@/platform/modalLayer';

interface SheetHost {
  /** Counts a sheet as open until the returned step is run. */
  register(dismiss: () => void): () => void;
  dismissTop(): void;
  dismissAll(): void;
}

const SheetHostContext = createContext<SheetHost | null>(null);

function createSheetHost(): SheetHost {
  const openSheets = new Set<() => void>();
  return {
    register(dismiss) {
      openSheets.add(dismiss);
      return () => openSheets.delete(dismiss);
    },
    dismissTop: () => [...openSheets].pop()?.(),
    dismissAll: () => openSheets.forEach(dismiss => dismiss()),
  };
}

/** Stands once around all routes. Every sheet is drawn here, wherever its owner has placed it. */
export function BottomSheetHost({ children }: { children: ReactNode }) {
  const [host] = useState(createSheetHost);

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
