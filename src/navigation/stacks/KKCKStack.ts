import { framed, guarded, noBackSwipe, type Routes } from './route';

export const KKCKStack = {
  CheckRegistrationNonLoginSteps: {
    when: 'guest',
    load: async () =>
      (await import('@/features/cheques/CheckRegistrationNonLoginSteps/CheckRegistrationNonLoginSteps'))
        .CheckRegistrationNonLoginSteps,
  },

  CheckRegistrationSystem: {
    guarded,
    load: async () =>
      (await import('@/features/cheques/CheckRegistrationSystem/CheckRegistrationSystem')).CheckRegistrationSystem,
  },

  CheckDetail: {
    load: async () => (await import('@/features/cheques/CheckDetail/CheckDetail')).CheckDetail,
  },

  QRCodeScanner: {
    framed,
    guarded,
    load: async () => (await import('@/features/cheques/QRCodeScanner/QRCodeScanner')).QRCodeScanner,
  },

  KkckResult: {
    framed,
    noBackSwipe,
    load: async () => (await import('@/features/cheques/KkckResult/KkckResult')).KkckResult,
  },

  CheckRegistrationSelection: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/cheques/CheckRegistrationSelection/CheckRegistrationSelection'))
        .CheckRegistrationSelection,
  },

  CheckRegistrationApproveSteps: {
    guarded,
    load: async () =>
      (await import('@/features/cheques/CheckRegistrationApproveSteps/CheckRegistrationApproveSteps'))
        .CheckRegistrationApproveSteps,
  },

  CheckCancellation: {
    guarded,
    load: async () => (await import('@/features/cheques/CheckCancellation/CheckCancellation')).CheckCancellation,
  },

  CheckReportTutorial: {
    load: async () =>
      (await import('@/features/chequeReports/CheckReportTutorial/CheckReportTutorial')).CheckReportTutorial,
    guarded,
  },

  CheckRegistrationHistory: {
    load: async () =>
      (await import('@/features/cheques/CheckRegistrationHistory/CheckRegistrationHistory')).CheckRegistrationHistory,
  },

  QRReportPurchase: {
    load: async () => (await import('@/features/chequeReports/purchase/QRReportPurchase')).QRReportPurchase,
    guarded,
    noBackSwipe,
  },

  CheckReportPurchase: {
    load: async () => (await import('@/features/chequeReports/purchase/CheckReportPurchase')).CheckReportPurchase,
    guarded,
    noBackSwipe,
  },

  CheckReportPurchaseForOther: {
    load: async () =>
      (await import('@/features/chequeReports/purchase/CheckReportPurchase')).CheckReportPurchaseForOther,
    guarded,
    noBackSwipe,
  },

  QRCodeCheckReportDetail: {
    load: async () =>
      (await import('@/features/chequeReports/QRCodeCheckReportDetail/QRCodeCheckReportDetail'))
        .QRCodeCheckReportDetail,
    guarded,
    linkParams: { referenceNo: 'anyText' },
  },

  PresentedCheckDetails: {
    load: async () =>
      (await import('@/features/chequeReports/PresentedCheckDetails/PresentedCheckDetails')).PresentedCheckDetails,
  },

  PostDatedCheckDetails: {
    load: async () =>
      (await import('@/features/chequeReports/PostDatedCheckDetails/PostDatedCheckDetails')).PostDatedCheckDetails,
  },

  CheckReportDetail: {
    load: async () => (await import('@/features/chequeReports/CheckReportDetail/CheckReportDetail')).CheckReportDetail,
    guarded,
    linkParams: { referenceNo: 'anyText' },
  },

  QRCodeCheckReportTutorial: {
    load: async () =>
      (await import('@/features/chequeReports/QRCodeCheckReportTutorial/QRCodeCheckReportTutorial'))
        .QRCodeCheckReportTutorial,
    guarded,
  },

  CheckInfoSummary: {
    load: async () => (await import('@/features/chequeReports/CheckInfoSummary/CheckInfoSummary')).CheckInfoSummary,
  },
} satisfies Routes;
