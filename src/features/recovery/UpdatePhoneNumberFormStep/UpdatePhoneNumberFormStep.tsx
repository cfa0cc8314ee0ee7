import { Form } from '@/components/Form/Form';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useFocus } from '@/components/screenHooks/useFocus';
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
  const { isAuthenticated, cellPhone, handleUpdatePhoneNumber } = useUpdatePhoneNumber(route.params?.flowType);
  const form = useFormHandler({
    validationSchema: UpdatePhoneNumberFormStepSchema(cellPhone),
    defaultValues: { phoneNumber: '' },
  });

  useFocus(() => dispatch(clearError()));

  return (
    <RecoveryStep
      explanationKey="common.updatephone.explanation.1"
      ids={UpdatePhoneNumberFormStepIDs}
      onSubmit={() => form.handleSubmit(handleUpdatePhoneNumber)()}
    >
      <Form methods={form} fields={isAuthenticated ? updatePhoneNumberAfterLoginFields({ cellPhone }) : [NEW_PHONE]} />
    </RecoveryStep>
  );
}
