import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { Container } from '@/components/Container/Container';
import { InfoBox } from '@/components/InfoBox/InfoBox';
import { useResponsive } from '@/components/theme/useResponsive';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { USUAL_VALIDITY_SECONDS } from '../otpDelivery';
import { CommonOtpComps } from '../parts/CommonOtpComps';
import { useOtp } from './useOtp';

export function Otp({ route: { params = {} } }: ScreenProps<'Otp'>) {
  const { t } = useAppTranslation();
  const { spacing } = useResponsive();
  const { infoShelf, ...otp } = useOtp(params);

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
      <CommonBottomSheetModal ref={infoShelf} disableSessionControl>
        <InfoBox
          iconName="warning"
          title={t('common.staticerror.title')}
          subTitle={t(ERROR_CODES.OTP_TRANSACTION_RESTRICTED)}
          noTitleLineCap
          noLineCap
          buttonTitle={t('common.okey.button')}
          onPress={otp.errorModalOnPress}
        />
      </CommonBottomSheetModal>
    </Container>
  );
}
