import { BankLogo } from '@/components/BankLogo/BankLogo';
import { Button } from '@/components/Button/Button';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Form } from '@/components/Form/Form';
import { Gap } from '@/components/Gap/Gap';
import { StepLayout } from '@/features/registration/parts/StepLayout';
import { eftLogoUri } from '@/services/pictureUris';

import { useCheckRegistrationForm, type CheckFormProps } from './useCheckRegistrationForm';

export function CheckRegistrationForm(props: CheckFormProps) {
  const { check, updated, onLeave } = props;
  const { form, fields, leavingSheet, isVerifying, submit } = useCheckRegistrationForm(props);

  return (
    <>
      <Gap size={16} />
      <BankLogo variant="page" uri={eftLogoUri(check.checkEftCode)} name={check.checkBankName} />
      <Gap size={8} />
      <StepLayout
        explanation={`Lütfen ${updated ? 'düzenlemek' : 'kayıt etmek'} istediğiniz çekin bilgilerini girin.`}
        footer={<Button title="Devam Et" disabled={isVerifying} onPress={submit} />}
      >
        <Form methods={form} fields={fields} />
      </StepLayout>
      <ConfirmationModal
        sheet={leavingSheet}
        title="Emin misiniz?"
        description="Yaptığınız değişiklikleri kaydetmeden çıkmak istediğinize emin misiniz?"
        confirmButtonText="Devam Et"
        cancelButtonText="Kaydetmeden Çık"
        onCancel={onLeave}
      />
    </>
  );
}
