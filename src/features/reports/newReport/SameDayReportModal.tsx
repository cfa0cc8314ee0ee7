import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { NoticeSheet, type NoticeSheetProps } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface SameDayReportModalProps extends Pick<NoticeSheetProps, 'buttonTitle' | 'ids'> {
  testID?: string;
  sheet: SheetControl;
  title?: string;
  subTitle?: string;
  /** Buys again. Neither button closes the sheet: the owner's actions do. */
  onPrimaryButton?: () => void;
  /** Shows the last report. */
  onSecondaryButton?: () => void;
}

export const sameDayWarning = (productName: string) =>
  `Bugün içinde ${productName} almıştınız, son raporunuzu inceleyebilirsiniz.Yine de satın almaya devam etmek istiyor musunuz?`;

const RISK_REPORT_WARNING = sameDayWarning('Veltora Risk Raporu');

/** Warns a member who is about to buy a report for the second time today. */
export function SameDayReportModal({
  title = 'Uyarı',
  subTitle = RISK_REPORT_WARNING,
  onPrimaryButton,
  onSecondaryButton,
  ...sheetProps
}: SameDayReportModalProps) {
  const { t } = useAppTranslation();

  return (
    <NoticeSheet
      {...sheetProps}
      isDismissAll
      staysOpen
      backgroundColor="primary"
      title={title}
      subTitle={subTitle}
      subTitleSize="md"
      buttonTitle={sheetProps.buttonTitle ?? t('common.buynewreport.title')}
      onPress={onPrimaryButton}
      textButtonTitle="Son Raporu Görüntüle"
      textButtonOnPress={onSecondaryButton}
    />
  );
}
