import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { ReadState } from '@/components/ReadState/ReadState';
import { IDLE } from '@/components/screenHooks/useRead';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import { ScreenNames } from '@/navigation/screenNames';

import { ScannedCheck } from '../parts/ScannedCheck';
import { StepPage } from '../parts/StepPage';
import { useCheckCancellation } from './useCheckCancellation';

export function CheckCancellation() {
  const { check, handleCancelCheck, isCancelling } = useCheckCancellation();
  const confirmation = useSheet();

  const footer = check && <Button title="Devam Et" disabled={isCancelling} onPress={() => confirmation.open()} />;

  return (
    <StepPage screenName={ScreenNames.CheckCancellation} title="Çek Kaydını İptal Et" footer={footer}>
      {check ? (
        <StepLayout explanation="Lütfen iptal etmek istediğiniz çek bilgilerini kontrol edin.">
          <ScannedCheck check={check} />
        </StepLayout>
      ) : (
        <ReadState read={IDLE} />
      )}
      <ConfirmationModal
        commits
        sheet={confirmation}
        title="Emin misiniz?"
        description="Çek kaydını iptal ettiğiniz takdirde, ilgili çek, çek kayıt sisteminden silinecektir."
        confirmButtonText="Çek Kaydını İptal Et"
        onConfirm={handleCancelCheck}
      />
    </StepPage>
  );
}
