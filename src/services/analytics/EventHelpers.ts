/*
 * Turns steps of login, registration, password renewal and purchase into events for the engagement
 * service. Each helper ties a readable name to a fixed code and puts its arguments under short
 * attribute keys; the service gets the code and the values, the debug log the name and the keys.
 * Product page and purchase button first pass a filter that drops an event with a blank `ea`. The
 * customer type label is empty for a guest, which is what this filter looks for.
 */
import { engagement, type EventAttributes } from '@/platform/engagement/engagement';
import { LoginType } from '@/store/authSection';
import type { RootState } from '@/store/sections';

import { eventDebugger } from './eventDebugger';

/**
 * Null is a value like others and stays in the event: `checkoutContinue('', 'Paket', null)` sends
 * `ee: null`, not an event without `ee`.
 */
type Attribute = string | null;

export const CAPTCHA_STATUS = { WITH_CAPTCHA: 'true', WITHOUT_CAPTCHA: 'false' } as const;

/**
 * The label is the same word in whatever language the application runs. No member type gives an
 * empty string rather than null.
 */
export function getCustomerTypeLabel(memberType: LoginType | null | undefined) {
  if (memberType === LoginType.Commercial) return 'Ticari';
  return memberType === LoginType.Individual ? 'Bireysel' : '';
}

/**
 * Gives a plain string, so a component that selects it does not render again while the label stays
 * the same.
 */
export const selectCustomerType = ({ auth }: RootState) => getCustomerTypeLabel(auth.memberType);

/**
 * Code and attributes go out as one flat object. The attributes are spread last, so a `code` among
 * them would win; without attributes the event is just `{ code }`.
 */
function send(debugName: string, code: string, attributes?: EventAttributes) {
  engagement.sendEvent({ code, ...attributes });
  eventDebugger.logEvent(debugName, attributes);
}

/** A guest has no customer type, and does not count in the purchase funnel. */
function sendForMember(debugName: string, code: string, attributes: EventAttributes) {
  // Covers null, undefined and blank alike: '  ' trims to '' and is neither sent nor logged. The
  // trimming is for the test alone; the value goes out as it came.
  if (attributes.ea?.trim()) send(debugName, code, attributes);
}

