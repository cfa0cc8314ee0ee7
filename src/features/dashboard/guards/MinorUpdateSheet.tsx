import type { RefObject } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useResponsive } from '@/components/theme/useResponsive';
import { openUpdateTarget } from '@/features/forceUpdate/openUpdateTarget';

import { MinorUpdateModal } from './MinorUpdateModal/MinorUpdateModal';
import { minorUpdateReminder } from './minorUpdateReminder';

interface MinorUpdateSheetProps {
  ref: RefObject<BottomSheetHandle | null>;
  onDone: () => void;
}

/** Offers a newer version once: any way of closing it ends the reminder. */
export function MinorUpdateSheet({ ref, onDone }: MinorUpdateSheetProps) {
  const { responsiveHeight } = useResponsive();

  function endReminder() {
    minorUpdateReminder.remove();
    onDone();
  }

  function dismiss() {
    ref.current?.close();
    endReminder();
  }

  function update() {
    dismiss();
    openUpdateTarget(null);
  }

  return (
    <CommonBottomSheetModal ref={ref} snapPoints={[responsiveHeight(533)]} noCross onClose={endReminder}>
      <MinorUpdateModal onUpdate={update} onLater={dismiss} />
    </CommonBottomSheetModal>
  );
}
