/*
 * Lays out the risk report page of a company from what useCommercialRiskReportDetail returns. The
 * read state drives the loading flag and the part that explains an unread report, while the
 * sections that need data wait for the report itself. The same pdf object goes to the page frame,
 * along with the sharing texts, and to the button inside the notice. The new-report button and its
 * sheets stand outside that condition, so they remain when no report could be read.
 */
import { Button } from '@/components/Button/Button';
import { openNonPerformingLoans } from '@/features/reports/commercial/openNonPerformingLoans';
import { RiskReportDetailControls } from '@/features/reports/commercial/riskReportDetailControls';
import { Notice } from '@/features/reports/parts/Notice';
import { LegalNotices } from '@/features/reports/reportPage/LegalNotices';
import { ReportInfoList } from '@/features/reports/reportPage/ReportInfoList';
import { ReportPage } from '@/features/reports/reportPage/ReportPage';
import { UnreadReport } from '@/features/reports/reportPage/UnreadReport';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { showPdf } from '@/features/reports/useReportPdf';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';

import { CommercialNewReportSheets } from '../parts/CommercialNewReportSheets';
import { ControlSection } from '../parts/ControlSection';
import { RiskReportPackages } from '../parts/RiskReportPackages';
import { WITHOUT_REPORT } from '../useRiskReport';
import { CommercialLimits } from './CommercialLimits';
import { CommercialRiskReportDetailIDs as IDs } from './CommercialRiskReportDetailIDs';
import { useCommercialRiskReportDetail } from './useCommercialRiskReportDetail';

const PDF_SHARE_CONFIG_CHECK_REPORT = {
  subject: 'Veltora Risk Raporu',
  message: 'Veltora Risk Raporum ektedir.',
  fileName: 'Veltora Risk Raporu.pdf',
};

/**
 * Labels are keys, not finished texts. Values pass through unchanged, so a field that the report
 * lacks reaches the list as undefined.
 */
const getRiskReportInfoItems = (report: ReportDetail) => [
  { label: 'financialreports.reportowner', value: report.reportOwner },
  { label: 'financialreports.reportdate', value: report.reportDate },
  { label: 'financialreports.referencenumber', value: report.referenceNo },
  { label: 'common.taxuserid', value: report.tcknVkn },
];

/**
 * The handler closes over the loans of this report, so a press opens the same loans that the
 * controls were built from.
 */
const controlsOf = ({ riskReportBean, nonPerformingCommLoans: loans }: ReportDetail) =>
  RiskReportDetailControls(riskReportBean, loans, () => openNonPerformingLoans(loans));

/** The risk report of a company: the member's own, or another. */
export function CommercialRiskReportDetail({ route }: ScreenProps<'CommercialRiskReportDetail'>) {
  // The reference is taken from the hook and not from the report, because a report may arrive
  // without one; the limit cards need it to lead to the right report. A route without params is
  // read as one without a reference.
  const { read, report, referenceNo, pdf, pdfErrorSheet, choiceSheet, bottomButtonAction } =
    useCommercialRiskReportDetail(route.params?.referenceNo);

  return (
    <ReportPage
      screenName={ScreenNames.CommercialRiskReportDetail}
      share={PDF_SHARE_CONFIG_CHECK_REPORT}
      pdf={pdf}
      pdfErrorSheet={pdfErrorSheet}
      isLoading={read.kind === 'loading'}
      button={{ title: 'Yeni Rapor Al', onPress: bottomButtonAction, ...IDs.newReport }}
    >
      <UnreadReport read={read} texts={WITHOUT_REPORT} urunTipi={1} />
      {report && (
        <>
          <ReportInfoList items={getRiskReportInfoItems(report)} />
          <CommercialLimits report={report} referenceNo={referenceNo} />
          <Notice text="Ticari Risk Raporu içerisine yeni alanlar eklendi. Keşfetmek için raporu PDF olarak görüntüleyin.">
            <Button variant="outline" size="md" title="PDF Görüntüle" onPress={() => showPdf(pdf)} />
          </Notice>
          <ControlSection data={controlsOf(report)} titleIds={IDs.financialControlTitle} />
          <RiskReportPackages
            report={report}
            kind="commercial"
            ids={IDs.availablePackages}
            cardIds={IDs.packageCards}
          />
          <LegalNotices kind="riskReportLegalWarning" sheetIds={IDs.legalWarningsModal} />
        </>
      )}
      <CommercialNewReportSheets sheet={choiceSheet} />
    </ReportPage>
  );
}
