import { NoticeSheet, type NoticeSheetProps } from '@/components/NoticeSheet/NoticeSheet';

interface ForgetOwnerSheetProps extends Pick<NoticeSheetProps, 'sheet' | 'onClose' | 'disableSessionControl'> {
  /** Neither answer closes the sheet: these handlers do. */
  onForget: () => unknown;
  onKeep: () => void;
}

/** Asks before the device forgets the member whom it is bound to. */
export function ForgetOwnerSheet({ onForget, onKeep, ...sheetProps }: ForgetOwnerSheetProps) {
  return (
    <NoticeSheet
      staysOpen
      commits
      snapPoints={['55%']}
      {...sheetProps}
      iconName="infoMessageWhite"
      backgroundColor="primary"
      title="Bilgileriniz Silinecek"
      subTitle="İşleme devam ettiğinizde kayıtlı giriş bilgileriniz silinecek."
      buttonTitle="Devam Et"
      onPress={onForget}
      textButtonTitle="Vazgeç"
      textButtonOnPress={onKeep}
    />
  );
}
