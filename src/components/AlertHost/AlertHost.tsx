/*
 * Shows the current alert of the platform's alert store and passes the pressed button back through
 * `answerAlert`. The component holds no queue or state of its own: when the store moves on, it
 * draws the next alert or nothing.
 */
import { useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';

import { answerAlert, getShownAlert, subscribeToAlerts } from '@/platform/alert/alert';
import { AlertWindow } from '@/platform/alert/alertWindow';

import { Button } from '../Button/Button';
import { useFreshSight } from '../inSight/useSight';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { alertHostStyle } from './alertHostStyle';

/** Draws the alerts of `showAlert` in a window of their own: above sheets, overlays and the privacy cover. */
export function AlertHost() {
  const styles = useThemedStyle(alertHostStyle);
  // Alerts live outside React. `getShownAlert` has to return the same reference until the alert
  // changes, or React would see a new snapshot at each check.
  const alert = useSyncExternalStore(subscribeToAlerts, getShownAlert);
  // The next alert stands in the place of the last.
  useFreshSight(alert);
  // Has to stay below the hooks, which must run in the same order with or without an alert.
  if (!alert) return null;
  const { title, message, buttons } = alert;

  // The last button not marked `isCancel` is filled: of a cancel button followed by two others,
  // index 2. If all are cancel buttons, `findLastIndex` gives -1 and each is outlined.
  return (
    <AlertWindow label={title}>
      <View style={styles.scrim}>
        <View testID="alert" style={styles.dialog}>
          <Text role="heading" font="SpaceGroteskSemiBold" variant="lg" align="center">
            {title}
          </Text>
          {message ? (
            <ScrollView>
              <Text align="center" style={styles.message}>
                {message}
              </Text>
            </ScrollView>
          ) : null}
          <View style={styles.buttons}>
            {buttons.map((button, index) => (
              <Button
                key={index}
                title={button.text}
                variant={index === buttons.findLastIndex(({ isCancel }) => !isCancel) ? 'filled' : 'outline'}
                customStyle={styles.button}
                onPress={() => answerAlert(button)}
              />
            ))}
          </View>
        </View>
      </View>
    </AlertWindow>
  );
}
