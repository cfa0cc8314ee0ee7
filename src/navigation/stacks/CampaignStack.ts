import type { Routes } from './route';

export const CampaignStack: Routes = {
  CampaignDetail: { title: 'Kampanya Detayı' },
};
