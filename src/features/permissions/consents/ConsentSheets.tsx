/*
 * Puts the texts behind the consent boxes into bottom sheets. The caller's box drives them: its
 * `sheet` goes to the modal and its `approve` to the button under the text. The clarification
 * arrives as a read that the caller hands in, while an explicit consent is looked up in the
 * translations by its key.
 */
import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { ElementIdProps } from '@/components/elementIds/elementIds';
import type { ConsentBox } from '@/components/Form/useConsentBox';
import type { Read } from '@/components/screenHooks/useRead';
import { LoadedTextWall } from '@/components/TextWall/LoadedTextWall';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ConsentHtmlViewer } from './ConsentHtmlViewer';
import { CONSENT_LABELS, CONSENT_TITLES } from './consentTexts';

interface ConsentSheetProps {
  box: ConsentBox;
  ids?: Partial<Record<'sheet' | 'content', ElementIdProps>>;
}

interface ClarificationSheetProps extends ConsentSheetProps {
  text: Read<string>;
  height: `${number}%`;
}

/**
 * Closing runs `untickIfUnread`, which the explicit sheet does not pass on. The sheet does not
 * call `load` of `useClarificationAgreement` itself.
 */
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
      <LoadedTextWall
        read={text}
        title={t(CONSENT_TITLES.clarification)}
        buttonTitle={t('common.read.button')}
        onPress={box.approve}
        {...ids?.content}
      />
    </CommonBottomSheetModal>
  );
}

/**
 * Takes no 'clarification', whose text comes from the server. A key without a description leaves
 * the viewer with nothing to approve.
 */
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
