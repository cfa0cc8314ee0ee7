import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { ReadState } from '@/components/ReadState/ReadState';
import type { Read } from '@/components/screenHooks/useRead';
import { TextWall } from '@/components/TextWall/TextWall';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ConsentHtmlViewer } from './ConsentHtmlViewer';
import { CONSENT_LABELS, CONSENT_TITLES } from './consentTexts';
import type { ConsentBox } from './useConsentBox';

interface ConsentSheetProps {
  box: ConsentBox;
  ids?: Partial<Record<'sheet' | 'content', ElementIdProps>>;
}

interface ClarificationSheetProps extends ConsentSheetProps {
  text: Read<string>;
  height: `${number}%`;
}

export function ClarificationSheet({ box, text, height, ids }: ClarificationSheetProps) {
  const { t } = useAppTranslation();

  return (
    <CommonBottomSheetModal
      sheet={box.sheet}
      snapPoints={[height]}
      isFlex
      noCross
      enableContentPanningGesture={false}
      onClose={box.untickIfUnread}
      {...ids?.sheet}
    >
      {text.kind === 'ready' || text.kind === 'loading' ? (
        <TextWall
          title={t(CONSENT_TITLES.clarification)}
          text={text.value}
          buttonTitle={t('common.read.button')}
          onPress={box.approve}
          {...ids?.content}
        />
      ) : (
        <ReadState read={text} />
      )}
    </CommonBottomSheetModal>
  );
}

export function ExplicitConsentSheet({ box, ids, consent }: ConsentSheetProps & { consent: 'access' | 'process' }) {
  const { t, c } = useAppTranslation();

  return (
    <CommonBottomSheetModal
      sheet={box.sheet}
      snapPoints={['55%']}
      isFlex
      noCross
      enableContentPanningGesture={false}
      {...ids?.sheet}
    >
      <ConsentHtmlViewer
        title={t(CONSENT_TITLES[consent])}
        html={c(CONSENT_LABELS[consent]).desc}
        buttonTitle={t('common.readandapprove')}
        onApprove={box.approve}
        testID={ids?.content?.testID}
      />
    </CommonBottomSheetModal>
  );
}
