import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const settingsCommunicationPermissions: BuiltInItem[] = [
  ['settings.communicationpermissions.notificationchannels.title', 'Bildirim Kanalları', 'Notification Channels'],
  ['settings.communicationpermissions.explanation.2', 'SMS', 'SMS'],
  ['settings.communicationpermissions.explanation.3', 'E-Posta', 'E-mail'],
  ['settings.communicationpermissions.explanation.4', 'Telefon', 'Phone'],
];
