import {
  CommonBottomSheetModal,
  type CommonBottomSheetModalProps,
} from '@/components/BottomSheet/CommonBottomSheetModal';
import { SheetMessage } from '@/components/BottomSheet/SheetMessage';
import { Button } from '@/components/Button/Button';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface SameDayReportModalProps extends Omit<CommonBottomSheetModalProps, 'children'> {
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
    <CommonBottomSheetModal isDismissAll {...sheetProps}>
      <SheetMessage title={title} text={subTitle}>
        <Button title={t('common.buynewreport.title')} onPress={onPrimaryButton} />
        <Button variant="text" title="Son Raporu Görüntüle" underlined onPress={onSecondaryButton} />
      </SheetMessage>
    </CommonBottomSheetModal>
  );
}
