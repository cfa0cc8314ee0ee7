import type { ResultButton } from '../Outcome/ResultButton';

export interface ResultScreenParams {
  status: 'success' | 'error';
  /** The title, in place of the usual one for the status. */
  message?: string;
  description?: string;
  mainButton: ResultButton;
  secondaryButton?: ResultButton;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    ResultScreen: ResultScreenParams;
  }
}