/** The engagement service's reports are built on these codes and attribute keys, letter for letter. */
export const EventHelpers = {
  onboardingPage1Continue: () => send('OnboardingPage1Continue', 'hvorc'),
  onboardingPage1Skip: () => send('OnboardingPage1Skip', 'jhqhp'),
  onboardingPushPageAllow: () => send('OnboardingPushPageAllow', 'eoxak'),
  onboardingPushPageLater: () => send('OnboardingPushPageLater', 'sfyec'),
  loginToRegisterEvent: () => send('LoginToRegister', 'nczjj'),
  loginContinuedSuccessfully: (ea: Attribute, eb: Attribute, ee: Attribute) =>
    send('LoginContinuedSuccessfully', 'schev', { ea, eb, ee }),
  // Takes `ea` last, unlike the successful login: ('true', 'false', 'Ticari') sends `ea:
  // 'Ticari'`. The three share one type, so the compiler does not notice arguments in the wrong
  // order.
  loginContinuedUnsuccessfully: (eb: Attribute, ee: Attribute, ea: Attribute) =>
    send('LoginContinuedUnsuccessfully', 'bzdvt', { eb, ee, ea }),
  loginRenewPasswordButton: (ea: Attribute) => send('LoginRenewPasswordButton', 'njnfi', { ea }),
  registerToLogin: () => send('RegisterToLogin', 'qhkak'),
  register1ContinuedSuccessfully: () => send('Register1ContinuedSuccessfully', 'gdujp'),
  register1ContinuedUnsuccessfully: (ea: Attribute) => send('Register1ContinuedUnsuccessfully', 'xjnqk', { ea }),
  registerCardInfoContinue: (ea: Attribute) => send('RegisterCardInfoContinue', 'vcvri', { ea }),
  // An empty, null or missing `eb` leaves its key out, while `ea` stays even when empty: ('', '')
  // sends `{ ea: '' }`.
  registerKRSAnswered: (ea: Attribute, eb?: Attribute) =>
    send('RegisterKRSAnswered', 'lgpne', eb ? { ea, eb } : { ea }),
  registerKRSAnsweredSuccessfully: () => send('RegisterKRSAnsweredSuccessfully', 'ykiji'),
  registerKRSAnsweredUnsuccessfully: (ea: Attribute) => send('RegisterKRSAnsweredUnsuccessfully', 'gigkq', { ea }),
  registerSMSOTPContinue: () => send('RegisterSMSOTPContinue', 'jtmrs'),
  registerSMSOTPContinuedSuccessfully: () => send('RegisterSMSOTPContinuedSuccessfully', 'znyfv'),
  registerSMSOTPContinuedUnsuccessfully: () => send('RegisterSMSOTPContinuedUnsuccessfully', 'nrlpo'),
  registerPasswordConfirmed: () => send('RegisterPasswordConfirmed', 'rmitd'),
  registeredSuccessfully: () => send('RegisteredSuccessfully', 'jbaat'),
  registeredUnsuccessfully: () => send('RegisteredUnsuccessfully', 'yzsfu'),
  loginSMSOTPContinuedSuccessfully: () => send('LoginSMSOTPContinuedSuccessfully', 'jowal'),
  loginSMSOTPContinuedUnsuccessfully: () => send('LoginSMSOTPContinuedUnsuccessfully', 'wdreh'),
  forgotPassword1stStepSuccessfull: (ea: Attribute) => send('ForgotPassword1stStepSuccessfull', 'olckd', { ea }),
  forgotPassword1stStepUnsuccessfull: (ea: Attribute, eb: Attribute) =>
    send('ForgotPassword1stStepUnsuccessfull', 'kknjn', { ea, eb }),
  forgotPasswordSecQuestSuccessfull: (ea: Attribute) => send('ForgotPasswordSecQuestSuccessfull', 'ggdoj', { ea }),
  forgotPasswordSecQuestUnsuccessfull: (ea: Attribute) => send('ForgotPasswordSecQuestUnsuccessfull', 'artdr', { ea }),
  forgotPasswordSecQuestDontRememberButton: () => send('ForgotPasswordSecQuestDontRememberButton', 'viiuu'),
  // Treats `eb` as the registration answer does. The values reach the service, but must stay out
  // of the log.
  forgotPasswordKRSAnswered: (ea: Attribute, eb?: Attribute) =>
    send('ForgotPasswordKRSAnswered', 'sqnam', eb ? { ea, eb } : { ea }),
  forgotPasswordKRSAnsweredSuccessfully: () => send('ForgotPasswordKRSAnsweredSuccessfully', 'csona'),
  forgotPasswordKRSAnsweredUnsuccessfully: (ea: Attribute) =>
    send('ForgotPasswordKRSAnsweredUnsuccessfully', 'hkkhg', { ea }),
  forgotPasswordRenewedSuccessfully: () => send('ForgotPasswordRenewedSuccessfully', 'fglun'),
  forgotPasswordRenewedUnsuccessfully: () => send('ForgotPasswordRenewedUnsuccessfully', 'hvacr'),
  financialFitTutorialButton: () => send('FinancialFitTutorialButton', 'etpnn'),
  financialFitBuyButton: () => send('FinancialFitBuyButton', 'yrqjl'),
  financialFitAdvisorButton: () => send('FinancialFitAdvisorButton', 'rxnjq'),
  financialFitSuggestionsMoreButton: () => send('FinancialFitSuggestionsMoreButton', 'grxdt'),
  financialFitHowToButton: () => send('FinancialFitHowToButton', 'zoeku'),
  productDetail: (ea: Attribute, eb: Attribute, ee: Attribute) =>
    sendForMember('ProductDetail', 'vyoag', { ea, eb, ee }),
  purchaseButton: (ea: Attribute, eb: Attribute, ee: Attribute) =>
    sendForMember('PurchaseButton', 'tuywu', { ea, eb, ee }),
  // From here on events go through `send` again, so an empty `ea` does not hold them back.
  newReportForMyself: (ea: Attribute, eb: Attribute) => send('NewReportForMyself', 'nljuu', { ea, eb }),
  newReportForOthers: (ea: Attribute, eb: Attribute) => send('NewReportForOthers', 'waxht', { ea, eb }),
  checkoutContinue: (ea: Attribute, eb: Attribute, ee: Attribute) => send('CheckoutContinue', 'qhsmt', { ea, eb, ee }),
  checkoutApproval: (ea: Attribute, eb: Attribute, ee: Attribute) => send('CheckoutApproval', 'nuatc', { ea, eb, ee }),
  contractApproval: (ea: Attribute, eb: Attribute) => send('ContractApproval', 'twirg', { ea, eb }),
  purchase: (ea: Attribute, eb: Attribute, ee: Attribute, ef: Attribute, eg: Attribute) =>
    send('Purchase', 'thvai', { ea, eb, ee, ef, eg }),
  purchaseReview: () => send('PurchaseReview', 'nlvyg'),
};
