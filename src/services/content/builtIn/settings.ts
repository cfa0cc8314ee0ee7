import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const settings: BuiltInItem[] = [
  ['settings.title', 'Ayarlar', 'Settings'],
  ['settings.invoicesettings.title', 'Fatura Ayarları', 'Invoice Settings'],
  ['settings.invoicesettings.invoicepreferences.title', 'Fatura Tercihleri', 'Invoice Preferences'],
  ['settings.communicationpermissions.communicationpermissions.title', 'İletişim İzinleri', 'Communication Permissions'],
  ['settings.invoicesettings.financialtransactions.title', 'Finansal Hareketler', 'Financial Transactions'],
  ['settings.reportsharingapprovals.reportsharingapproval.title', 'Rapor Paylaşım Onayı', 'Report Sharing Approval'],
  ['settings.appearance.title', 'Görünüm', 'Appearance'],
  ['settings.reportsharingapprovals.title', 'Rapor Paylaşım Onayları', 'Report Sharing Approvals'],
];
