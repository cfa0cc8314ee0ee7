import { NoticeSheet, type NoticeSheetProps } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

interface ForWhomSheetProps extends Pick<NoticeSheetProps, 'sheet' | 'ids'> {
  /** Neither closes the sheet: the owner's actions do. */
  onMyself: () => unknown;
  onSomeoneElse: () => void;
}

/** Asks about whom a new cheque report is to be. */
export function ForWhomSheet({ onMyself, onSomeoneElse, ...sheetProps }: ForWhomSheetProps) {
  const { t } = useAppTranslation();
  const isCompany = useAppSelector(selectIsCommercial);

  return (
    <NoticeSheet
      {...sheetProps}
      isDismissAll
      staysOpen
      backgroundColor="primary"
      title={t('financialreports.getcheckreport.button')}
      subTitle={t('financialreports.getnewreport.title')}
      subTitleSize="md"
      buttonTitle={t(isCompany ? 'financialreports.formycompany' : 'common.newreportformyself.button')}
      onPress={onMyself}
      textButtonTitle={t('financialreports.forothercompanyorperson.link')}
      textButtonOnPress={onSomeoneElse}
    />
  );
}
