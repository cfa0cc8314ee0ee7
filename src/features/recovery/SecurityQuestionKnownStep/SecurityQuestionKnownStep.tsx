import { useSheet } from '@/components/BottomSheet/useSheet';
import { Form } from '@/components/Form/Form';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useFocus } from '@/components/screenHooks/useFocus';
import { SecurityQuestionKnownStepFields } from '@/features/auth/forms/fields';
import { SecurityQuestionKnownStepSchema } from '@/features/auth/forms/schemas';
import { PhoneUpdateSheet } from '@/features/auth/parts/PhoneUpdateSheet';
import { TextLink } from '@/features/auth/parts/TextLink';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { RecoveryStep } from '../parts/RecoveryStep';
import { SecurityQuestionKnownStepIDs as IDs } from '../RecoveryIDs';
import { useSecurityQuestionKnown } from './useSecurityQuestionKnown';

export function SecurityQuestionKnownStep({ route: { params = {} } }: ScreenProps<'SecurityQuestionKnownStep'>) {
  const { t } = useAppTranslation();
  const form = useFormHandler({
    validationSchema: SecurityQuestionKnownStepSchema,
    defaultValues: { guvenlikSorusu: 'Güvenlik Sorusu', girilenCevap: '' },
  });
  const phoneSheet = useSheet();
  const { handleVerifySecurityQuestion, askCreditHistory } = useSecurityQuestionKnown(params, phoneSheet);
  const fields = SecurityQuestionKnownStepFields({ guvenlikSorusu: params.securityQuestion?.soruIcerik ?? '' });

  useFocus(() => form.resetField('girilenCevap'));

  return (
    <RecoveryStep
      explanationKey="common.securityquestion.explanation.3"
      ids={IDs}
      onSubmit={() => form.handleSubmit(handleVerifySecurityQuestion)()}
      link={
        <TextLink title={t('common.forgotsecurityquestions.link')} onPress={askCreditHistory} {...IDs.forgotAnswer} />
      }
    >
      <Form methods={form} fields={fields} />
      <PhoneUpdateSheet sheet={phoneSheet} message={t('common.updatephone.error.1')} snapPoints={['50%']} />
    </RecoveryStep>
  );
}
