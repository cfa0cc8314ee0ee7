import { useFormState } from 'react-hook-form';

import { Form } from '@/components/Form/Form';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { ReadState } from '@/components/ReadState/ReadState';
import { useFocus } from '@/components/screenHooks/useFocus';
import { canRetry } from '@/components/screenHooks/useRead';
import { NEW_PHONE, updatePhoneNumberAfterLoginFields } from '@/features/auth/forms/fields';
import { UpdatePhoneNumberFormStepSchema } from '@/features/auth/forms/schemas';
import type { ScreenProps } from '@/navigation/routeParams';
import { clearError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { RecoveryStep } from '../parts/RecoveryStep';
import { UpdatePhoneNumberFormStepIDs } from '../RecoveryIDs';
import { useUpdatePhoneNumber } from '../useUpdatePhoneNumber';

export function UpdatePhoneNumberFormStep({ route }: ScreenProps<'UpdatePhoneNumberFormStep'>) {
  const dispatch = useAppDispatch();
  const { isAuthenticated, cellPhone, cellPhoneRead, handleUpdatePhoneNumber } = useUpdatePhoneNumber(
    route.params?.flowType,
  );
  const form = useFormHandler({
    validationSchema: UpdatePhoneNumberFormStepSchema(cellPhone),
    defaultValues: { phoneNumber: '' },
  });
  const { isSubmitted } = useFormState({ control: form.control });
  const isUnread = canRetry(cellPhoneRead);
  const fields = isAuthenticated && !isUnread ? updatePhoneNumberAfterLoginFields({ cellPhone }) : [NEW_PHONE];

  useFocus(() => dispatch(clearError()));

  return (
    <RecoveryStep
      explanationKey="common.updatephone.explanation.1"
      ids={UpdatePhoneNumberFormStepIDs}
      onSubmit={() => form.handleSubmit(handleUpdatePhoneNumber)()}
      // The form works without the present number. Once it is sent, the place belongs to the server's answer.
      notice={isUnread && !isSubmitted ? <ReadState read={cellPhoneRead} compact /> : undefined}
    >
      <Form methods={form} fields={fields} />
    </RecoveryStep>
  );
}
