import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';

import { Layer } from '../Layer/Layer';
import { SheetContent, type SheetContentProps } from './SheetContent';
import { SheetPanel, type SheetPanelHandle, type SheetPanelOptions } from './SheetPanel';
import { SheetTopRow, type SheetTopRowOptions } from './SheetTopRow';
import type { SheetControl } from './useSheet';
import { useSheetPresence, type SheetPresenceOptions } from './useSheetPresence';

export interface BottomSheetHandle {
  open(): void;
  close(): void;
  dismiss(): void;
  snapToIndex(index: number): void;
}

export interface CommonBottomSheetModalProps
  extends SheetPresenceOptions, SheetPanelOptions, SheetTopRowOptions, SheetContentProps {
  /** From `useSheet`. */
  sheet?: SheetControl;
  ref?: Ref<BottomSheetHandle>;
  children?: ReactNode;
}

/** The one modal sheet. Its owner places it anywhere in its own tree and drives it with `useSheet`. */
export function CommonBottomSheetModal({ ref, sheet, children, ...options }: CommonBottomSheetModalProps) {
  const { opening, isOpen, open, close, reportDismissal } = useSheetPresence(options);
  const panel = useRef<SheetPanelHandle>(null);

  useImperativeHandle(ref, () => ({
    open,
    close: () => close(),
    dismiss: () => close(),
    snapToIndex: index => panel.current?.snapToIndex(index),
  }));

  useImperativeHandle(sheet?.attach, () => ({ open, close, snapToIndex: index => panel.current?.snapToIndex(index) }));

  if (opening === undefined) return null;

  const closeByCross = () => {
    options.onClose?.();
    close();
  };

  const closeAtOnce = () => {
    close();
    reportDismissal();
  };

  return (
    <Layer onFailure={closeAtOnce} key={opening} isModal={isOpen} onRequestClose={() => !options.noClosable && close()}>
      <SheetPanel
        {...options}
        ref={panel}
        isOpen={isOpen}
        onRequestClose={() => close()}
        onGone={reportDismissal}
        topRow={<SheetTopRow {...options} onCross={closeByCross} />}
      >
        <SheetContent isFlex={options.isFlex} isPadding={options.isPadding}>
          {children}
        </SheetContent>
      </SheetPanel>
    </Layer>
  );
}
