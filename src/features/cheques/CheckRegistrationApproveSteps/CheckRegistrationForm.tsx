import { useFormState } from 'react-hook-form';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { BankLogo } from '@/components/BankLogo/BankLogo';
import { Button } from '@/components/Button/Button';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Form } from '@/components/Form/Form';
import { Gap } from '@/components/Gap/Gap';
import { ReadState } from '@/components/ReadState/ReadState';
import { canRetry } from '@/components/screenHooks/useRead';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import { eftLogoUri } from '@/services/pictureUris';

import { useCheckRegistrationForm, type CheckFormProps } from './useCheckRegistrationForm';

const NO_CURRENCIES = { failed: 'Döviz cinsleri şu anda görüntülenemiyor.' };

export function CheckRegistrationForm(props: CheckFormProps) {
  const { check, updated, onLeave } = props;
  const { form, fields, currencyList, leavingSheet, isVerifying, submit } = useCheckRegistrationForm(props);
  const { isSubmitSuccessful } = useFormState({ control: form.control });

  // The form works without the list, so what a press has brought may stand beside its failure.
  const missingCurrencies = canRetry(currencyList) && (
    <>
      <ReadState read={currencyList} texts={NO_CURRENCIES} compact />
      {isSubmitSuccessful && <ErrorLine />}
    </>
  );

  return (
    <>
      <Gap size={16} />
      <BankLogo variant="page" uri={eftLogoUri(check.checkEftCode)} name={check.checkBankName} />
      <Gap size={8} />
      <StepLayout
        explanation={`Lütfen ${updated ? 'düzenlemek' : 'kayıt etmek'} istediğiniz çekin bilgilerini girin.`}
        notice={missingCurrencies || undefined}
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
