import type { Routes } from './route';

export const CampaignStack = {
  CampaignDetail: {
    title: 'Kampanya Detayı',
    load: async () => (await import('@/features/campaigns/CampaignDetail/CampaignDetail')).CampaignDetail,
  },
} satisfies Routes;
