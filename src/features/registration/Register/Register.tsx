/*
 * Draws the sign-up screen: a header, the page of the current step and a sheet for errors.
 * useRegister supplies the state and Step picks the page from it. The KRS, card and code pages get
 * a function from sendFrom to ask for the one-time code; the step it then writes to the store
 * decides what is drawn next.
 */
import { use, useEffect } from 'react';

import { Container } from '@/components/Container/Container';
import { Header } from '@/components/Header/Header';
import { PageScrollContext } from '@/components/KeyboardScrollView/pageScrollContext';
import { Stepper } from '@/components/Stepper/Stepper';
import { useResponsive } from '@/components/theme/useResponsive';
import { REGISTER_STEP, TRANSACTIONTYPES } from '@/features/auth/constants';
import { CommonOtpComps } from '@/features/auth/parts/CommonOtpComps';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CardValStep } from '../CardValStep/CardValStep';
import { KrsStep } from '../KrsStep/KrsStep';
import { ErrorSheet } from '../parts/ErrorSheet';
import { PasswordStep } from '../PasswordStep/PasswordStep';
import { RegisterFormStep } from '../RegisterFormStep/RegisterFormStep';
import { RegisterIDs } from '../RegisterIDs';
import { useRegister } from './useRegister';

/**
 * Counted from the step table, so a key added there also lengthens the stepper.
 */
const STEP_COUNT = Object.keys(REGISTER_STEP).length;
const SIGN_UP = { flow: ScreenNames.Register, transactionType: TRANSACTIONTYPES.REGISTER };

export function Register() {
  const { t } = useAppTranslation();
  const { spacing } = useResponsive();
  const { currentStep, isOtpStep, otp, errorSheet } = useRegister();
  const { toTop } = use(PageScrollContext);
  // The last step has two pages, the code entry and the password. Without a name of its own for
  // the first, the header would not be renewed between them, nor the page scrolled up.
  const step = isOtpStep ? 'otp' : currentStep;

  useEffect(toTop, [toTop, step]);

  return (
    <Container>
      {/* With each step comes a heading of its own, which takes the focus. */}
      <Header
        key={step}
        title={t('register.title')}
        rightComponent={!isOtpStep && <Stepper steps={STEP_COUNT} currentStep={currentStep} />}
      />
      <Container ph={spacing(24)}>
        <Step {...{ currentStep, isOtpStep, otp }} />
      </Container>
      <ErrorSheet sheet={errorSheet} {...RegisterIDs.modals.error} />
    </Container>
  );
}

type StepProps = Pick<ReturnType<typeof useRegister>, 'currentStep' | 'isOtpStep' | 'otp'>;

function Step({ currentStep, isOtpStep, otp: { sendFrom, ...entry } }: StepProps) {
  switch (currentStep) {
    case REGISTER_STEP.REGISTER_FORM:
      return <RegisterFormStep />;
    case REGISTER_STEP.KRS:
      return <KrsStep {...SIGN_UP} handleExtras={sendFrom(currentStep)} />;
    case REGISTER_STEP.CARD_VAL:
      return <CardValStep {...SIGN_UP} handleExtras={sendFrom(currentStep)} />;
    // The last step: the code is entered while isOtpStep is true, and the password is chosen once
    // it is false.
    default:
      return isOtpStep ? (
        <CommonOtpComps {...entry} flow={SIGN_UP.flow} onResendOtp={sendFrom(currentStep)} />
      ) : (
        <PasswordStep transactionType={SIGN_UP.transactionType} />
      );
  }
}
