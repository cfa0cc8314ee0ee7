import type { Routes } from './route';

export const AlertServiceStack = {
  AlertService: { load: async () => (await import('@/features/alerts/AlertService/AlertService')).AlertService },

  AlertServiceTutorial: {
    load: async () =>
      (await import('@/features/alerts/AlertServiceTutorial/AlertServiceTutorial')).AlertServiceTutorial,
  },

  CreateFinancialAlert: {
    title: 'Finansal Bildirim Ayarları',
    load: async () =>
      (await import('@/features/alerts/CreateFinancialAlert/CreateFinancialAlert')).CreateFinancialAlert,
  },
} satisfies Routes;
