import type { ResultButton } from '@/components/Outcome/ResultButton';
import { navigate, reset, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import { TRANSACTION_TYPE, type ScanPurpose } from './chequeCodes';
import type { KkckResultParams } from './chequeRoutes';

/** The scanner lies below its result. Opened alone, it would lead Back past the choice, and forget a visitor. */
const handleRetryByTransactionType = (transactionType: ScanPurpose) =>
  navigate(ScreenNames.QRCodeScanner, { transactionType });

const TO_LIST = { label: 'Kaydettiğim Çekler', onPress: () => reset(ScreenNames.CheckRegistrationSystem) };

/** A visitor's home is the choice between registering and cancelling. */
export const homeButton = (isAuthenticated: boolean): ResultButton => ({
  label: 'Ana Sayfa',
  onPress: () => (isAuthenticated ? resetStackWithTab() : reset(ScreenNames.CheckRegistrationSelection)),
});

/** Where it shows whether a registration was changed. A visitor has no list, but may scan the cheque again. */
export const registrationSeenAt = (isAuthenticated: boolean) => (isAuthenticated ? TO_LIST : homeButton(false));

const ALREADY_REGISTERED: KkckResultParams = {
  testId: 'kkck_result_existing',
  status: 'existing',
  message: 'Kayıtlı Çek',
  description: 'Kaydetmeye çalıştığınız çek daha önceden sisteme kaydedilmiş.',
  mainButton: TO_LIST,
  secondaryButton: {
    label: 'Yeni Çek Kaydı',
    onPress: () => handleRetryByTransactionType(TRANSACTION_TYPE.QR_CHECK_REGISTRATION),
  },
  isAuthenticated: false,
  requiresAuth: true,
};

const SERVER_ERROR_CODES = ['V365', 'E033', 'E496'];

/** The page for a scan that has ended with this code. */
export function failedScanPage(purpose: ScanPurpose, code = ''): KkckResultParams {
  if (code === 'E497') return ALREADY_REGISTERED;
  const failure = {
    status: 'error',
    mainButton: { label: 'Tekrar Dene', onPress: () => handleRetryByTransactionType(purpose) },
    secondaryButton: { label: 'İşlemler', onPress: () => resetStackWithTab(ScreenNames.Operations) },
  } as const;
  if (SERVER_ERROR_CODES.includes(code)) return { ...failure, message: 'İşlem Başarısız' };
  return {
    ...failure,
    testId: 'kkck_result',
    message: 'Çek Sorgulanamadı',
    description: 'Beklenmeyen bir hata oluştu.Lütfen daha sonra tekrar deneyin.',
  };
}

const OUTCOMES = {
  saved: {
    testId: 'kkckResultSuccess',
    status: 'success',
    message: 'Çek Başarıyla Kaydedildi',
    description: 'Çek bilgileriniz sisteme başarıyla kaydedilmiştir.',
    requiresAuth: true,
  },
  updated: {
    testId: 'kkckResultUpdateSuccess',
    status: 'success',
    message: 'Çek Başarıyla Güncellendi',
    description: 'Çek Kaydı Başarıyla Güncellendi',
  },
  cancelled: {
    testId: 'kkckCancelSuccess',
    status: 'cancelled',
    message: 'Çek Kaydı İptal Edildi',
    requiresAuth: true,
  },
} as const;

/** Ends a registration, an update or a cancellation: nothing of its steps stays behind the page. */
export function showOutcome(outcome: keyof typeof OUTCOMES, isAuthenticated: boolean) {
  const buttons = { mainButton: TO_LIST, secondaryButton: homeButton(isAuthenticated) };
  reset(ScreenNames.KkckResult, { ...OUTCOMES[outcome], ...buttons, isAuthenticated });
}
