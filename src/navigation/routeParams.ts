import type { GenericSuccessParams } from '@/components/GenericSuccess/GenericSuccess';
import type { ResultScreenParams } from '@/components/ResultScreen/ResultScreen';
import type { CaptchaParams } from '@/features/auth/CaptchaComponent/useCaptcha';
import type { LoginParams } from '@/features/auth/Login/useLoginScreen';
import type { OtpParams } from '@/features/auth/Otp/routeAfterOtp';
import type { CreditScoreDetailParams } from '@/features/creditScore/CreditScoreDetail/useCreditScoreDetail';
import type {
  FinancialCompassCommercialParams,
  FinancialCompassParams,
} from '@/features/financialCompass/compassParams';
import type { PaymentMethodParams, ReportPurchaseParams, ThreeDSecureParams } from '@/features/payment/purchaseParams';
import type { PaymentResultParams } from '@/features/payment/result/paymentResults';
import type { ResetPasswordParams } from '@/features/recovery/ResetPassword/ResetPassword';
import type { SecurityQuestionKnownParams } from '@/features/recovery/SecurityQuestionKnownStep/useSecurityQuestionKnown';
import type { HelpCenterPhoneParams } from '@/features/recovery/UpdatePhoneNumberHelpCenterFormStep/UpdatePhoneNumberHelpCenterFormStep';
import type { UserIdentityParams } from '@/features/recovery/UserIdentityStep/UserIdentityStep';
import type { PhoneUpdateParams } from '@/features/recovery/useUpdatePhoneNumber';

import type { ScreenName, TabName } from './screenNames';

/**
 * What a screen can be opened with. A link can open a screen with none of it, or with text in place of any value,
 * so a screen checks what it reads.
 */
interface TypedParams {
  BottomNavigation: { screen?: TabName };
  CaptchaComponent: CaptchaParams;
  CreditScoreInformation: ReportPurchaseParams;
  CreditScorePaymentMethod: PaymentMethodParams;
  PaymentResult: PaymentResultParams;
  ThreeDSecure: ThreeDSecureParams;
  FinancialCompass: FinancialCompassParams;
  FinancialCompassCommercial: FinancialCompassCommercialParams;
  Login: LoginParams;
  Otp: OtpParams;
  UserIdentityStep: UserIdentityParams;
  SecurityQuestionKnownStep: SecurityQuestionKnownParams;
  ResetPassword: ResetPasswordParams;
  UpdatePhoneNumberFormStep: PhoneUpdateParams;
  UpdatePhoneNumberCardStep: PhoneUpdateParams;
  UpdatePhoneNumberHelpCenterFormStep: HelpCenterPhoneParams;
  CreditScoreDetail: CreditScoreDetailParams;
  GenericSuccess: GenericSuccessParams;
  ReportPreview: { name?: string };
  ResultScreen: ResultScreenParams;
}

/** The parameters of every route. A screen that is not listed above takes any record. */
export type RouteParams = {
  [Name in ScreenName]: (Name extends keyof TypedParams ? TypedParams[Name] : object) | undefined;
};

/** A route to open. */
export interface Destination {
  name: ScreenName;
  params?: object;
}

/** What the navigator hands to a screen. */
export interface ScreenProps<Name extends ScreenName> {
  route: { name: Name; params?: RouteParams[Name] };
}
