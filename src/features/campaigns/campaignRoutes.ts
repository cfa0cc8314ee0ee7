export interface CampaignDetailParams {
  /** The campaign's slug. */
  campaignId?: string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Campaigns: undefined;
    CampaignDetail: CampaignDetailParams;
  }
}
