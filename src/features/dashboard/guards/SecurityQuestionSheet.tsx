import type { RefObject } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { InfoBox } from '@/components/InfoBox/InfoBox';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { useNoticeHeight } from './useNoticeHeight';

/** Comes back at every return to the dashboard, until the question's own screen has saved one. */
export function SecurityQuestionSheet({ ref }: { ref: RefObject<BottomSheetHandle | null> }) {
  const { t } = useAppTranslation();
  const height = useNoticeHeight({ share: 0.4, needed: 310 });

  function chooseQuestion() {
    ref.current?.close();
    navigate(ScreenNames.SecurityQuestionScreen);
  }

  return (
    <CommonBottomSheetModal ref={ref} snapPoints={[height]} noClosable noCross hideIndicator disableBackdropPress>
      <InfoBox
        iconName="question"
        backgroundColor="primary"
        title={t('common.securityquestion.title')}
        subTitle={t('common.securityquestion.explanation.1')}
        buttonTitle={t('common.continue.button')}
        onPress={chooseQuestion}
      />
    </CommonBottomSheetModal>
  );
}
