import { useEffect, useRef } from 'react';

import { type BottomSheetHandle, CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { InfoBox } from '@/components/InfoBox/InfoBox';
import { useTheme } from '@/components/theme/useTheme';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { hideUnauthorizedBottomSheet } from '@/store/unauthorizedAccessSection';

export function UnauthorizedAccessModal() {
  const { showBottomSheet, title, message } = useAppSelector(state => state.unauthorizedAccess);
  const dispatch = useAppDispatch();
  const { colors } = useTheme().theme;
  const sheet = useRef<BottomSheetHandle>(null);
  const hide = () => dispatch(hideUnauthorizedBottomSheet());

  useEffect(() => {
    if (showBottomSheet) sheet.current?.open();
    else sheet.current?.close();
  }, [showBottomSheet]);

  return (
    <CommonBottomSheetModal ref={sheet} snapPoints={['45%']} onClose={hide}>
      <InfoBox
        iconName="warning"
        iconColor={colors.error}
        backgroundColor={colors.error}
        title={title}
        subTitle={message}
        noLineCap
        buttonTitle="Tamam"
        onPress={hide}
      />
    </CommonBottomSheetModal>
  );
}
