export interface CampaignDetailParams {
  /** The campaign's slug. */
  campaignId?: string;
  /** Which of those with this slug it is. A link does not say, and finds the first. */
  index?: number;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Campaigns: undefined;
    CampaignDetail: CampaignDetailParams;
  }
}
