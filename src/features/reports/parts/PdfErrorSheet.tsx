import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** Tells that a report's PDF could not be had. */
export function PdfErrorSheet({ sheet }: { sheet: SheetControl }) {
  const { t, c } = useAppTranslation();

  return (
    <NoticeSheet
      sheet={sheet}
      snapPoints={['45%']}
      isPadding={false}
      iconName="documentPdf"
      title={t('financialcompass.cannotcreatepdfreport')}
      subTitle={c('financialcompass.cannotcreatepdfreport').desc}
      buttonTitle={t('common.okey.button')}
    />
  );
}
