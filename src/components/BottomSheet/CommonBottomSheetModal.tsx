import { useImperativeHandle, useRef, type ReactNode } from 'react';

import { Layer } from '../Layer/Layer';
import { SheetContent, type SheetContentProps } from './SheetContent';
import { SheetPanel, type SheetPanelHandle, type SheetPanelOptions } from './SheetPanel';
import { SheetTopRow, type SheetTopRowOptions } from './SheetTopRow';
import type { SheetControl } from './useSheet';
import { useSheetPresence, type SheetPresenceOptions } from './useSheetPresence';

export interface CommonBottomSheetModalProps
  extends SheetPresenceOptions, SheetPanelOptions, SheetTopRowOptions, SheetContentProps {
  /** From `useSheet`. */
  sheet: SheetControl;
  children?: ReactNode;
}

/** The one modal sheet. Its owner places it anywhere in its own tree and drives it with `useSheet`. */
export function CommonBottomSheetModal({ sheet, children, ...options }: CommonBottomSheetModalProps) {
  const { opening, isOpen, open, close, reportDismissal } = useSheetPresence(options);
  const panel = useRef<SheetPanelHandle>(null);

  useImperativeHandle(sheet.attach, () => ({ open, close, snapToIndex: index => panel.current?.snapToIndex(index) }));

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
    <Layer key={opening} onFailure={closeAtOnce} isModal={isOpen} onRequestClose={() => !options.noClosable && close()}>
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
