import type { RefObject } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { InfoBox } from '@/components/InfoBox/InfoBox';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** Comes back at every return to the dashboard, until the question's own screen has saved one. */
export function SecurityQuestionSheet({ ref }: { ref: RefObject<BottomSheetHandle | null> }) {
  const { t } = useAppTranslation();

  function chooseQuestion() {
    ref.current?.close();
    navigate(ScreenNames.SecurityQuestionScreen);
  }

  return (
    <CommonBottomSheetModal ref={ref} snapPoints={['40%']} noClosable noCross hideIndicator disableBackdropPress>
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
