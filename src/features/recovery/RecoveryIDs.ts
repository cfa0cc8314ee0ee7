import { ElementIDs } from '@/components/elementIds/elementIds';

const stepIds = (screen: string, { title = 'title', button = 'button' } = {}) => ({
  title: ElementIDs.text(screen, title),
  button: ElementIDs.button(screen, button),
});

export const UserIdentityStepIDs = stepIds('UserIdentityStep');

export const SecurityQuestionKnownStepIDs = {
  ...stepIds('SecurityQuestionKnownStep', { title: 'securityquestionTitle' }),
  forgotAnswer: ElementIDs.text('SecurityQuestionKnownStep', 'forgotsecurityquestionsTitle'),
};

export const ResetPasswordIDs = stepIds('ResetPassword', { button: 'submit' });

export const ResetPasswordWithPeriodIDs = stepIds('ResetPasswordWithPeriod', { button: 'submit' });

export const SecurityQuestionIDs = stepIds('SecurityQuestion');

export const UpdatePhoneNumberFormStepIDs = stepIds('UpdatePhoneNumberFormStep');

/** Test automation knows the page by this spelling. */
export const UpdatePhoneNumberCardStepIDs = stepIds('UpdatePhoneNumberdCardStep');

export const UpdatePhoneNumberHelpCenterFormStepIDs = stepIds('UpdatePhoneNumberHelpCenterFormStep');
