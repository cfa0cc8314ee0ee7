import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const settings: BuiltInItem[] = [
  ['settings.title', 'Ayarlar', 'Settings'],
  ['settings.invoicesettings.title', 'Fatura Ayarları', 'Invoice Settings'],
  ['settings.invoicesettings.invoicepreferences.title', 'Fatura Tercihleri', 'Invoice Preferences'],
  ['settings.communicationpermissions.communicationpermissions.title', 'İletişim İzinleri', 'Communication Permissions', { descTr: 'Kampanya, tanıtım ve duyurularımızı hangi kanallardan almak istediğinizi seçin. İzinlerinizi dilediğiniz zaman değiştirebilirsiniz.', descEng: 'Choose the channels through which we may tell you of campaigns, offers and news. You can change your choice at any time.' }],
  ['settings.invoicesettings.financialtransactions.title', 'Finansal Hareketler', 'Financial Transactions'],
  ['settings.appearance.title', 'Görünüm', 'Appearance'],
  ['settings.communicationpermissions.tab', 'İletişim İzinleri', 'Communication Permissions', { imageTr: 'storage/icons/mail.svg', imageEng: 'storage/icons/mail.svg' }],
  ['settings.reportsharingapprovals.tab', 'Rapor Paylaşım Onayları', 'Report Sharing Approvals', { imageTr: 'storage/icons/shield-check.svg', imageEng: 'storage/icons/shield-check.svg' }],
  ['settings.invoicesettings.tab', 'Fatura Ayarları', 'Invoice Settings', { imageTr: 'storage/icons/receipt-text.svg', imageEng: 'storage/icons/receipt-text.svg' }],
  ['settings.invoicesettings.invoicepreferences.tab', 'Fatura Tercihleri', 'Invoice Preferences', { imageTr: 'storage/icons/receipt-text.svg', imageEng: 'storage/icons/receipt-text.svg' }],
  ['settings.invoicesettings.financialtransactions.tab', 'Finansal Hareketler', 'Financial Transactions', { imageTr: 'storage/icons/arrow-left-right.svg', imageEng: 'storage/icons/arrow-left-right.svg' }],
];
