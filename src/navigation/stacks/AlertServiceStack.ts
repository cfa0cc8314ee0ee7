import type { Routes } from './route';

export const AlertServiceStack: Routes = {
  AlertService: {},

  AlertServiceTutorial: {},

  CreateFinancialAlert: { title: 'Uyarı Oluştur' },
};
