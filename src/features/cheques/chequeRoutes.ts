/*
 * Adds the parameters of the cheque screens to the shared `DeclaredParams` interface by module
 * augmentation, so route names and parameters are typed together. Everything here is a type, so
 * nothing of it runs. `undefined` marks a screen that takes no parameters.
 */
import type { ResultButton } from '@/components/Outcome/ResultButton';

import type { CheckTab, KkckStep, ScanPurpose } from './chequeCodes';
import type { RegisteredCheck } from './chequeTypes';

export interface KkckResultParams {
  /** Ends the identifiers of the icon and the buttons. */
  testId?: string;
  status: 'success' | 'error' | 'existing' | 'cancelled';
  message: string;
  description?: string;
  mainButton: ResultButton;
  secondaryButton?: ResultButton;
  isAuthenticated?: boolean;
  /** With `isAuthenticated` false, the main button offers a login instead. */
  requiresAuth?: boolean;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    CheckRegistrationSystem: undefined;
    CheckDetail: { checkData: RegisteredCheck; activeTab: CheckTab };
    /**
     * Each of the three is optional in `RegisteredCheck`, so the history may be opened without a
     * `requestId`.
     */
    CheckRegistrationHistory: Pick<RegisteredCheck, 'requestId' | 'checkEftCode' | 'checkBankName'>;
    CheckRegistrationSelection: undefined;
    CheckRegistrationNonLoginSteps: { initialStep?: KkckStep; screenVariant?: string };
    /**
     * Without a purpose the scanner still opens, so its code must cope with `undefined`.
     */
    QRCodeScanner: { transactionType?: ScanPurpose };
    CheckRegistrationApproveSteps: { transactionType?: ScanPurpose };
    CheckCancellation: undefined;
    KkckResult: KkckResultParams;
  }
}
