import { ERROR_CODES } from '@/services/api/errorCodes';
import { t } from '@/services/translations/i18n';

/** The content of an error sheet. */
export interface ErrorFeatures {
  title: string;
  message: string;
  errorCode: string;
}

/**
 * A code is the key of its own message. For a code without a text, the server's words say more than the code. So they
 * do for a locked password, whose code is also a phone number's and explains that.
 */
export function errorFeaturesOf(errorCode: string, serverMessage?: string | null): ErrorFeatures {
  const isLocked = errorCode === ERROR_CODES.LOCKED_ERROR;
  const text = isLocked ? serverMessage || t('login.locked') : t(errorCode);
  const isWrongCredentials = errorCode === ERROR_CODES.PUZZLE_CAPTCHA_PASSWORD_FALSE_CAPTCHA_CONFIRMED;
  return {
    title: t(isWrongCredentials ? 'common.staticerror.2' : 'common.staticerror.title'),
    message: text === errorCode ? serverMessage || t('E100') : text,
    errorCode,
  };
}
