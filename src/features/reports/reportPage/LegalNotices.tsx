/*
 * Draws a row that opens a sheet of legal text. Row and sheet share one sheet control, and
 * whatever is not an element id goes on to the sheet's content.
 */
import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { useSheet } from '@/components/BottomSheet/useSheet';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { LegalWarningSheet, type LegalWarningSheetProps } from './LegalWarningSheet';
import { ReportRow } from './ReportRow';

/** A report's last row, with its sheet. */
export function LegalNotices({ sheetIds, ...content }: LegalWarningSheetProps & { sheetIds?: ElementIdProps }) {
  const { t } = useAppTranslation();
  const sheet = useSheet();

  // A given title names both the row and the sheet's heading; without one, both fall back to the
  // same key.
  return (
    <>
      <ReportRow text={content.title ?? t('financialreports.legalnotices.title')} onPress={() => sheet.open()} />
      <CommonBottomSheetModal sheet={sheet} snapPoints={['90%']} showCrossBackground {...sheetIds}>
        <LegalWarningSheet {...content} />
      </CommonBottomSheetModal>
    </>
  );
}
