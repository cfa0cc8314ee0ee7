/*
 * Merges the extras of the layer's login result with the server's status reply into one
 * LoginResponse. It is a pure mapping: flags and numbers arrive as text in the extras and are
 * converted here, and most absent texts become empty. Where both sources carry the member number,
 * the extras win.
 */
import type { ResponseExtras } from '@/platform/sealMfa/sealTypes';
import { ERROR_CODES } from '@/services/api/errorCodes';

import type { LoginResponse } from '../authTypes';
import type { LoginStatusResponse } from '../secureSdkTypes';

/** Gives a login through the layer the form of the plain login's reply. */
export function buildLoginResponse(extras: ResponseExtras, statusReply: LoginStatusResponse): LoginResponse {
  // Read from the status reply alone. It also decides the error code when the extras bring none:
  // expired gives the success code, anything else an empty text.
  const passwordExpired = statusReply.durum === 'PIN_EXPIRED';
  // 'WEB - null' contains 'null' and ends as an empty text below, while 'WEB' passes unchanged.
  const failedChannel = extras.sonHataliGirisKanal ?? '';
  return {
    errorCode: extras.errorCode || (passwordExpired ? ERROR_CODES.SUCCESS : ''),
    status: extras.durum ?? '',
    errorMessage: extras.errorMessage || extras.hataMesaji || '',
    errorTitle: '',
    subErrorCode: '',
    nameSurname: extras.adSoyad ?? '',
    showSecurityImage: extras.guvenlikResmiGoster === 'true',
    rolId: Number(extras.rolId),
    // 0 means "has chosen none", which an empty text must not turn into.
    securityQuestionId: Number(extras.guvenlikSorusuId || NaN),
    securityQuestionContent: extras.guvenlikSorusuIcerik,
    showCaptcha: extras.captchaGoster === 'true',
    securityImage: extras.guvenlikResmi ?? '',
    lastLoginTime: extras.sonBasariliLoginTarihi ?? '',
    lastLoginErrorTime: extras.sonHataliLoginTarihi ?? '',
    authorizedUser: extras.yetkiliKullanici === 'true',
    sealMemberId: extras.uyeId || String(statusReply.uyeId ?? ''),
    passwordExpired,
    sonHataliGirisKanal: failedChannel.includes('null') ? '' : failedChannel,
    hataliGirisGoster: extras.hataliGirisGoster === 'true',
    minorUpdateHatirlatmaGoster: extras.minorUpdateHatirlatmaGoster === 'true',
    gsmGuncellemeGerekli: extras.gsmGuncellemeGerekli === 'true',
    chooseSecurityQuestion: extras.guvenlikSorusuSec === 'true',
  };
}
