/*
 * Lists the member's devices and, where there is one, the time of the last failed login. A single
 * hook supplies the read: its state goes to `ReadState` for the messages, and its value feeds the
 * cards and the closing line. The components keep no state of their own, so what is shown follows
 * from that read alone.
 */
import { View } from 'react-native';

import { Badge } from '@/components/Badge/Badge';
import { ReadState } from '@/components/ReadState/ReadState';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PageIntro, ProfilePage } from '../parts/ProfilePage';
import { ActiveDeviceIcon } from './ActiveDeviceIcon';
import { activeDeviceInfoStyle } from './activeDeviceInfoStyle';
import type { ActiveDeviceViewModel } from './activeDevices';
import { useActiveDeviceInfo } from './useActiveDeviceInfo';

export function ActiveDeviceInfo() {
  const styles = useThemedStyle(activeDeviceInfoStyle);
  const { t } = useAppTranslation();
  const read = useActiveDeviceInfo();
  // Without a value there are no cards and no failed-login line, which leaves the introduction and
  // whatever `ReadState` shows.
  const { devices = [], lastFailedLogin } = read.value ?? {};
  // The server's own message comes first; `||` and not `??` is used so that an empty message also
  // gives way to the general sentence.
  const refused = (read.kind === 'refused' && read.message) || 'Islem gerceklestirilemedi';

  return (
    <ProfilePage>
      <PageIntro>{t('security.activedevices.explanation')}</PageIntro>
      <ReadState read={read} texts={{ refused, failed: 'Beklenmedik bir hata olustu' }} />
      {devices.map(device => (
        <DeviceCard key={device.id} device={device} />
      ))}
      {lastFailedLogin ? (
        <View style={styles.failedLogin}>
          <Text color="body500">{t('security.activedevices.lastfaildate')}</Text>
          <Text font="DMSansMedium" variant="md">
            {lastFailedLogin}
          </Text>
        </View>
      ) : null}
    </ProfilePage>
  );
}

/**
 * The badge marks the primary device only. The icon is hidden from screen readers, since the texts
 * beside it already describe the device.
 */
function DeviceCard({ device }: { device: ActiveDeviceViewModel }) {
  const styles = useThemedStyle(activeDeviceInfoStyle);
  const { t } = useAppTranslation();

  return (
    <View style={styles.card}>
      <View aria-hidden style={styles.icon}>
        <ActiveDeviceIcon />
      </View>
      <View style={styles.texts}>
        <View style={styles.nameRow}>
          <Text font="DMSansMedium" variant="md" style={styles.name}>
            {device.name}
          </Text>
          {device.isActive && <Badge label={t('security.activedevices.buttoninfo')} />}
        </View>
        <Text variant="xs" color="body500">
          {device.osInfo}
        </Text>
        <Text variant="xs" color="body500">
          {`${t('security.activedevices.activationdate')} ${device.activatedAt}`}
        </Text>
      </View>
    </View>
  );
}
