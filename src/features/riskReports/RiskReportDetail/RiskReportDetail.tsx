/*
 * Draws a person's risk report page from what useReportDetail returns. The hook does the reading
 * and the purchase logic, and this code decides which sections appear in which state. While
 * loading, the page has no content besides the modal. Afterwards the read outcome and the compass
 * cards are rendered whether or not there is a report, and the sections that need report data wait
 * for one. The purchase button calls startPurchase, and the modal gets the choice sheet and the
 * new report way from the same hook.
 */
import { openNonPerformingLoans } from '@/features/reports/commercial/openNonPerformingLoans';
import { NewReportSelectionModal } from '@/features/reports/newReport/NewReportSelectionModal';
import { LegalNotices } from '@/features/reports/reportPage/LegalNotices';
import { ReportInfoList } from '@/features/reports/reportPage/ReportInfoList';
import { ReportOperations } from '@/features/reports/reportPage/ReportOperations';
import { ReportPage } from '@/features/reports/reportPage/ReportPage';
import { UnreadReport } from '@/features/reports/reportPage/UnreadReport';
import type { ReportDetail } from '@/features/reports/reportTypes';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';

import { ControlSection } from '../parts/ControlSection';
import { RiskReportPackages } from '../parts/RiskReportPackages';
import { WITHOUT_REPORT } from '../useRiskReport';
import { CompassCards } from './CompassCards';
import { PdfCard } from './PdfCard';
import { personalControls } from './personalControls';
import { RiskReportDetailIDs as IDs } from './RiskReportDetailIDs';
import { RiskScore } from './RiskScore';
import { useReportDetail } from './useReportDetail';

/**
 * Serves as title, subject, message and, with ".pdf" added, file name of the shared document, so a
 * change here shows in all four.
 */
const NAME = 'Veltora Risk Raporu';
const SHARE = { fileName: `${NAME}.pdf`, title: NAME, subject: NAME, message: NAME };

const ownerRowsOf = (report: ReportDetail) => [
  { label: 'Rapor Sahibi', value: report.reportOwner },
  { label: 'Referans No', value: report.referenceNo },
  { label: 'Rapor Tarihi', value: report.reportDate },
  { label: 'TC Kimlik Numarası', value: report.tcknVkn },
];

/**
 * The same loans go into the tile and into the press handler, so the page that opens is about the
 * loans the tile was built from.
 */
const controlsOf = ({ riskReportBean, nonPerformingCommLoans: loans }: ReportDetail) =>
  personalControls(riskReportBean, loans, () => openNonPerformingLoans(loans));

/** The risk report of a person: the member, or somebody else. */
export function RiskReportDetail({ route }: ScreenProps<'RiskReportDetail'>) {
  // What is left in page after this line is the purchase and PDF part, unpacked on the next one.
  const { read, report, referenceNo, compass, isLoading, ...page } = useReportDetail(route.params);
  const { pdf, pdfErrorSheet, newReportWay, choiceSheet, startPurchase } = page;

  // The modal stands outside the isLoading check and stays mounted when a reload hides the
  // sections. CompassCards takes an undefined report, while the neighbours that read fields of it
  // sit behind the report check.
  return (
    <ReportPage
      screenName={ScreenNames.RiskReportDetail}
      share={SHARE}
      pdf={pdf}
      pdfErrorSheet={pdfErrorSheet}
      isLoading={isLoading}
      button={{ title: 'Yeni Rapor Al', onPress: startPurchase, ...IDs.createNewReport }}
    >
      {!isLoading && (
        <>
          <UnreadReport read={read} texts={WITHOUT_REPORT} urunTipi={1} />
          {report && (
            <>
              <ReportInfoList items={ownerRowsOf(report)} lines={3} />
              <RiskScore report={report} />
            </>
          )}
          <CompassCards compass={compass} referenceNo={referenceNo} report={report} />
          {report && (
            <>
              <PdfCard pdf={pdf} />
              <ControlSection data={controlsOf(report)} target="tile" />
              <RiskReportPackages report={report} kind="individual" cardIds={IDs.packageCards} />
              <ReportOperations ids={IDs.operations} />
              <LegalNotices kind="riskReportLegalWarning" />
            </>
          )}
        </>
      )}
      <NewReportSelectionModal sheet={choiceSheet} way={newReportWay} />
    </ReportPage>
  );
}
