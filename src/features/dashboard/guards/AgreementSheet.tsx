import type { Ref } from 'react';

import { CommonBottomSheetModal, type BottomSheetHandle } from '@/components/BottomSheet/CommonBottomSheetModal';
import { TextWall } from '@/components/TextWall/TextWall';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { DashboardGuards } from './useDashboardGuards';

interface AgreementSheetProps {
  ref: Ref<BottomSheetHandle>;
  guards: DashboardGuards;
}

/** The membership agreement. Only its approval ends it. */
export function AgreementSheet({ ref, guards }: AgreementSheetProps) {
  const { t } = useAppTranslation();
  const { agreementData, agreementIsLoading, approveAgreement, fetchAgreement } = guards;

  return (
    <CommonBottomSheetModal ref={ref} snapPoints={['84%']} isFlex noClosable noCross hideIndicator disableBackdropPress>
      <TextWall
        title={t('register.membership.title')}
        text={agreementData?.agreementContent}
        buttonTitle={t(agreementIsLoading ? 'common.loading' : 'common.readandapprove')}
        onPress={agreementIsLoading ? undefined : approveAgreement}
        onMissingText={agreementIsLoading ? undefined : fetchAgreement}
      />
    </CommonBottomSheetModal>
  );
}
