import type { Sheet } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface PaymentErrorSheetProps {
  /** Opened with the reason. */
  sheet: Sheet<string>;
  onClose?: () => void;
}

/** Tells why a payment cannot go on, and leaves the member where they can put it right. */
export function PaymentErrorSheet({ sheet, onClose }: PaymentErrorSheetProps) {
  const { t } = useAppTranslation();

  return (
    <NoticeSheet
      sheet={sheet}
      onClose={onClose}
      title="İşleminize devam edilemiyor"
      subTitle={sheet.subject || 'Lütfen girdiğiniz bilgileri kontrol edip tekrar deneyiniz.'}
      buttonTitle={t('packages.tryagain')}
    />
  );
}
