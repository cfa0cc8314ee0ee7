import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { useResponsive } from '@/components/theme/useResponsive';
import { openUpdateTarget } from '@/features/forceUpdate/openUpdateTarget';

import { MinorUpdateModal } from './MinorUpdateModal/MinorUpdateModal';
import { minorUpdateReminder } from './minorUpdateReminder';

interface MinorUpdateSheetProps {
  sheet: SheetControl;
  onDone: () => void;
}

/** Offers a newer version once: any way of closing it ends the reminder. */
export function MinorUpdateSheet({ sheet, onDone }: MinorUpdateSheetProps) {
  const { responsiveHeight } = useResponsive();

  async function update() {
    // A browser loads the page anew, which closes no sheet.
    minorUpdateReminder.remove();
    await openUpdateTarget(null);
    sheet.close();
  }

  return (
    <CommonBottomSheetModal
      sheet={sheet}
      snapPoints={[responsiveHeight(533)]}
      noCross
      onClose={minorUpdateReminder.remove}
      onGone={onDone}
    >
      <MinorUpdateModal onUpdate={update} onLater={sheet.close} />
    </CommonBottomSheetModal>
  );
}
