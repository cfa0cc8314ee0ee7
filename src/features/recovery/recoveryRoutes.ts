import type { PhoneUpdateFlow } from '@/features/auth/authRoutes';
import type { SecurityQuestionInfo } from '@/features/auth/authTypes';
import type { TransactionType, USER_TYPE } from '@/features/auth/constants';
import type { LoginType } from '@/store/authSection';

export interface SecurityQuestionKnownParams {
  securityQuestion?: SecurityQuestionInfo;
  transactionType?: TransactionType;
}

export interface PhoneUpdateParams {
  flowType?: PhoneUpdateFlow;
  /** The new number, once the form step has taken it. */
  enteredPhone?: string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    UserIdentityStep: { loginType?: LoginType };
    SecurityQuestionKnownStep: SecurityQuestionKnownParams;
    ForgotPasswordKrsStep: undefined;
    ResetPassword: { transactionType?: TransactionType };
    ResetPasswordWithPeriod: undefined;
    SecurityQuestionScreen: undefined;
    UpdatePhoneNumberFormStep: PhoneUpdateParams;
    UpdatePhoneNumberCardStep: PhoneUpdateParams;
    UpdatePhoneNumberHelpCenterFormStep: { memberType?: keyof typeof USER_TYPE; flowType?: string };
  }
}
