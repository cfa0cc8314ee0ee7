import type { TransactionType } from './constants';

export interface LoginParams {
  /** 0 for a person, 1 for a company; a link gives it as text. */
  initialTab?: number | string;
}

export interface CaptchaParams {
  tckn?: string;
  vkn?: string;
  transactionType?: TransactionType;
  /** The login has been repeated once already, so it is not repeated again without a solved puzzle. */
  isRepeat?: boolean;
}

/** Where a phone update was begun, when not by a logged-in member. */
export type PhoneUpdateFlow = 'login' | 'forgotPassword';

export interface OtpParams {
  transactionType?: TransactionType;
  flowType?: PhoneUpdateFlow;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Login: LoginParams;
    CaptchaComponent: CaptchaParams;
    Otp: OtpParams;
  }
}
