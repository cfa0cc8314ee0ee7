import { framed, guarded, type Routes } from './route';

export const DashboardStack = {
  ReportPreview: { guarded, load: async () => (await import('@/features/dashboard/placeholderScreens')).ReportPreview },

  ReportPurchase: {
    guarded,
    load: async () => (await import('@/features/dashboard/placeholderScreens')).ReportPurchase,
  },

  Notification: { guarded, load: async () => (await import('@/features/dashboard/placeholderScreens')).Notification },

  SecurityQuestionScreen: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/recovery/SecurityQuestionScreen/SecurityQuestionScreen')).SecurityQuestionScreen,
  },

  ResetPasswordWithPeriod: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/recovery/ResetPasswordWithPeriod/ResetPasswordWithPeriod')).ResetPasswordWithPeriod,
  },

  FinancialFitTutorial: {
    guarded,
    load: async () =>
      (await import('@/features/financialFit/FinancialFitTutorial/FinancialFitTutorial')).FinancialFitTutorial,
  },

  FinancialFitPdfScreen: {
    guarded,
    load: async () =>
      (await import('@/features/financialFit/FinancialFitPdfScreen/FinancialFitPdfScreen')).FinancialFitPdfScreen,
  },

  CreditScoreDetail: {
    guarded,
    linkParams: { referenceNo: 'anyText' },
    load: async () => (await import('@/features/creditScore/CreditScoreDetail/CreditScoreDetail')).CreditScoreDetail,
  },

  LastTransaction: {
    framed,
    guarded,
    load: async () => (await import('@/features/operations/LastTransaction/LastTransaction')).LastTransaction,
  },

  LastTransactionFilter: {
    framed,
    guarded,
    linked: [{ name: 'LastTransaction' }, { name: 'LastTransactionFilter' }],
    load: async () =>
      (await import('@/features/operations/LastTransactionFilter/LastTransactionFilter')).LastTransactionFilter,
  },

  ReportHistoryDetailFilterScreen: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/operations/ReportHistoryDetailFilter/ReportHistoryDetailFilter'))
        .ReportHistoryDetailFilter,
  },

  PastReports: {
    framed,
    guarded,
    load: async () => (await import('@/features/operations/PastReports/PastReports')).PastReports,
  },
} satisfies Routes;
