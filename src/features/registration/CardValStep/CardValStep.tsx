import { useSheet } from '@/components/BottomSheet/useSheet';
import { Button } from '@/components/Button/Button';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Form } from '@/components/Form/Form';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import type { TransactionType } from '@/features/auth/constants';
import { cardValidationFields } from '@/features/auth/forms/fields';
import { cardValSchema } from '@/features/auth/forms/schemas';
import { reset } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { LoginPrompt } from '../parts/LoginPrompt';
import { RegisterIDs } from '../RegisterIDs';
import { cleanRegisterFormStepData, setCurrentStep } from '../registerSection';
import { useCardValStep, type CardCheck } from './useCardValStep';

interface CardValStepProps {
  transactionType: TransactionType;
  /** The host's screen name. */
  flow: string;
  /** Sends the one-time password to the phone that the bank knows. */
  handleExtras: () => unknown;
  /** The host's own check, which stores the masked phone. That is then shown before a code goes to it. */
  verifyCard?: CardCheck;
}

/** Finds a person's phone through one of their bank cards. */
export function CardValStep({ transactionType, flow, handleExtras, verifyCard }: CardValStepProps) {
  const { t } = useAppTranslation();
  const dispatch = useAppDispatch();
  const maskedCellPhone = useAppSelector(state => state.auth.maskedCellPhone ?? '');
  const form = useFormHandler({ validationSchema: cardValSchema });
  const confirmation = useSheet();
  const onAccepted = verifyCard ? () => confirmation.open() : handleExtras;
  const { handleSubmitCardVal } = useCardValStep(transactionType, onAccepted, verifyCard);

  function leaveForLogin() {
    dispatch(setCurrentStep('REGISTER_FORM'));
    dispatch(cleanRegisterFormStepData());
    reset(ScreenNames.Login);
  }

  const footer = (
    <>
      <Button
        title={t('common.continue.button')}
        onPress={() => form.handleSubmit(handleSubmitCardVal)()}
        {...RegisterIDs.cardValStep.submit}
      />
      <LoginPrompt onPress={leaveForLogin} {...RegisterIDs.cardValStep.toLogin} />
    </>
  );

  return (
    <StepLayout explanation={t('common.card.explanation.1')} footer={footer}>
      <Form methods={form} fields={cardValidationFields} screen={flow} />
      <ConfirmationModal
        sheet={confirmation}
        description={`${maskedCellPhone} numaralı hattınıza tek kullanımlık şifre gönderilecektir.`}
        confirmButtonText="Şifre Gönder"
        cancelButtonText="Kart No Değiştir"
        onConfirm={handleExtras}
        {...RegisterIDs.modals.cardConfirmation}
      />
    </StepLayout>
  );
}
