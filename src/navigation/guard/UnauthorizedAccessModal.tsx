import { useEffect } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { hideUnauthorizedBottomSheet } from '@/store/unauthorizedAccessSection';

export function UnauthorizedAccessModal() {
  const denial = useAppSelector(state => state.unauthorizedAccess);
  const dispatch = useAppDispatch();
  const sheet = useSheet();
  const hide = () => dispatch(hideUnauthorizedBottomSheet());

  // Each denial is an object of its own: a link closes the sheet of the last one, and its page may be denied as well.
  useEffect(() => {
    if (denial.showBottomSheet) sheet.open();
  }, [denial, sheet]);

  return (
    <NoticeSheet
      sheet={sheet}
      snapPoints={['45%']}
      onClose={hide}
      title={denial.title}
      subTitle={denial.message}
      buttonTitle="Tamam"
      onPress={hide}
    />
  );
}
