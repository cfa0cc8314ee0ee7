/*
 * Tells the member that they may not view a page; whoever owns the sheet opens it.
 */
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

export function UnauthorizedSheet({ sheet }: { sheet: SheetControl }) {
  const { c } = useAppTranslation();

  // `||` and not `??`, so that an empty text also gives way to the Turkish one.
  return (
    <NoticeSheet
      sheet={sheet}
      snapPoints={['45%']}
      title={c('common.unauthorizedtransaction').value || 'Uyarı'}
      subTitle={c('common.unauthorizedmessage').desc || 'Bu sayfayı görüntülemek için yetkiniz bulunmamaktadır.'}
      buttonTitle={c('common.ok').value || 'Tamam'}
    />
  );
}
