export interface ResultScreenButton {
  label: string;
  onPress: () => unknown;
}

export interface ResultScreenParams {
  status: 'success' | 'error';
  /** The title, in place of the usual one for the status. */
  message?: string;
  description?: string;
  mainButton: ResultScreenButton;
  secondaryButton?: ResultScreenButton;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    ResultScreen: ResultScreenParams;
  }
}
