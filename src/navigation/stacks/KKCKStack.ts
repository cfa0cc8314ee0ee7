import { framed, guarded, noBackSwipe, type Routes } from './route';

export const KKCKStack: Routes = {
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

  CheckReportTutorial: { guarded },

  CheckRegistrationHistory: {
    load: async () =>
      (await import('@/features/cheques/CheckRegistrationHistory/CheckRegistrationHistory')).CheckRegistrationHistory,
  },

  QRReportPurchase: { guarded, noBackSwipe, title: 'Karekodlu Çek Raporu Al' },

  CheckReportPurchase: { guarded, noBackSwipe, title: 'Çek Raporu Al' },

  CheckReportPurchaseForOther: { guarded, noBackSwipe, title: 'Çek Raporu Al' },

  QRCodeCheckReportDetail: { guarded },

  PresentedCheckDetails: { title: 'İbraz Edilen Çekler' },

  PostDatedCheckDetails: { title: 'İleri Vadeli Çekler' },

  CheckReportDetail: { guarded },

  QRCodeCheckReportTutorial: { guarded },

  CheckInfoSummary: { title: 'Çek Bilgileri' },
};
