import type { Routes } from './route';

export const DiscoverStack: Routes = {
  VeltoraAcademy: {},

  VeltoraAcademyContent: {},

  VeltoraAcademyDetail: { title: 'Veltora Akademi' },

  FinancialFitTutorialWithAI: { title: 'Finansal Sağlık Hizmetleri' },
};
