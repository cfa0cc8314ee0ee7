import { addressOpener } from '@/platform/addressOpener/addressOpener';

import { showAlert } from '../alert/alert';

export function showPermissionAlertToOpenSettings({ title, message }: { title?: string; message?: string } = {}) {
  showAlert({
    title: title || 'İzin Gerekli',
    message: message || 'Devam edebilmek için ayarlar içerisinde izin vermeniz gerekli.',
    buttons: [
      { text: 'İptal', isCancel: true },
      // Where the settings do not open, the member still knows what to do there.
      { text: 'Ayarları Aç', onPress: () => void addressOpener.openSettings().catch(() => {}) },
    ],
  });
}
