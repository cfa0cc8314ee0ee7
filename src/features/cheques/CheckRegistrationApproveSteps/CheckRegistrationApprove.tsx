import { useFormState, type UseFormReturn } from 'react-hook-form';
import { boolean, object } from 'yup';

import { Button } from '@/components/Button/Button';
import { Col } from '@/components/Col/Col';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Form } from '@/components/Form/Form';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { FormErrorMessage } from '@/components/FormErrorMessage/FormErrorMessage';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { CheckInfo, RegisteredCheck } from '../chequeTypes';
import { ClarificationSheet } from '../parts/ClarificationSheet';
import { StepPage, type StepPageProps } from '../parts/StepPage';
import { SummaryRows } from '../parts/SummaryRows';
import { CLARIFICATION_BOX } from '../parts/useClarificationText';
import type { CheckEntry } from './checkRequests';
import { summaryRowsOf } from './summaryRows';
import { useCheckRegistrationApprove } from './useCheckRegistrationApprove';

const UNREAD = 'checkregistration.clarificationrequired';
const validationSchema = object({ clarificationText: boolean().required(UNREAD).isTrue(UNREAD) });

type Clarification = Record<typeof CLARIFICATION_BOX.name, boolean>;

interface CheckRegistrationApproveProps {
  page: Omit<StepPageProps, 'footer' | 'children'>;
  check: CheckInfo;
  entry: CheckEntry;
  updated: RegisteredCheck | null;
}

export function CheckRegistrationApprove({ page, check, entry, updated }: CheckRegistrationApproveProps) {
  const { c } = useAppTranslation();
  const { register, save, update, mismatchSheet, isSubmitting } = useCheckRegistrationApprove(entry);
  const mismatch = c('checkregistersystem.mismatchinformation.title');
  // Not in the footer, which begins anew when a turned phone takes it into the page.
  const form = useFormHandler<Clarification>({ validationSchema, defaultValues: { clarificationText: false } });

  const footer = updated ? (
    <Button commits title="Çeki Güncelle" disabled={isSubmitting} onPress={() => update(updated)} />
  ) : (
    <SaveAfterReading form={form} disabled={isSubmitting} onSave={register} />
  );

  return (
    <StepPage {...page} footer={footer}>
      <StepLayout explanation="İlgili çek aşağıdaki bilgilerle sisteme kaydedilecektir. Lütfen bilgilerinizi kontrol ederek işleminizi onaylayın">
        <SummaryRows rows={summaryRowsOf(check, entry, updated)} />
      </StepLayout>
      <ClarificationSheet form={form} />
      <ConfirmationModal
        commits
        sheet={mismatchSheet}
        title={mismatch.value || 'Çek Bilgisi Uyuşmazlığı'}
        description={
          mismatch.desc ||
          'İlgili çek daha önce farklı bilgilerle sisteme kaydedilmiştir.Girdiğiniz bilgilerininin doğruluğunu onaylıyor musunuz?'
        }
        confirmButtonText="Onayla"
        onConfirm={save}
      />
    </StepPage>
  );
}

interface SaveAfterReadingProps {
  form: UseFormReturn<Clarification>;
  disabled: boolean;
  onSave: () => unknown;
}

function SaveAfterReading({ form, disabled, onSave }: SaveAfterReadingProps) {
  const { errors } = useFormState({ control: form.control });

  return (
    <>
      <Col pb={8}>
        <Form methods={form} fields={[{ ...CLARIFICATION_BOX, notCol: true }]} />
        <FormErrorMessage message={errors.clarificationText?.message} uniqueId={CLARIFICATION_BOX.name} />
      </Col>
      <Button commits title="Çeki Kaydet" disabled={disabled} onPress={() => form.handleSubmit(onSave)()} />
    </>
  );
}
