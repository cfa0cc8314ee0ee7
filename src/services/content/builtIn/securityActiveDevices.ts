import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const securityActiveDevices: BuiltInItem[] = [
  ['security.activedevices.explanation', 'Uygulamaya kayıtlı aktif cihazlarınızı görüntüleyebilirsiniz.', 'These are the devices that are registered to your account.'],
  ['security.activedevices.activationdate', 'Aktivasyon Tarihi:', 'Activated on:'],
  ['security.activedevices.buttoninfo', 'Aktif Cihaz', 'Active Device'],
  ['security.activedevices.lastfaildate', 'Son Başarısız Giriş Tarihi', 'Last Failed Login'],
];
