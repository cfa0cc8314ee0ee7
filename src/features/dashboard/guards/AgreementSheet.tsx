/*
 * Reads the membership agreement and shows it in a sheet with its usual ways out switched off. The
 * state of that read drives both the text and the button, and what approval does is left to the
 * owner.
 */
import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { useRead } from '@/components/screenHooks/useRead';
import { LoadedTextWall } from '@/components/TextWall/LoadedTextWall';
import { readAgreementText } from '@/features/auth/agreementText/readAgreementText';
import { authService } from '@/features/auth/authService';
import { AGREEMENT_TYPE } from '@/features/auth/constants';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

const { afterAuthAgreement } = authService.endpoints;

interface AgreementSheetProps {
  sheet: SheetControl;
  /**
   * Typed `unknown` so that an async handler fits too; its result is not used here.
   */
  onApprove: () => unknown;
}

/** The membership agreement. Only its approval ends it. */
export function AgreementSheet({ sheet, onApprove }: AgreementSheetProps) {
  const { t } = useAppTranslation();
  const text = useRead(afterAuthAgreement, { agreementType: AGREEMENT_TYPE.MEMBERSHIP }, readAgreementText);
  // While this holds, the button says so and has no handler, so nobody can approve a text that has
  // not come yet.
  const isLoading = text.kind === 'loading';

  return (
    <CommonBottomSheetModal
      sheet={sheet}
      snapPoints={['84%']}
      isFlex
      noClosable
      noCross
      hideIndicator
      disableBackdropPress
    >
      <LoadedTextWall
        commits
        read={text}
        title={t('register.membership.title')}
        buttonTitle={t(isLoading ? 'common.loading' : 'common.readandapprove')}
        onPress={isLoading ? undefined : onApprove}
      />
    </CommonBottomSheetModal>
  );
}
