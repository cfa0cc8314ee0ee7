import { Form } from '@/components/Form/Form';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useFocus } from '@/components/screenHooks/useFocus';
import { USER_TYPE } from '@/features/auth/constants';
import { getUpdatePhoneNumberHelpCenterFields } from '@/features/auth/forms/fields';
import { UpdatePhoneNumberHelpCenterSchema } from '@/features/auth/forms/schemas';
import type { ScreenProps } from '@/navigation/routeParams';
import { clearError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { RecoveryStep } from '../parts/RecoveryStep';
import { UpdatePhoneNumberHelpCenterFormStepIDs } from '../RecoveryIDs';
import { useUpdatePhoneNumberHelpCenterFormStep } from './useUpdatePhoneNumberHelpCenterFormStep';

/** A phone update for somebody who has not got past the login screen. */
export function UpdatePhoneNumberHelpCenterFormStep({ route }: ScreenProps<'UpdatePhoneNumberHelpCenterFormStep'>) {
  const { memberType = USER_TYPE.INDIVIDUAL } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { showIdentityFields, onSubmit } = useUpdatePhoneNumberHelpCenterFormStep(memberType);
  const form = useFormHandler({
    validationSchema: UpdatePhoneNumberHelpCenterSchema({ memberType, requireIdentity: showIdentityFields }),
    defaultValues: { tckn: '', vkn: '', phoneNumber: '' },
  });

  useFocus(() => dispatch(clearError()));

  return (
    <RecoveryStep
      explanationKey="common.updatephone.explanation.1"
      ids={UpdatePhoneNumberHelpCenterFormStepIDs}
      onSubmit={() => form.handleSubmit(onSubmit)()}
    >
      <Form methods={form} fields={getUpdatePhoneNumberHelpCenterFields({ memberType, showIdentityFields })} />
    </RecoveryStep>
  );
}
