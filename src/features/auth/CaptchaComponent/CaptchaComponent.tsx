/*
 * Draws a puzzle as a dialog card over a dimmed backdrop and leaves the logic to `useCaptcha`. The
 * hook supplies the scaled fields, a status and two callbacks: the refresh button asks for another
 * puzzle, and `Puzzle` reports a released piece through `confirm`. The status comes back down and
 * locks both controls unless it is `waiting`.
 */
import { ActivityIndicator, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CaptchaComponentIDs } from './CaptchaComponentIDs';
import { captchaComponentStyle } from './captchaComponentStyle';
import { Puzzle } from './Puzzle';
import { useCaptcha } from './useCaptcha';

/** The slider puzzle, drawn over the login screen. */
export function CaptchaComponent({ route }: ScreenProps<'CaptchaComponent'>) {
  const { t } = useAppTranslation();
  const { colors } = useTheme().theme;
  const styles = useThemedStyle(captchaComponentStyle);
  // The hook destructures its argument, so absent route params are replaced by an empty object.
  const { captchaFields, status, callCaptchaServiceAndSetState, confirm } = useCaptcha(route.params ?? {});
  // The hook above requests the first puzzle, so it has to run even while there is nothing to
  // draw. Keep this return below the hooks, whose order must not change between renders.
  if (!captchaFields) return null;

  // During `checking` the controls are locked without a spinner; the busy layer appears with the
  // result and stays until the hook moves on.
  return (
    <View style={styles.screen}>
      <View style={styles.backdrop} />
      <View style={styles.card} role="dialog" aria-modal>
        <View style={[styles.topRow, { width: captchaFields.width }]}>
          <Text font="DMSansMedium" customStyle={styles.explanation} {...CaptchaComponentIDs.explanation}>
            {t('common.captcha.explanation')}
          </Text>
          <TouchableOpacity
            aria-label={t('captcha.refresh')}
            onPress={callCaptchaServiceAndSetState}
            disabled={status !== 'waiting'}
            style={styles.refresh}
            {...CaptchaComponentIDs.refresh}
          >
            <Icon name="refresh" size={20} tintColor="accentText" />
          </TouchableOpacity>
        </View>
        <Puzzle fields={captchaFields} status={status} onRelease={confirm} />
      </View>
      {(status === 'solved' || status === 'missed') && (
        <View style={styles.busyLayer}>
          <ActivityIndicator size="large" color={colors.secondaryText} />
        </View>
      )}
    </View>
  );
}
