import { useSheet } from '@/components/BottomSheet/useSheet';
import { Form } from '@/components/Form/Form';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useFocus } from '@/components/screenHooks/useFocus';
import { ComUserIdentityStepFields, IndUserIdentityStepFields } from '@/features/auth/forms/fields';
import { CommuserIdentityStepSchema, InduserIdentityStepSchema } from '@/features/auth/forms/schemas';
import { PhoneUpdateSheet } from '@/features/auth/parts/PhoneUpdateSheet';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { LoginType } from '@/store/authSection';

import { RecoveryStep } from '../parts/RecoveryStep';
import { UserIdentityStepIDs } from '../RecoveryIDs';
import { useUserIdentity, type IdentityValues } from './useUserIdentity';

const INDIVIDUAL = { fields: IndUserIdentityStepFields, schema: InduserIdentityStepSchema };
const COMMERCIAL = { fields: ComUserIdentityStepFields, schema: CommuserIdentityStepSchema };

export function UserIdentityStep({ route }: ScreenProps<'UserIdentityStep'>) {
  const { t } = useAppTranslation();
  const { fields, schema } = route.params?.loginType === LoginType.Commercial ? COMMERCIAL : INDIVIDUAL;
  const form = useFormHandler<IdentityValues>({
    validationSchema: schema,
    defaultValues: { tckn: '', vkn: '', dogumTarihi: '' },
    mode: 'onBlur',
  });
  const phoneSheet = useSheet();
  const { handleForgotPassword } = useUserIdentity(phoneSheet);

  useFocus(() => form.reset({ ...form.getValues(), dogumTarihi: '' }));

  return (
    <RecoveryStep
      explanationKey="forgotpassword.explanation.1"
      ids={UserIdentityStepIDs}
      onSubmit={() => form.handleSubmit(handleForgotPassword)()}
    >
      <Form methods={form} fields={fields} />
      <PhoneUpdateSheet
        sheet={phoneSheet}
        message={t('common.updatephone.forgotpasswordmodal')}
        flowType="forgotPassword"
        snapPoints={['50%']}
      />
    </RecoveryStep>
  );
}
