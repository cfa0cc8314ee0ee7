/*
 * Draws the one-time password page; `useOtp` holds its state and decides what happens. The code
 * entry gets the value and the verify and resend handlers, while the notice sheet, opened through
 * `infoShelf`, tells of a restricted transaction and hands its button to `errorModalOnPress`.
 */
import { Container } from '@/components/Container/Container';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { useResponsive } from '@/components/theme/useResponsive';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { USUAL_VALIDITY_SECONDS } from '../otpDelivery';
import { CommonOtpComps } from '../parts/CommonOtpComps';
import { useOtp } from './useOtp';

/**
 * The page can be opened without parameters, and then runs as the login flow.
 */
export function Otp({ route: { params = {} } }: ScreenProps<'Otp'>) {
  const { t } = useAppTranslation();
  const { spacing } = useResponsive();
  const { infoShelf, ...otp } = useOtp(params);

  // The expiry falls back with `||`, so 0 also gives the usual validity, whereas the phone shows
  // dots only while it is null or undefined.
  return (
    <Container ph={spacing(24)}>
      <CommonOtpComps
        flow={params.transactionType ?? ScreenNames.Login}
        maskedCellPhone={otp.maskedCellPhone ?? '...'}
        otpValue={otp.otpValue}
        setOtpValue={otp.setOtpValue}
        handleVerifyOtp={otp.handleVerifyOtp}
        startSeconds={otp.currentOtpExpireTime || USUAL_VALIDITY_SECONDS}
        onResendOtp={otp.handleResendOtp}
      />
      <NoticeSheet
        sheet={infoShelf}
        disableSessionControl
        title={t('common.staticerror.title')}
        subTitle={t(ERROR_CODES.OTP_TRANSACTION_RESTRICTED)}
        buttonTitle={t('common.okey.button')}
        onPress={otp.errorModalOnPress}
      />
    </Container>
  );
}
