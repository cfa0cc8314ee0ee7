import { NavigationContext } from '@react-navigation/native';
import { use, useMemo, useState } from 'react';

import { useAppStore } from '@/store/hooks';

/** What a drawn sheet can do. Only `useSheet` calls it. */
interface BottomSheetHandle {
  open(): void;
  close(onGone?: () => void): void;
  snapToIndex(index: number): void;
}

/** All that a component needs to draw a sheet, whatever it is about. */
export interface SheetControl {
  close: () => void;
  /**
   * Closes the sheet and takes the step once it has left: the next page, the next sheet, an alert. The step is dropped
   * when the member has closed the sheet before, as during a check that its button began, and when the sheet is opened
   * again, the page is left or the session ends before it has left.
   */
  closeThen: (step: () => unknown) => void;
  snapToIndex: (index: number) => void;
  /** False while no component draws this sheet. Then `open` does nothing. */
  isDrawn: () => boolean;
  /** For `CommonBottomSheetModal` alone. */
  attach: (handle: BottomSheetHandle | null) => void;
}

export interface Sheet<Subject = void> extends SheetControl {
  open: (subject: Subject) => void;
  /** What it was last opened with. It stays after closing, so that the sheet is not emptied on its way out. */
  subject?: Subject;
}

/** Opens and closes one sheet: hand the result to its `sheet` property. It changes only with the subject. */
export function useSheet<Subject = void>(): Sheet<Subject> {
  const store = useAppStore();
  const navigation = use(NavigationContext);
  const [held, hold] = useState<{ subject: Subject }>();
  const [control] = useState(() => {
    // A request that ends the session fails like any other, and its caller would go on.
    const session = store.getState().session.number;
    return createSheet<Subject>({
      onOpen: subject => hold(subject === undefined ? undefined : { subject }),
      mayGoOn: () => store.getState().session.number === session && navigation?.isFocused() !== false,
    });
  });

  return useMemo(() => ({ ...control, ...held }), [control, held]);
}

interface SheetOwner<Subject> {
  onOpen?: (subject: Subject) => void;
  mayGoOn?: () => boolean;
}

/** The same outside a component, which only a test needs. */
export function createSheet<Subject = void>({ onOpen, mayGoOn }: SheetOwner<Subject> = {}): Sheet<Subject> {
  let drawn: BottomSheetHandle | null = null;

  return {
    open(subject) {
      onOpen?.(subject);
      drawn?.open();
    },
    close: () => drawn?.close(),
    closeThen: step => drawn?.close(() => mayGoOn?.() !== false && step()),
    snapToIndex: index => drawn?.snapToIndex(index),
    isDrawn: () => drawn !== null,
    attach(handle) {
      drawn = handle;
    },
  };
}
