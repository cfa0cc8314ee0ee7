import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/Button/Button';
import { Icon } from '@/components/Icon/Icon';
import { IconButton } from '@/components/IconButton/IconButton';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { pressBack } from '@/components/screenHooks/backRules';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { CodeCamera } from '@/platform/camera/camera';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { calculateRoiRect } from './calculateRoiRect';
import { qrCodeScannerStyle } from './qrCodeScannerStyle';
import { RoiOverlay } from './RoiOverlay';
import { openCameraSettings } from './useCameraAccess';
import { useQrCodeScanner } from './useQrCodeScanner';

export function QRCodeScanner({ route }: ScreenProps<'QRCodeScanner'>) {
  const styles = useThemedStyle(qrCodeScannerStyle);
  const { t } = useAppTranslation();
  const { width, height } = useResponsive();
  const { top } = useSafeAreaInsets();
  const { access, isActive, loading, onCode, onCameraFailure } = useQrCodeScanner(route.params?.transactionType);

  return (
    <View style={styles.screen}>
      {isActive && <StatusBar barStyle="light-content" />}
      {access === 'granted' && isActive && <CodeCamera onCode={onCode} onFailure={onCameraFailure} />}
      {access === 'granted' && <RoiOverlay roi={calculateRoiRect(width, height)} loading={loading} />}
      {(access === 'denied' || access === 'absent') && <NoCamera isDenied={access === 'denied'} />}
      <IconButton
        testID="qr_code_scanner_btn_back"
        aria-label={t('common.back.button')}
        iconName="back"
        size={24}
        tintColor="secondaryText"
        onPress={pressBack}
        style={[styles.back, { top }]}
      />
    </View>
  );
}

function NoCamera({ isDenied }: { isDenied: boolean }) {
  const styles = useThemedStyle(qrCodeScannerStyle);
  const { t } = useAppTranslation();

  return (
    <View style={styles.missing}>
      <IconDisc>
        <Icon name="camera" size={32} tintColor="secondaryText" />
      </IconDisc>
      <Text role="alert" font="DMSansMedium" variant="md" color="secondaryText" align="center" style={styles.sentence}>
        {isDenied ? t('camera.denied') : t('camera.absent')}
      </Text>
      {isDenied && <Button variant="inverse" title="Ayarlar" onPress={openCameraSettings} />}
    </View>
  );
}
