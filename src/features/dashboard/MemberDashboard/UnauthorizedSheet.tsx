import type { RefObject } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { InfoBox } from '@/components/InfoBox/InfoBox';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

export function UnauthorizedSheet({ sheet }: { sheet: RefObject<BottomSheetHandle | null> }) {
  const { c } = useAppTranslation();

  return (
    <CommonBottomSheetModal ref={sheet} snapPoints={['45%']}>
      <InfoBox
        iconName="warning"
        backgroundColor="error"
        title={c('common.unauthorizedtransaction').value || 'Uyarı'}
        subTitle={c('common.unauthorizedmessage').desc || 'Bu sayfayı görüntülemek için yetkiniz bulunmamaktadır.'}
        buttonTitle={c('common.ok').value || 'Tamam'}
        onPress={() => sheet.current?.close()}
      />
    </CommonBottomSheetModal>
  );
}
