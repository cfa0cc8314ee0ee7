import type { Routes } from './route';

export const DiscoverStack = {
  VeltoraAcademy: {
    load: async () => (await import('@/features/discover/VeltoraAcademy/VeltoraAcademy')).VeltoraAcademy,
  },

  VeltoraAcademyContent: {
    load: async () =>
      (await import('@/features/discover/VeltoraAcademyContent/VeltoraAcademyContent')).VeltoraAcademyContent,
  },

  VeltoraAcademyDetail: {
    title: 'Veltora Akademi',
    load: async () =>
      (await import('@/features/discover/VeltoraAcademyDetail/VeltoraAcademyDetail')).VeltoraAcademyDetail,
  },

  FinancialFitTutorialWithAI: {
    title: 'Finansal Sağlık Hizmetleri',
    load: async () =>
      (await import('@/features/financialFit/FinancialFitTutorialWithAI/FinancialFitTutorialWithAI'))
        .FinancialFitTutorialWithAI,
  },
} satisfies Routes;
