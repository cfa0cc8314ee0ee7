import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { LoadedTextWall } from '@/components/TextWall/LoadedTextWall';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { DashboardGuards } from './useDashboardGuards';

interface AgreementSheetProps {
  sheet: SheetControl;
  guards: DashboardGuards;
}

/** The membership agreement. Only its approval ends it. */
export function AgreementSheet({ sheet, guards }: AgreementSheetProps) {
  const { t } = useAppTranslation();
  const { agreementText, approveAgreement } = guards;
  const agreementIsLoading = agreementText.kind === 'loading';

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
        read={agreementText}
        title={t('register.membership.title')}
        buttonTitle={t(agreementIsLoading ? 'common.loading' : 'common.readandapprove')}
        onPress={agreementIsLoading ? undefined : approveAgreement}
      />
    </CommonBottomSheetModal>
  );
}
