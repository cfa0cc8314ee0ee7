/*
 * Shows the seconds left from `useCountdown` as minutes and seconds, beside a button that asks for
 * a new password. The button stays disabled while time remains. Pressing it runs the caller's
 * `onResendOtp` and then restarts the countdown, so the clock and the button both follow from the
 * one `remaining` value.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { twoDigits } from '@/services/format/digits';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Button } from '../Button/Button';
import { Icon, type IconName } from '../Icon/Icon';
import { CommonOtpCompIds } from '../OTPInputGroup/CommonOtpCompIds';
import { Row, type RowProps } from '../Row/Row';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { timerStyle } from './timerStyle';
import { useCountdown } from './useCountdown';

interface TimerProps extends RowProps {
  startSeconds?: number;
  /** Settles once the server has answered. */
  onResendOtp?: () => unknown;
  /** The screen of the flow, for the button's identifier. */
  flow: string;
  iconName?: IconName;
  /**
   * Comes after the container's own style, so it can override it.
   */
  customStyle?: StyleProp<ViewStyle>;
}

/** The time left for a one-time password, and the way to a new one once it has run out. */
export function Timer({
  startSeconds,
  onResendOtp,
  flow,
  iconName = 'ClockIcon',
  customStyle,
  ...rowProps
}: TimerProps) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(timerStyle);
  const { remaining, restart } = useCountdown(startSeconds);
  // At exactly zero the waiting is over and the button opens.
  const isWaiting = remaining > 0;

  async function resend() {
    // The restart has to wait for this: a new password's expiry may be stored only while the
    // request runs, and an earlier restart would count from the old one. If the request rejects,
    // the restart is not reached.
    await onResendOtp?.();
    restart();
  }

  // 130 seconds read 02:10: 130 / 60 rounded down gives 2, and the remainder is 10. Both parts are
  // padded to two digits.
  return (
    <Row style={[styles.container, customStyle]} {...rowProps}>
      <Row style={styles.clock}>
        <Icon name={iconName} size={24} />
        <Text role="timer" font="DMSansMedium" variant="md" numberOfLines={1} style={styles.time}>
          {`${twoDigits(Math.floor(remaining / 60))}:${twoDigits(remaining % 60)}`}
        </Text>
      </Row>
      <Button
        {...CommonOtpCompIds.resendButton(flow)}
        variant="text"
        size="md"
        underlined
        title={t('common.requestotpcode')}
        disabled={isWaiting}
        onPress={resend}
        customStyle={[styles.button, isWaiting && styles.waiting]}
        customTextStyle={styles.buttonText}
      />
    </Row>
  );
}
