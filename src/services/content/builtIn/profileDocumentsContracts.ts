import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const profileDocumentsContracts: BuiltInItem[] = [
  ['profile.documentscontracts.membershipagreement', 'Üyelik Sözleşmesi', 'Membership Agreement', { imageTr: 'storage/icons/file-text.svg', imageEng: 'storage/icons/file-text.svg' }],
  ['profile.documentscontracts.salescontracts', 'Satış Sözleşmeleri', 'Sales Agreements', { imageTr: 'storage/icons/receipt-text.svg', imageEng: 'storage/icons/receipt-text.svg' }],
];
