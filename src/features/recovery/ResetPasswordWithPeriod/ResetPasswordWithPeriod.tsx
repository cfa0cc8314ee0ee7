import { Container } from '@/components/Container/Container';
import { Form } from '@/components/Form/Form';
import { Header } from '@/components/Header/Header';
import { PasswordChecklist } from '@/features/registration/password/PasswordChecklist';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { RecoveryStep } from '../parts/RecoveryStep';
import { ResetPasswordWithPeriodIDs } from '../RecoveryIDs';
import { useResetPasswordWithPeriod } from './useResetPasswordWithPeriod';

/** Renews an expired password, or changes one that is still valid. */
export function ResetPasswordWithPeriod() {
  const { t } = useAppTranslation();
  const { form, fields, passwordExpired, submit } = useResetPasswordWithPeriod();

  return (
    <Container>
      <Header title={t('common.updatepassword.title')} showBackButton={!passwordExpired} />
      <RecoveryStep
        explanationKey={passwordExpired ? 'common.updatepassword.explanation.1' : 'common.forgotpassword.explanation.1'}
        buttonKey="common.confirm.button"
        ids={ResetPasswordWithPeriodIDs}
        onSubmit={submit}
      >
        <Form methods={form} fields={fields}>
          <PasswordChecklist />
        </Form>
      </RecoveryStep>
    </Container>
  );
}
