/*
 * Draws the onboarding page that asks for leave to send notifications: an icon in two rings, a
 * heading, a reason and two buttons. It decides nothing itself. Both presses go to the handlers of
 * `useNotificationRequest`, and the element ids come ready-made from `NotificationRequestIDs`.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { NotificationRequestIDs as IDs } from './NotificationRequestIDs';
import { notificationRequestStyle } from './notificationRequestStyle';
import { useNotificationRequest } from './useNotificationRequest';

export function NotificationRequest() {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(notificationRequestStyle);
  const { allow, remindLater } = useNotificationRequest();

  // The upper block takes all the free height and centres its content, which keeps the inline
  // footer at the bottom. The rings are nested views, each centring its child, so the disc sits in
  // the middle of both without any offsets.
  return (
    <Container customStyle={styles.page} {...IDs.container}>
      <View style={styles.texts} {...IDs.textContainer}>
        <View style={styles.outerRing}>
          <View style={styles.innerRing}>
            <IconDisc {...IDs.iconCircle}>
              <Icon name="notification" tintColor="secondaryText" {...IDs.icon} />
            </IconDisc>
          </View>
        </View>
        <Text role="heading" variant="xl" font="SpaceGroteskMedium" align="center" style={styles.title} {...IDs.title}>
          {t('onboarding.allow_notifications_prompt')}
        </Text>
        <Text font="DMSansMedium" color="body500" align="center" style={styles.description} {...IDs.description}>
          {t('onboarding.notification_permission_benefit')}
        </Text>
      </View>
      <PageFooter variant="inline" {...IDs.buttonContainer}>
        <Button title="İzin Ver" onPress={allow} {...IDs.allowButton} />
        <Button title=" Daha Sonra Hatırlat" variant="text" onPress={remindLater} {...IDs.remindLaterButton} />
      </PageFooter>
    </Container>
  );
}
