/*
 * Shows a bottom sheet with two buttons, one for the customer's own report and one for somebody
 * else's. The choices themselves are carried out by useNewReportSelection, which is handed the
 * report's details and two callbacks to close this sheet and to open the owner's warning sheet.
 */
import type { RefObject } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { SheetMessage } from '@/components/BottomSheet/SheetMessage';
import { Button } from '@/components/Button/Button';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { useNewReportSelection, type NewReport } from './useNewReportSelection';

interface NewReportSelectionModalProps extends NewReport {
  bottomSheetRef: RefObject<BottomSheetHandle | null>;
  /** The owner's warning that this report has already been bought today. */
  bottomSheetForWarning: RefObject<BottomSheetHandle | null>;
  /**
   * Identifiers are optional, and spreading a missing entry adds no props.
   */
  ids?: Record<'sheet' | 'forMe' | 'forOther', ElementIdProps>;
}

/** Asks for whom a new report is to be made. */
export function NewReportSelectionModal({
  bottomSheetRef,
  bottomSheetForWarning,
  ids,
  ...newReport
}: NewReportSelectionModalProps) {
  const { t } = useAppTranslation();
  // The refs are read inside the callbacks, at the time of the call, because they are still null
  // during the first render. A sheet that is not mounted is passed over.
  const { chooseMyself, chooseSomeoneElse } = useNewReportSelection(newReport, {
    close: () => bottomSheetRef.current?.close(),
    warn: () => bottomSheetForWarning.current?.open(),
  });

  return (
    <CommonBottomSheetModal ref={bottomSheetRef} {...ids?.sheet}>
      <SheetMessage
        title={t('common.buynewreport.title')}
        titleSize="lg"
        text="Rapor oluşturmak için lütfen seçim yapınız."
      >
        <Button title="Kendi Adıma" onPress={chooseMyself} {...ids?.forMe} />
        <Button
          variant="text"
          title={t('common.newreportforotherperson.button')}
          onPress={chooseSomeoneElse}
          {...ids?.forOther}
        />
      </SheetMessage>
    </CommonBottomSheetModal>
  );
}
