import {
  CommonBottomSheetModal,
  type CommonBottomSheetModalProps,
} from '@/components/BottomSheet/CommonBottomSheetModal';
import { InfoBox } from '@/components/InfoBox/InfoBox';

interface ForgetOwnerSheetProps extends Pick<CommonBottomSheetModalProps, 'ref' | 'onClose' | 'disableSessionControl'> {
  /** Neither answer closes the sheet: these handlers do. */
  onForget: () => unknown;
  onKeep: () => void;
}

/** Asks before the device forgets the member whom it is bound to. */
export function ForgetOwnerSheet({ onForget, onKeep, ...sheetProps }: ForgetOwnerSheetProps) {
  return (
    <CommonBottomSheetModal snapPoints={['55%']} {...sheetProps}>
      <InfoBox
        iconName="infoMessageWhite"
        backgroundColor="primary"
        title="Bilgileriniz Silinecek"
        subTitle="İşleme devam ettiğinizde kayıtlı giriş bilgileriniz silinecek."
        buttonTitle="Devam Et"
        onPress={onForget}
        textButtonTitle="Vazgeç"
        textButtonOnPress={onKeep}
      />
    </CommonBottomSheetModal>
  );
}
