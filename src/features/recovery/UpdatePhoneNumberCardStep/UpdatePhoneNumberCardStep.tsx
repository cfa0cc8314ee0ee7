import { Keyboard } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Form } from '@/components/Form/Form';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { updatePhoneNumberCardFields } from '@/features/auth/forms/fields';
import { UpdatePhoneNumberCardsStepSchema } from '@/features/auth/forms/schemas';
import type { CardDigits } from '@/features/registration/CardValStep/useCardValStep';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { RecoveryStep } from '../parts/RecoveryStep';
import { maskPhone, normalizePhone } from '../phoneNumbers';
import { UpdatePhoneNumberCardStepIDs } from '../RecoveryIDs';
import { useUpdatePhoneNumber } from '../useUpdatePhoneNumber';

const questionAbout = (bankPhone: string) =>
  'Değiştirmek istediğiniz telefon numarası ile bankada kayıtlı telefon numarası farklıdır.\n\n' +
  `${maskPhone(bankPhone)} numarası ile devam etmek istiyor musunuz?`;

export function UpdatePhoneNumberCardStep({ route: { params = {} } }: ScreenProps<'UpdatePhoneNumberCardStep'>) {
  const { t } = useAppTranslation();
  const { checkCard, handleUpdatePhoneNumber2 } = useUpdatePhoneNumber(params.flowType);
  const form = useFormHandler({ validationSchema: UpdatePhoneNumberCardsStepSchema });
  const confirmation = useSheet<string>();

  /** No code goes to another number than the typed one before the member has agreed. */
  async function compare(card: CardDigits, phoneAtBank: string) {
    const [entered, known] = [params.enteredPhone, phoneAtBank].map(phone => normalizePhone(phone ?? ''));
    if (!entered || !known || entered === known) return handleUpdatePhoneNumber2(card);
    Keyboard.dismiss();
    confirmation.open(phoneAtBank);
  }

  const probe = (card: CardDigits) => checkCard(card, phoneAtBank => compare(card, phoneAtBank));

  return (
    <RecoveryStep
      explanationKey="common.card.explanation.1"
      buttonKey="common.update.button"
      ids={UpdatePhoneNumberCardStepIDs}
      onSubmit={() => form.handleSubmit(probe)()}
    >
      <Form methods={form} fields={updatePhoneNumberCardFields} />
      <ConfirmationModal
        commits
        sheet={confirmation}
        title="Telefon No Güncelleme"
        description={questionAbout(confirmation.subject ?? '')}
        confirmButtonText={t('common.continue.button')}
        onConfirm={() => void handleUpdatePhoneNumber2(form.getValues())}
        compactText
      />
    </RecoveryStep>
  );
}
