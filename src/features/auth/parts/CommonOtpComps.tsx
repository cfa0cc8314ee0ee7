import { useRef, useState } from 'react';
import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { Button } from '@/components/Button/Button';
import { CommonOtpCompIds } from '@/components/OTPInputGroup/CommonOtpCompIds';
import { OTPInputGroup, type OtpBoxes } from '@/components/OTPInputGroup/OTPInputGroup';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { Timer } from '@/components/Timer/Timer';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { OTP_LENGTH } from '../otpDelivery';
import { commonOtpCompsStyle } from './commonOtpCompsStyle';

interface CommonOtpCompsProps {
  maskedCellPhone?: string | null;
  otpValue: string;
  setOtpValue: (code: string) => void;
  handleVerifyOtp: () => unknown;
  startSeconds: number;
  onResendOtp: () => unknown;
  /** The screen part of the element identifiers. */
  flow: string;
}

/** The entry of a code sent by SMS: explanation, boxes, button and countdown. */
export function CommonOtpComps({
  maskedCellPhone,
  otpValue,
  setOtpValue,
  handleVerifyOtp,
  startSeconds,
  onResendOtp,
  flow,
}: CommonOtpCompsProps) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(commonOtpCompsStyle);
  // A restriction is told by the host's sheet.
  const error = useAppSelector(({ error: { code, message } }) =>
    code === ERROR_CODES.OTP_TRANSACTION_RESTRICTED ? undefined : message,
  );
  const [showErrorOnSubmit, setShowErrorOnSubmit] = useState(false);
  const boxes = useRef<OtpBoxes>(null);

  function resend() {
    setOtpValue('');
    boxes.current?.focusBox(0);
    return onResendOtp();
  }

  const submit = () => (otpValue.length === OTP_LENGTH ? handleVerifyOtp() : setShowErrorOnSubmit(true));

  return (
    <View style={styles.container}>
      {maskedCellPhone ? (
        <Text variant="md" color="body500" customStyle={styles.explanation}>
          <Text font="DMSansSemiBold" color="primaryText">
            {maskedCellPhone}
          </Text>{' '}
          {t('common.otp.explanation')}
        </Text>
      ) : null}
      <AlertMessage visible={Boolean(error)} text={error ?? ''} />
      <View style={styles.boxes} {...CommonOtpCompIds.group(flow)}>
        <OTPInputGroup
          ref={boxes}
          otpLength={OTP_LENGTH}
          otpVal={otpValue}
          onOtpChange={setOtpValue}
          showErrorOnSubmit={showErrorOnSubmit}
          flow={flow}
        />
      </View>
      <PageFooter variant="inline">
        <Button title={t('common.continue.button')} onPress={submit} {...CommonOtpCompIds.submitButton(flow)} />
        <Timer iconName="ClockIcon" startSeconds={startSeconds} onResendOtp={resend} flow={flow} />
      </PageFooter>
    </View>
  );
}
