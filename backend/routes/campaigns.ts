/*
 * Lists the active campaigns from the site's content, with a separate group for members that have
 * a company; the passive list is always empty.
 */
import type { CampaignListResponse } from '@/features/campaigns/campaignService';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';

export function campaignRoutes(api: Api) {
  // A group that the content lacks gives an empty list, not an error.
  const list = (group: string): CampaignListResponse => ({
    ...accepted,
    activeCampaignList: api.world.content[group]?.orderedItems?.filter(item => !item['campaigns.title']) ?? [],
    passiveCampaignList: [],
  });

  api.open(Endpoints.Metadata.GuestCampaigns, () => list('campaigns'));
  api.member(Endpoints.Metadata.Campaigns, ({ member }) => list(member.company ? 'campaigns.corporate' : 'campaigns'));
}
