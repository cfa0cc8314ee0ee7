import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SnapPoint } from '@/components/BottomSheet/snapPoints';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { InfoBox, type InfoBoxProps } from '@/components/InfoBox/InfoBox';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** A warning with "Tamam", unless it says otherwise. Each button closes the sheet before it acts. */
export interface ErrorSheetContent extends InfoBoxProps {
  snapPoints?: SnapPoint[];
}

export interface ErrorSheetHandle {
  show(content: ErrorSheetContent): void;
}

interface ErrorSheetProps extends ElementIdProps {
  buttonIds?: ElementIdProps;
  ref: Ref<ErrorSheetHandle>;
}

export function ErrorSheet({ ref, buttonIds, ...ids }: ErrorSheetProps) {
  const { t } = useAppTranslation();
  const sheet = useRef<BottomSheetHandle>(null);
  const [{ snapPoints, onPress, textButtonOnPress, ...box }, setContent] = useState<ErrorSheetContent>({});

  useImperativeHandle(ref, () => ({
    show(content) {
      setContent(content);
      sheet.current?.open();
    },
  }));

  function answer(action?: () => unknown) {
    sheet.current?.close();
    action?.();
  }

  return (
    <CommonBottomSheetModal ref={sheet} snapPoints={snapPoints} {...ids}>
      <InfoBox
        iconName="warning"
        buttonTitle={t('common.okey.button')}
        ids={{ buttons: buttonIds }}
        noLineCap
        noTitleLineCap
        {...box}
        onPress={() => answer(onPress)}
        textButtonOnPress={() => answer(textButtonOnPress)}
      />
    </CommonBottomSheetModal>
  );
}
