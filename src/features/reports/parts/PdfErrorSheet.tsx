/*
 * Fills a notice sheet with fixed texts, while the caller owns the sheet and opens it. One CMS key
 * serves twice: `t` gives the title, the `desc` of `c` the sentence below.
 */
import { NoticeSheet, type NoticeSheetProps } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** Tells that a report's PDF could not be had. */
export function PdfErrorSheet(props: Pick<NoticeSheetProps, 'sheet' | 'ids' | 'testID'>) {
  const { t, c } = useAppTranslation();

  return (
    <NoticeSheet
      {...props}
      snapPoints={['45%']}
      isPadding={false}
      iconName="documentPdf"
      title={t('financialcompass.cannotcreatepdfreport')}
      subTitle={c('financialcompass.cannotcreatepdfreport').desc}
      buttonTitle={t('common.okey.button')}
    />
  );
}
