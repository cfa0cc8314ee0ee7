/*
 * Draws the visitor's flow: one step at a time inside a common page, with the sheets for consent,
 * restart and restriction beside it. The hook holds the current step and all the actions; this
 * code just maps the step to its component and passes on the callbacks. The question, card and
 * code steps are shared with other features, so they are told which flow they serve.
 */
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { fixedID } from '@/components/elementIds/elementIds';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { CommonOtpComps } from '@/features/auth/parts/CommonOtpComps';
import { CardValStep } from '@/features/registration/CardValStep/CardValStep';
import { KrsStep } from '@/features/registration/KrsStep/KrsStep';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { RegistrationChoice } from '../CheckRegistrationSelection/CheckRegistrationSelection';
import { KKCK_STEP } from '../chequeCodes';
import { ClarificationSheet } from '../parts/ClarificationSheet';
import { StepPage } from '../parts/StepPage';
import { RegisterKKCKFormStep } from './RegisterKKCKFormStep';
import { useCheckRegistrationNonLogin } from './useCheckRegistrationNonLogin';

/**
 * The screen name doubles as the flow name given to the shared steps.
 */
const SCREEN = ScreenNames.CheckRegistrationNonLoginSteps;
const PROOF = { flow: SCREEN, transactionType: TRANSACTIONTYPES.REGISTER };

export function CheckRegistrationNonLoginSteps({ route }: ScreenProps<'CheckRegistrationNonLoginSteps'>) {
  const { t } = useAppTranslation();
  const flow = useCheckRegistrationNonLogin(route.params?.initialStep);
  const { currentStep } = flow;

  // The form step draws the same title as a heading of its own, so the page leaves it out there.
  // The sheets stand outside `Step`, which keeps them mounted when the step changes. The step
  // total is read from `KKCK_STEP`, so a new member counts by itself.
  return (
    <>
      <StepPage
        screenName={SCREEN}
        title={currentStep === KKCK_STEP.REGISTER_FORM ? undefined : t('checkregistersystem.checkregistersystem')}
        step={currentStep}
        steps={Object.keys(KKCK_STEP).length}
      >
        <Step {...flow} />
      </StepPage>
      <ClarificationSheet form={flow.identity.personForm} />
      <ConfirmationModal
        commits
        sheet={flow.restartSheet}
        title="Uyarı"
        description="Girmiş olduğunuz bilgiler silinecektir. Onaylıyor musunuz?"
        confirmButtonText={t('common.confirm.button')}
        cancelButtonText={t('common.cancel.button')}
        onConfirm={flow.restart}
        {...fixedID('selection_back_confirm_modal')}
      />
      <NoticeSheet
        sheet={flow.restrictionSheet}
        title={t('common.staticerror.title')}
        subTitle={t(ERROR_CODES.OTP_TRANSACTION_RESTRICTED)}
        buttonTitle={t('common.okey.button')}
        onPress={flow.backToForm}
      />
    </>
  );
}

/**
 * Defined at module level, so React sees the same component on each render; inside the screen it
 * would be a new type every time, and the step would lose its state. The form is the default, so a
 * step without a case falls back to it. For the code entry, `flow` stands after the spread and
 * therefore wins over a field of that name.
 */
function Step(flow: ReturnType<typeof useCheckRegistrationNonLogin>) {
  switch (flow.currentStep) {
    case KKCK_STEP.KRS:
      return <KrsStep {...PROOF} handleExtras={flow.afterQuestion} />;
    case KKCK_STEP.CARD_VAL:
      return <CardValStep {...PROOF} verifyCard={flow.verifyCard} handleExtras={flow.afterCard} />;
    case KKCK_STEP.OTP:
      return <CommonOtpComps {...flow.otpEntry} flow={SCREEN} />;
    case KKCK_STEP.SELECTION:
      return <RegistrationChoice />;
    default:
      return <RegisterKKCKFormStep {...flow.identity} />;
  }
}
