import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { useFocus } from '@/components/screenHooks/useFocus';
import { resetStackWithTab } from '@/navigation/navigationService';
import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { showAlert } from '@/platform/alert/alert';
import { onAppStateChange } from '@/platform/appState/appState';
import { camera } from '@/platform/camera/camera';
import type { CameraAccess } from '@/platform/camera/cameraTypes';
import { log } from '@/platform/log/log';
import { t } from '@/services/translations/i18n';

const ALERT_TITLE = 'Kamera İzni Gerekli';

export function openCameraSettings() {
  if (!camera.canOpenSettings) {
    return showAlert({ title: ALERT_TITLE, message: t('camera.browsersettings'), buttons: [{ text: 'Tamam' }] });
  }
  addressOpener.openSettings().catch((error: unknown) => log.error('The settings could not be opened', error));
}

function tellOfRefusal() {
  showAlert({
    title: ALERT_TITLE,
    message: 'Bu özelliği kullanabilmeniz için uygulamanın kamera erişimine izin vermeniz gerekmektedir.',
    buttons: [
      { text: 'Ayarlar', onPress: openCameraSettings },
      { text: 'Vazgeç', isCancel: true, onPress: () => resetStackWithTab() },
    ],
  });
}

/** Asks for the camera at every arrival. `access` is `undetermined` until the first answer. */
export function useCameraAccess() {
  const [access, setAccess] = useState<CameraAccess>('undetermined');
  const hasAlerted = useRef(false);
  const navigation = useNavigation();

  useFocus(async () => {
    const known = await camera.readAccess();
    if (!navigation.isFocused()) return;
    const answer = known === 'granted' ? known : await camera.requestAccess();
    if (answer === 'granted' || answer === 'absent') return setAccess(answer);
    setAccess('denied');
    if (hasAlerted.current || !navigation.isFocused()) return;
    hasAlerted.current = true;
    tellOfRefusal();
  });

  useEffect(() => {
    // Never asks: the system's question itself takes the application away and back.
    async function readAgain() {
      const known = await camera.readAccess();
      if (known !== 'undetermined') setAccess(known);
    }
    const stops = [
      onAppStateChange(state => state === 'active' && void readAgain()),
      camera.onAccessChange(() => void readAgain()),
    ];
    return () => stops.forEach(stop => stop());
  }, []);

  return { access, reportFailure: () => setAccess('absent') };
}
