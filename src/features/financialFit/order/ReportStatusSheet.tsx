/*
 * Turns the subject of the sheet into a notice. For an existing report the button orders another
 * and a link leads to the past reports; for one in progress there is no link, and the button has
 * no action of its own.
 */
import type { Sheet } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { openPastFitReports } from '../openPastFitReports';
import type { ReportStatus } from './orderOutcomes';

const REPORT_STATUS = {
  HAS_EXISTING_REPORT: { text: 'financialfit.warning1', buttonTitle: 'common.buynewreport.button', snapPoint: '55%' },
  REPORT_STILL_GENERATING: { text: 'financialfit.warning2', buttonTitle: 'common.okey.button', snapPoint: '45%' },
} as const;

/** Tells why the check has not led to an order. */
export function ReportStatusSheet({ sheet, onOrder }: { sheet: Sheet<ReportStatus>; onOrder: () => unknown }) {
  const { t, c } = useAppTranslation();
  // A sheet without a subject borrows the harmless text of a report in progress. `hasReport`
  // compares the subject itself, so this fallback never offers an order.
  const { text, buttonTitle, snapPoint } = REPORT_STATUS[sheet.subject ?? 'REPORT_STILL_GENERATING'];
  const hasReport = sheet.subject === 'HAS_EXISTING_REPORT';

  return (
    <NoticeSheet
      sheet={sheet}
      snapPoints={[snapPoint]}
      backgroundColor="primary"
      title={c(text).value || text}
      subTitle={c(text).desc || text}
      buttonTitle={t(buttonTitle)}
      onPress={hasReport ? onOrder : undefined}
      commits={hasReport}
      textButtonTitle={hasReport ? t('common.viewlatestreport.link') : undefined}
      textButtonOnPress={openPastFitReports}
    />
  );
}
