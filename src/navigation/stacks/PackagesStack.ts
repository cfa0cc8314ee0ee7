import { framed, guarded, noBackSwipe, type Routes } from './route';

export const PackagesStack = {
  Packages: {
    framed,
    guarded,
    load: async () => (await import('@/features/packages/PackageList/PackageList')).PackageList,
  },

  IndividualPackageDetail: {
    load: async () =>
      (await import('@/features/packages/IndividualPackageDetail/IndividualPackageDetail')).IndividualPackageDetail,
  },

  IndividualPackageGroupDetail: {
    load: async () =>
      (await import('@/features/packages/IndividualPackageGroupDetail/IndividualPackageGroupDetail'))
        .IndividualPackageGroupDetail,
  },

  CommercialPackageDetail: {
    load: async () =>
      (await import('@/features/packages/CommercialPackageDetail/CommercialPackageDetail')).CommercialPackageDetail,
  },

  PackagePurchase: {
    guarded,
    noBackSwipe,
    load: async () => (await import('@/features/payment/PackagePurchase/PackagePurchase')).PackagePurchase,
  },

  CreditCard3DSecure: {
    framed,
    noBackSwipe,
    load: async () => (await import('@/features/payment/CreditCard3DSecure/CreditCard3DSecure')).CreditCard3DSecure,
  },

  BkmExpress: {
    framed,
    noBackSwipe,
    load: async () => (await import('@/features/payment/BkmExpress/BkmExpress')).BkmExpress,
  },

  PackageResult: {
    framed,
    noBackSwipe,
    load: async () => (await import('@/features/payment/PackageResult/PackageResult')).PackageResult,
  },

  BkmExpressRedirect: {
    framed,
    load: async () => (await import('@/features/payment/BkmExpressRedirect/BkmExpressRedirect')).BkmExpressRedirect,
  },

  ShowPdf: { framed, noBackSwipe, load: async () => (await import('@/features/packages/ShowPdf/ShowPdf')).ShowPdf },
} satisfies Routes;
