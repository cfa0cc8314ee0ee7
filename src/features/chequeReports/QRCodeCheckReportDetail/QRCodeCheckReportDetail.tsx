import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { useTheme } from '@/components/theme/useTheme';
import { ReminderDialog } from '@/features/cheques/parts/ReminderDialog';
import { LegalNotices } from '@/features/reports/reportPage/LegalNotices';
import { ReportInfoList } from '@/features/reports/reportPage/ReportInfoList';
import { ReportPage } from '@/features/reports/reportPage/ReportPage';
import { UnreadReport } from '@/features/reports/reportPage/UnreadReport';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ChequeReportPackages } from '../parts/ChequeReportPackages';
import { StatusCards } from '../parts/status/StatusCards';
import { useElementIds } from '../parts/useElementIds';
import { WITHOUT_REPORT } from '../useChequeReport';
import { CheckDetailsSection } from './CheckDetailsSection';
import { DrawerSection } from './DrawerSection';
import type { QrReport, ReportNotice } from './readQrReport';
import { useQRCodeCheckReportDetail } from './useQRCodeCheckReportDetail';

const NAME = 'Karekodlu Çek Raporu';
const PDF_SHARE_CONFIG = { subject: NAME, title: NAME, message: `${NAME}.`, fileName: `${NAME}.pdf` };

/** A bought report on one cheque and its drawer. */
export function QRCodeCheckReportDetail({ route }: ScreenProps<'QRCodeCheckReportDetail'>) {
  const { t } = useAppTranslation();
  const ids = useElementIds();
  const { view, pdf, pdfErrorSheet, scanAnother } = useQRCodeCheckReportDetail(route.params?.referenceNo);
  const report = view.value;

  return (
    <ReportPage
      screenName={ScreenNames.QRCodeCheckReportDetail}
      share={PDF_SHARE_CONFIG}
      pdf={pdf}
      pdfErrorSheet={pdfErrorSheet}
      isLoading={view.kind === 'loading'}
      button={{ title: t('common.buynewreport.button'), onPress: scanAnother, ...ids.button('newReport') }}
    >
      <UnreadReport read={view} texts={WITHOUT_REPORT} urunTipi={4} />
      {report && (
        <>
          <Findings report={report} />
          <ChequeReportPackages variant="qrReport" isAboutMember={report.isAboutMember} />
          <LegalNotices kind="qrCheckReportLegalWarning" sheetIds={ids.modal('legalWarningsModal')} />
        </>
      )}
    </ReportPage>
  );
}

function Findings({ report: { infoItems, status, notices, cheque, drawer } }: { report: QrReport }) {
  const remarks = notices.map((notice, index) => <Remark key={index} {...notice} />);

  return (
    <>
      <ReportInfoList items={infoItems} />
      {status && <StatusCards status={status} place="report" />}
      {!drawer && remarks}
      <CheckDetailsSection cheque={cheque} />
      {drawer && remarks}
      {drawer && <DrawerSection drawer={drawer} />}
    </>
  );
}

function Remark({ kind, title, text }: ReportNotice) {
  const { colors } = useTheme().theme;
  if (kind === 'reminder') return <ReminderDialog visible message={text} />;

  return (
    <AlertMessage
      visible
      showCloseButton={false}
      textTitle={title}
      text={text}
      containerStyle={{ marginTop: 0, marginBottom: 0, backgroundColor: colors.background }}
    />
  );
}
