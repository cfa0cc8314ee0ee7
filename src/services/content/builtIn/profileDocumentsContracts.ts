import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const profileDocumentsContracts: BuiltInItem[] = [
  ['profile.documentscontracts.membershipagreement', 'Üyelik Sözleşmesi', 'Membership Agreement', { imageTr: 'storage/icons/file-text.svg', imageEng: 'storage/icons/file-text.svg' }],
  ['profile.documentscontracts.salescontracts', 'Satış Sözleşmeleri', 'Sales Agreements', { imageTr: 'storage/icons/receipt-text.svg', imageEng: 'storage/icons/receipt-text.svg' }],
  ['profile.documentscontracts.approvaldate.text', 'Onay Tarihi ve Saati:', 'Approved on:'],
  ['profile.documentscontracts.norecord.error', 'Bu belge türü için kayıt bulunamadı.', 'There is no document of this kind.'],
  ['profile.documentscontracts.notloadedpdf.error', 'PDF yüklenemedi:', 'PDF could not be loaded'],
];
