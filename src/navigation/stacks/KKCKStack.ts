import { framed, guarded, noBackSwipe, type Routes } from './route';

export const KKCKStack: Routes = {
  CheckRegistrationNonLoginSteps: {},

  CheckRegistrationSystem: { guarded, title: 'Çek Kayıt Sistemi' },

  CheckDetail: { title: 'Çek Detayı' },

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

  CheckRegistrationSelection: { framed, guarded },

  CheckRegistrationApproveSteps: { guarded },

  CheckCancellation: { guarded },

  CheckReportTutorial: { guarded },

  CheckRegistrationHistory: { title: 'Çek Kayıt Geçmişi' },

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
