/*
 * Lays out the page of a bought cheque report from what `useCheckReportDetail` returns. The read
 * itself is handed to `UnreadReport`, and the facts, the drawer's record, the packages and the
 * legal text appear once it has a value. A new report starts at the page's button, goes through
 * the sheet that asks whom it is for, and may meet the same-day warning. The hook supplies the
 * props of both, so this component keeps no state of its own.
 */
import { SameDayReportModal } from '@/features/reports/newReport/SameDayReportModal';
import { Notice } from '@/features/reports/parts/Notice';
import { LegalNotices } from '@/features/reports/reportPage/LegalNotices';
import { ReportInfoList } from '@/features/reports/reportPage/ReportInfoList';
import { ReportOperations } from '@/features/reports/reportPage/ReportOperations';
import { ReportPage } from '@/features/reports/reportPage/ReportPage';
import { UnreadReport } from '@/features/reports/reportPage/UnreadReport';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ChequeReportPackages } from '../parts/ChequeReportPackages';
import { ForWhomSheet } from '../parts/ForWhomSheet';
import { useElementIds } from '../parts/useElementIds';
import { WITHOUT_REPORT } from '../useChequeReport';
import { DrawerRecord } from './DrawerRecord';
import { useCheckReportDetail } from './useCheckReportDetail';

const NAME = 'Veltora Çek Raporu';
/**
 * The file is named after `NAME` as well, so the PDF is shared as `Veltora Çek Raporu.pdf`.
 */
const PDF_SHARE_CONFIG_CHECK_REPORT = {
  subject: NAME,
  title: NAME,
  message: 'Veltora Çek Raporum ektedir.',
  fileName: `${NAME}.pdf`,
};

/** A bought report on a drawer, who may be the member. */
export function CheckReportDetail({ route }: ScreenProps<'CheckReportDetail'>) {
  const { t } = useAppTranslation();
  const ids = useElementIds();
  // The route may come without parameters, and the hook is then called with no reference number.
  const { view, pdf, pdfErrorSheet, openBuyNewReportModal, choice, warning } = useCheckReportDetail(
    route.params?.referenceNo,
  );
  // Every part below that says something about the drawer waits for this value, so a failed read
  // cannot pass for a report without cheques.
  const report = view.value;

  // An absent `record` brings the notice that no cheque was reported, so it must stand for exactly
  // that and never for a body that failed to come. The sheet and the warning are outside the check
  // on `report`: buying a new report does not depend on this one having been read.
  return (
    <ReportPage
      screenName={ScreenNames.CheckReportDetail}
      title={t('financialreports.checkreport.title')}
      share={PDF_SHARE_CONFIG_CHECK_REPORT}
      pdf={pdf}
      pdfErrorSheet={pdfErrorSheet}
      isLoading={view.kind === 'loading'}
      button={{ title: t('common.buynewreport.title'), onPress: openBuyNewReportModal, ...ids.button('buynewreport') }}
    >
      <UnreadReport read={view} texts={WITHOUT_REPORT} urunTipi={2} />
      {report && (
        <>
          <ReportInfoList items={report.infoItems} />
          {report.record ? (
            <DrawerRecord record={report.record} />
          ) : (
            <Notice text="Rapor tarihi itibarıyla ZRV’ye bildirilen herhangi bir çek bilgisi bulunmamaktadır." />
          )}
          <ChequeReportPackages variant="checkReport" isAboutMember={report.isAboutMember} />
          <ReportOperations ids={{ title: ids.text('reportActionsTitle') }} />
          <LegalNotices kind="indexedCheckReportLegalWarning" />
        </>
      )}

      <ForWhomSheet
        {...choice}
        ids={{
          icon: ids.icon('buyNewReportIcon'),
          title: ids.text('buyNewReportTitle'),
          subTitle: ids.text('buyNewReportSubtitle'),
          button: ids.button('buyForMyCompany'),
          textButton: ids.button('buyForOther'),
        }}
      />
      <SameDayReportModal
        {...warning}
        buttonTitle={t('common.newreportformyself.button')}
        ids={{
          icon: ids.icon('sameDayWarningIcon'),
          title: ids.text('sameDayWarningTitle'),
          subTitle: ids.text('sameDayWarningSubtitle'),
          button: ids.button('handleSameDayWarningContinue'),
          textButton: ids.button('handleViewLastReportPress'),
        }}
      />
    </ReportPage>
  );
}
