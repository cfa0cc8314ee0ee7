import { framed, guarded, noBackSwipe, type Routes } from './route';

export const PackagesStack: Routes = {
  Packages: { framed, guarded },

  IndividualPackageDetail: {},

  IndividualPackageGroupDetail: {},

  CommercialPackageDetail: {},

  PackagePurchase: { guarded, noBackSwipe, title: 'Paket Satın Al' },

  CreditCard3DSecure: { framed, noBackSwipe, title: 'Güvenli Ödeme' },

  BkmExpress: { framed, noBackSwipe, title: 'BKM Express' },

  PackageResult: { framed, noBackSwipe, title: 'İşlem Sonucu' },

  BkmExpressRedirect: { framed, title: 'BKM Express' },

  ShowPdf: { framed, noBackSwipe, load: async () => (await import('@/features/packages/ShowPdf/ShowPdf')).ShowPdf },
};
