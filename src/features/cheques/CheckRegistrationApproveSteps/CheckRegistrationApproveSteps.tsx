import { Button } from '@/components/Button/Button';
import { ReadState } from '@/components/ReadState/ReadState';
import { IDLE } from '@/components/screenHooks/useRead';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';

import { TRANSACTION_TYPE } from '../chequeCodes';
import { ScannedCheck } from '../parts/ScannedCheck';
import { StepPage } from '../parts/StepPage';
import { CheckRegistrationApprove } from './CheckRegistrationApprove';
import { CheckRegistrationForm } from './CheckRegistrationForm';
import { APPROVE_STEPS, useApproveSteps } from './useApproveSteps';

export function CheckRegistrationApproveSteps({ route }: ScreenProps<'CheckRegistrationApproveSteps'>) {
  const isUpdate = route.params?.transactionType === TRANSACTION_TYPE.QR_CHECK_UPDATE;
  const { step, goTo, leaveForm, check, updated } = useApproveSteps(isUpdate);
  const page = {
    screenName: ScreenNames.CheckRegistrationApproveSteps,
    title: isUpdate ? 'Çeki Düzenle' : 'Yeni Çek Kaydı',
    step: APPROVE_STEPS.indexOf(step.name),
    steps: isUpdate ? undefined : APPROVE_STEPS.length,
  };

  if (!check) {
    return (
      <StepPage {...page}>
        <ReadState read={IDLE} />
      </StepPage>
    );
  }
  if (step.name === 'summary') return <CheckRegistrationApprove {...{ page, check, updated }} entry={step.entry} />;
  if (step.name === 'form') {
    return (
      <StepPage {...page}>
        <CheckRegistrationForm
          {...{ check, updated }}
          onSubmit={entry => goTo({ name: 'summary', entry })}
          onLeave={leaveForm}
        />
      </StepPage>
    );
  }
  return (
    <StepPage {...page} footer={<Button title="Devam Et" onPress={() => goTo({ name: 'form' })} />}>
      <StepLayout explanation="Lütfen çek bilgilerinin doğruluğunu kontrol edin.">
        <ScannedCheck check={check} />
      </StepLayout>
    </StepPage>
  );
}
