import type { Sheet } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** Why the past reports did not open: the message of a failure, or else that the member may not see them. */
export function UnauthorizedSheet({ sheet }: { sheet: Sheet<string | undefined> }) {
  const { c } = useAppTranslation();
  const denial = c('common.unauthorizedmessage').desc || 'Bu sayfayı görüntülemek için yetkiniz bulunmamaktadır.';

  return (
    <NoticeSheet
      sheet={sheet}
      snapPoints={['45%']}
      title={c('common.unauthorizedtransaction').value || 'Uyarı'}
      subTitle={sheet.subject || denial}
      buttonTitle={c('common.ok').value || 'Tamam'}
    />
  );
}
