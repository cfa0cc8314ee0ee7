import { memo, useImperativeHandle, useRef, type ReactNode } from 'react';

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
  const { opening, isOpen, open, close, dismiss, leave } = useSheetPresence(options);
  const panel = useRef<SheetPanelHandle>(null);

  useImperativeHandle(sheet.attach, () => ({ open, close, snapToIndex: index => panel.current?.snapToIndex(index) }));

  if (opening === undefined) return null;

  const closeAtOnce = () => {
    dismiss();
    leave();
  };

  return (
    <Layer
      key={opening}
      onFailure={closeAtOnce}
      isModal={isOpen}
      onRequestClose={() => !options.noClosable && dismiss()}
    >
      <SheetPanel
        {...options}
        ref={panel}
        isOpen={isOpen}
        onRequestClose={dismiss}
        onGone={leave}
        topRow={
          <Shown isLeaving={!isOpen}>
            <SheetTopRow {...options} onCross={dismiss} />
          </Shown>
        }
      >
        <Shown isLeaving={!isOpen}>
          <SheetContent isFlex={options.isFlex} isPadding={options.isPadding}>
            {children}
          </SheetContent>
        </Shown>
      </SheetPanel>
    </Layer>
  );
}

/** On its way out a sheet keeps what it showed, though its owner is ready for the next opening by then. */
const Shown = memo(
  ({ children }: { isLeaving: boolean; children: ReactNode }) => children,
  (last, next) => last.isLeaving && next.isLeaving,
);
