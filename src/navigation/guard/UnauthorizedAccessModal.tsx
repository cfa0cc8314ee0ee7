import { useEffect } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { hideUnauthorizedBottomSheet } from '@/store/unauthorizedAccessSection';

export function UnauthorizedAccessModal() {
  const { showBottomSheet, title, message } = useAppSelector(state => state.unauthorizedAccess);
  const dispatch = useAppDispatch();
  const sheet = useSheet();
  const hide = () => dispatch(hideUnauthorizedBottomSheet());

  useEffect(() => {
    if (showBottomSheet) sheet.open();
    else sheet.close();
  }, [showBottomSheet, sheet]);

  return (
    <NoticeSheet
      sheet={sheet}
      snapPoints={['45%']}
      onClose={hide}
      title={title}
      subTitle={message}
      buttonTitle="Tamam"
      onPress={hide}
    />
  );
}
